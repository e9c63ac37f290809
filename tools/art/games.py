"""One picture a game for the chooser: a scrap of its felt, its cards as they lie, and a golden token with its mark."""
import re
from pathlib import Path

from art import cards, chips, icons, slot
from art.paint import *
from art.table import FELTS

SIZE = 256
FAN, ROW = "fan", "row"


def designs():
    """What the catalogue's rows say of their tiles, by the scene's name in lower case: felt, layout, mark and cards. The
    mark is an icon's name, a short text or "-"; a dot is a card face down."""
    catalogue = (Path(__file__).parents[2] / "src/values/GameCatalogue.cpp").read_text()
    tiles = re.findall(r'\.scene = (?:SceneName::|")(\w+)"?,\s*\.tile = "([^"]+)"', catalogue)
    return {scene.lower(): design.split() for scene, design in tiles}


GAMES = designs()


def card(name, x, y, scale, turn=0):
    """A card with its shadow, its middle at x, y."""
    drawing = cards.back(*cards.BACKS["back"]) if name == "." else cards.face(name[0], name[1])
    shadow = rect(-3, 5, 184, 250, 16, "#000", opacity=0.28)
    return group(group(shadow, drawing, x=-89, y=-125), x=x, y=y, scale=scale, turn=turn)


# by the number of cards: their scale, the turn from one to the next, how far they lie from the point they turn about
FANS = {1: (0.66, 0, 0), 2: (0.58, 16, 190), 3: (0.52, 15, 180), 4: (0.45, 15, 140), 5: (0.41, 14, 126), 6: (0.38, 12.5, 120)}


def fan(names):
    """Held like a hand: the cards turn about a point below them."""
    scale, step, reach = FANS[len(names)]
    drawing = ""
    for i, name in enumerate(names):
        turn = (i - (len(names) - 1) / 2) * step
        angle = math.radians(turn)
        drawing += card(name, round(122 + reach * math.sin(angle), 1), round(118 + reach * (1 - math.cos(angle)), 1), scale, turn)
    return drawing


def row(names):
    gap = 84 if len(names) == 2 else 58
    return "".join(card(name, 128 + (i - (len(names) - 1) / 2) * gap, 118, 0.52 if len(names) == 2 else 0.44) for i, name in enumerate(names))


def spread(places, scale):
    return lambda names: "".join(card(name, x, y, scale) for name, (x, y) in zip(names, places))


def dice(faces):
    places = ((82, 92, -12), (176, 84, 9), (130, 174, 4))
    return "".join(group(slot.die(int(face)), x=x - 43, y=y - 43, scale=0.86) for face, (x, y, _) in zip(faces, places))


def suits(names):
    """The race track, with the aces on their way."""
    lanes = "".join(rect(16, 24 + i * 52, 224, 52, 0, ("#4a7a2b", "#3d6a23")[i % 2]) for i in range(4))
    finish = "".join(rect(196 + 8 * x, 24 + 8 * y, 8, 8, 0, CREAM if (x + y) % 2 else INK) for x in range(2) for y in range(26))
    rails = path("M16 76H240M16 128H240M16 180H240", stroke="#f6eed6", stroke_width=2.5)
    return (rect(12, 24, 232, 214, 12, "#000", opacity=0.3) + lanes + finish + rails + rect(14, 22, 228, 212, 10, "none", stroke="#f6eed6", stroke_width=4)
            + "".join(card("a" + name, (122, 166, 62, 96)[i], 50 + i * 52, 0.21) for i, name in enumerate(names)))


def screen(names):
    return (rect(22, 40, 212, 150, 20, "#0a1526") + rect(22, 40, 212, 150, 20, "none", stroke="url(#gold)", stroke_width=6)
            + "".join(card(name, 54 + i * 37, 108, 0.25) for i, name in enumerate(names))
            + "".join(rect(36 + i * 38, 158, 32, 14, 7, "url(#gold)") for i in range(5))
            + rect(58, 200, 140, 20, 10, "#000", opacity=0.35))


def roulette(_):
    pockets = ""
    for i in range(18):
        a, b = (2 * math.pi * (i + k) / 18 for k in (0, 1))
        pockets += path(f"M128 128L{128 + 88 * math.sin(a):.2f} {128 - 88 * math.cos(a):.2f}A88 88 0 0 1 {128 + 88 * math.sin(b):.2f} {128 - 88 * math.cos(b):.2f}Z",
                        "#0f7a48" if i == 0 else "#b5202e" if i % 2 else "#15171d")
    spokes = around(4, line("M128 128V96", "url(#gold)", 7) + circle(128, 94, 6.5, "url(#gold)"), 128, 128, 45)
    return (circle(128, 134, 102, "#000", opacity=0.35) + circle(128, 128, 102, "#5a2f16") + circle(128, 128, 102, "none", stroke="url(#gold)", stroke_width=5)
            + pockets + around(18, path("M128 40V76", stroke=GOLD, stroke_width=1.6), 128, 128) + circle(128, 128, 88, "none", stroke=GOLD, stroke_width=3)
            + circle(128, 128, 54, "#6d3b1d", stroke=GOLD, stroke_width=3) + circle(128, 128, 53, "url(#round)") + spokes + circle(128, 128, 13, "url(#gold)")
            + circle(177, 72, 8, "#fff"))


LAYOUTS = {
    FAN: fan, ROW: row, "dice": dice, "suits": suits, "screen": screen, "roulette": roulette,
    "gap": spread(((72, 108), (184, 108)), 0.49),
    "cross": spread(((128, 48), (62, 128), (194, 128), (128, 208), (128, 128)), 0.3),
    "grid": spread([(66 + x * 62, 52 + y * 72) for y in range(3) for x in range(3)], 0.27),
    "paigow": spread([(48 + i * 40, 170) for i in range(5)] + [(96, 70), (150, 70)], 0.36),
}


def token(mark):
    """The golden disc in the lower right corner."""
    if mark == "-":
        return ""
    if mark in icons.ICONS:
        outline, filled = icons.ICONS[mark]
        sign = group(line(outline, INK, 5.5), path(filled, INK), x=176, y=176, scale=0.75)
    else:
        sign = text(200, 217, mark, 48 if len(mark) == 1 else 42, INK, letter_spacing=-1)
    return (circle(200, 205, 40, "#000", opacity=0.35) + circle(200, 200, 40, "url(#gold)") + circle(200, 200, 38.5, "none", stroke="#8d6518", stroke_width=3)
            + circle(200, 200, 34, "none", stroke="#fff6d0", stroke_width=1.6, stroke_opacity=0.8) + sign)


def tile(felt, layout, mark, *names):
    light, cloth, shade = FELTS[felt]
    return (f'<defs><radialGradient id="scrap" cx="0.5" cy="0.4" r="0.8"><stop offset="0" stop-color="{light}"/><stop offset="0.6" stop-color="{cloth}"/>'
            f'<stop offset="1" stop-color="{shade}"/></radialGradient><clipPath id="tile"><rect x="4" y="4" width="248" height="248" rx="40"/></clipPath></defs>'
            + rect(4, 4, 248, 248, 40, "url(#scrap)") + f'<g clip-path="url(#tile)">{path("M-20 70Q128 -10 276 70", stroke=GOLD, stroke_opacity=0.3, stroke_width=2)}'
            + LAYOUTS[layout](names) + token(mark) + "</g>"
            + rect(5.5, 5.5, 245, 245, 38.5, "none", stroke=GOLD, stroke_opacity=0.75, stroke_width=3))


def pictures():
    for name, design in GAMES.items():
        yield Picture(f"games/{name}", SIZE, SIZE, tile(*design))
