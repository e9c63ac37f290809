"""The chooser's tiles: a piece of a game's felt with its cards on it and its mark, above a dark foot for its name."""
from art.games import *

WIDE, HIGH, FOOT = 256, 294, 92
# by layout: where its cards go (x, y) and their scale
SHIFT = {
    FAN: (0, -14, 1), ROW: (0, -14, 1), "gap": (0, -8, 1), "dice": (13, -8, 0.88), "suits": (24, 2, 0.82),
    "screen": (2, -14, 0.98), "roulette": (28, -2, 0.78), "paigow": (20, -2, 0.84), "cross": (24, -3, 0.81),
    "grid": (22, -3, 0.82),
}


def tile(felt, layout, mark, *names):
    light, cloth, shade = FELTS[felt]
    x, y, scale = SHIFT[layout]
    stops = ((0, light), (0.6, cloth), (1, shade))
    return (
        '<defs><radialGradient id="scrap" cx="0.5" cy="0.36" r="0.75">'
        + "".join(f'<stop offset="{at}" stop-color="{color}"/>' for at, color in stops)
        + f'</radialGradient><clipPath id="tile">{rect(3, 3, WIDE - 6, HIGH - 6, 34, "#000")}</clipPath></defs>'
        + '<g clip-path="url(#tile)">' + rect(0, 0, WIDE, HIGH, 0, "url(#scrap)")
        + path("M-20 60Q128 -14 276 60", stroke=GOLD, stroke_opacity=0.3, stroke_width=2)
        + group(LAYOUTS[layout](names), x=x, y=y, scale=scale)
        + rect(0, HIGH - FOOT, WIDE, FOOT, 0, INK, opacity=0.6)
        + path(f"M0 {HIGH - FOOT}H{WIDE}", stroke=GOLD, stroke_opacity=0.6, stroke_width=2)
        + group(token(mark), x=40, y=-130, scale=0.86) + "</g>"
        + rect(4, 4, WIDE - 8, HIGH - 8, 33, "none", stroke=GOLD, stroke_opacity=0.7, stroke_width=2.5)
    )


def playing():
    """Over the tile of the game that is being played: a golden frame and foot."""
    foot = (f"M3 {HIGH - FOOT}H{WIDE - 3}V{HIGH - 37}A34 34 0 0 1 {WIDE - 37} {HIGH - 3}"
            f"H37A34 34 0 0 1 3 {HIGH - 37}Z")
    return path(foot, GOLD) + rect(5, 5, WIDE - 10, HIGH - 10, 32, "none", stroke=GOLD, stroke_width=10)


def quiet():
    return rect(4, 4, WIDE - 8, HIGH - 8, 33, "#000", fill_opacity=0.2, stroke=GOLD, stroke_opacity=0.3, stroke_width=2.5)


def pictures():
    for name, design in GAMES.items():
        yield Picture(f"tiles/{name}", WIDE, HIGH, tile(*design))
    yield Picture("tiles/playing", WIDE, HIGH, playing())
    yield Picture("tiles/quiet", WIDE, HIGH, quiet(), (40, 40, 40, 40))
