"""The tables of the house: fields that take bets, and the race track."""
from art.paint import *


def cell():
    """A betting field of the cloth."""
    return rect(1.5, 1.5, 61, 61, 14, "#000", fill_opacity=0.2, stroke=CREAM, stroke_opacity=0.34, stroke_width=3)


def cell_light():
    """Lies on a field; white, to be tinted."""
    return (rect(4, 4, 56, 56, 12, "#fff", fill_opacity=0.16) + rect(4, 4, 56, 56, 12, "none", stroke="#fff", stroke_width=8, opacity=0.45, filter="url(#blur2)")
            + rect(3, 3, 58, 58, 13, "none", stroke="#fff", stroke_width=5))


def turf():
    """A lane: grass between two white rails."""
    mown = "".join(rect(16 + 22 * i, 6, 11, 116, 0, "#3d8a4e") for i in range(4))  # stretches to eight broad stripes
    return (rect(0, 4, 120, 120, 8, "#2d7040") + mown + rect(0, 8, 120, 16, 0, "#000", fill_opacity=0.13)
            + "".join(rect(0, y + 3, 120, 6, 3, "#000", fill_opacity=0.35) + rect(0, y, 120, 6, 3, "#f6eed6") for y in (0, 119)))


def light():
    """Warm light from behind."""
    return ('<defs><radialGradient id="warm"><stop offset="0" stop-color="#ffd98a" stop-opacity="0.75"/><stop offset="0.5" stop-color="#ffb347" stop-opacity="0.28"/>'
            '<stop offset="1" stop-color="#ff9a2e" stop-opacity="0"/></radialGradient></defs>' + circle(256, 256, 256, "url(#warm)"))


def pictures():
    yield Picture("sicbo/light", 512, 512, light())
    yield Picture("race/turf", 120, 128, turf(), (16, 24, 16, 24))
    yield Picture("table/cell", 64, 64, cell(), (20, 20, 20, 20))
    yield Picture("table/cell-light", 64, 64, cell_light(), (20, 20, 20, 20))
    yield Picture("table/cell-shade", 64, 64, rect(0, 0, 64, 64, 15, "#fff"), (20, 20, 20, 20))
    yield Picture("table/remove", 52, 52, circle(26, 26, 24, RED, stroke=CREAM, stroke_width=3) + line("M17 17L35 35M35 17L17 35", "#fff", 6))
