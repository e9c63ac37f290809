"""The hand that draws every picture: colours, shapes as SVG text, and the Picture they make up.

Measures are canvas units (the canvas is 1920 x 1080), y grows downwards.
"""
import math
import re
from dataclasses import dataclass

INK, GOLD, CREAM = "#0b1a14", "#e9c46a", "#fbf7ea"
GREEN, RED, BLUE, GREY = "#2a9d5c", "#b5313c", "#2f6db5", "#3a4a43"
PAPER, BLACK_SUIT, RED_SUIT = "#fffdf7", "#15202b", "#c8102e"

# Shared gradients and filters; a picture carries those that it uses.
DEFS = {
    "shine": '<linearGradient id="shine" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.34"/>'
             '<stop offset="0.5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity="0.24"/></linearGradient>',
    "gold": '<linearGradient id="gold" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fbe7a8"/>'
            '<stop offset="0.5" stop-color="#e9c46a"/><stop offset="1" stop-color="#b98a2e"/></linearGradient>',
    "round": '<radialGradient id="round" cx="40%" cy="30%" r="75%"><stop offset="0" stop-color="#fff" stop-opacity="0.28"/>'
             '<stop offset="0.5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity="0.22"/></radialGradient>',
    "glare": '<radialGradient id="glare"><stop offset="0" stop-color="#fff"/><stop offset="0.3" stop-color="#fff" stop-opacity="0.7"/>'
             '<stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>',
    "beam": '<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="256" cy="256" r="245"><stop offset="0" stop-color="#fff6d2"/>'
            '<stop offset="0.35" stop-color="#ffd45f" stop-opacity="0.75"/><stop offset="0.7" stop-color="#ffb52e" stop-opacity="0.3"/><stop offset="1" stop-color="#ffa51f" stop-opacity="0"/></radialGradient>',
    "halo": '<radialGradient id="halo"><stop offset="0" stop-color="#fff0b8"/><stop offset="0.25" stop-color="#ffdf8a" stop-opacity="0.85"/>'
            '<stop offset="0.6" stop-color="#e9c46a" stop-opacity="0.25"/><stop offset="1" stop-color="#e9c46a" stop-opacity="0"/></radialGradient>',
}
for _blur in (2, 3, 4, 6, 8, 12):
    DEFS[f"blur{_blur}"] = (f'<filter id="blur{_blur}" x="-50%" y="-50%" width="200%" height="200%">'
                            f'<feGaussianBlur stdDeviation="{_blur}"/></filter>')

SUITS = {  # in a box of 100 x 100
    "h": "M50 92C10 58 2 40 2 26C2 10 14 4 26 4C38 4 46 12 50 22C54 12 62 4 74 4C86 4 98 10 98 26C98 40 90 58 50 92Z",
    "d": "M50 2C60 20 74 37 88 50C74 63 60 80 50 98C40 80 26 63 12 50C26 37 40 20 50 2Z",
    "s": "M50 4C54 20 96 40 96 64C96 78 84 84 74 84C66 84 58 80 54 72C55 84 60 92 68 97L32 97C40 92 45 84 46 72"
         "C42 80 34 84 26 84C16 84 4 78 4 64C4 40 46 20 50 4Z",
    "c": "M50 4A21 21 0 0 1 66 39A21 21 0 1 1 56 70C57 84 61 92 68 97L32 97C39 92 43 84 44 70A21 21 0 1 1 34 39A21 21 0 0 1 50 4Z",
}


@dataclass
class Picture:
    """One PNG to be: its name in the index, its size, its nine-slice borders (left, top, right, bottom), its pixels a unit,
    and the picture that the game lays over it."""
    name: str
    width: int
    height: int
    body: str
    borders: tuple = (0, 0, 0, 0)
    scale: float = 1.5
    over: str = ""

    def svg(self):
        used = "".join(markup for name, markup in DEFS.items() if f"#{name})" in self.body)
        return (f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {self.width} {self.height}" '
                f'width="{round(self.width * self.scale)}" height="{round(self.height * self.scale)}">'
                f'<defs>{used}</defs>{self.body}</svg>')


def attributes(values):
    """Python's names to SVG's: stroke_width=2 is stroke-width="2"."""
    return "".join(f' {name.replace("_", "-")}="{value}"' for name, value in values.items())


def rect(x, y, width, height, radius, fill, **more):
    return f'<rect x="{x}" y="{y}" width="{width}" height="{height}" rx="{radius}" fill="{fill}"{attributes(more)}/>'


def circle(x, y, radius, fill, **more):
    return f'<circle cx="{x}" cy="{y}" r="{radius}" fill="{fill}"{attributes(more)}/>'


def ellipse(x, y, rx, ry, fill, **more):
    return f'<ellipse cx="{x}" cy="{y}" rx="{rx}" ry="{ry}" fill="{fill}"{attributes(more)}/>'


def path(d, fill="none", **more):
    return f'<path d="{d}" fill="{fill}"{attributes(more)}/>'


def line(d, colour, width, **more):
    return path(d, stroke=colour, stroke_width=width, stroke_linecap="round", stroke_linejoin="round", **more)


def text(x, y, words, size, fill=CREAM, **more):
    return (f'<text x="{x}" y="{y}" font-family="Lato" font-weight="900" font-size="{size}" fill="{fill}" '
            f'text-anchor="middle"{attributes(more)}>{words}</text>')


def group(*shapes, x=0, y=0, scale=1, turn=0, **more):
    return f'<g transform="translate({x} {y}) rotate({turn}) scale({scale})"{attributes(more)}>{"".join(shapes)}</g>'


def suit(name, x, y, size, fill=None, **more):
    """A suit's mark of the given size, centred on x, y."""
    fill = fill or (RED_SUIT if name in "hd" else BLACK_SUIT)
    return group(path(SUITS[name], fill, **more), x=x - size / 2, y=y - size / 2, scale=size / 100)


def star(x, y, outer, inner, points=5):
    """The outline of a star that stands on its feet."""
    corners = []
    for i in range(points * 2):
        angle, radius = math.pi * i / points - math.pi / 2, inner if i % 2 else outer
        corners.append(f"{x + radius * math.cos(angle):.2f} {y + radius * math.sin(angle):.2f}")
    return "M" + "L".join(corners) + "Z"


def around(count, shape, x, y, start=0):
    """The same shape `count` times, turned about x, y."""
    return "".join(f'<g transform="rotate({start + 360 * i / count:g} {x} {y})">{shape}</g>' for i in range(count))


def mixed(colour, other, share):
    """The colour with a share (0 to 1) of another in it."""
    pairs = zip(re.findall("..", colour[1:]), re.findall("..", other[1:]))
    return "#" + "".join(f"{round(int(a, 16) * (1 - share) + int(b, 16) * share):02x}" for a, b in pairs)
