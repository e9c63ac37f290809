"""What runs by itself: the slot machine's symbols and parts, the dice and their shaker."""
from art.paint import *

PIPS = {1: ((50, 50),), 2: ((27, 27), (73, 73)), 3: ((25, 25), (50, 50), (75, 75)), 4: ((27, 27), (73, 27), (27, 73), (73, 73)),
        5: ((26, 26), (74, 26), (50, 50), (26, 74), (74, 74)), 6: ((27, 24), (73, 24), (27, 50), (73, 50), (27, 76), (73, 76))}


def shine(d, opacity=0.35):
    return path(d, "#fff", opacity=opacity)


LEAF = path("M64 34C66 16 82 8 98 12C96 28 82 36 64 34Z", "#3fa35b") + path("M64 34Q80 24 94 15", stroke="#1f6b3a", stroke_width=2)
STEM = path("M64 40Q62 24 68 12", stroke="#5c3a1e", stroke_width=5, stroke_linecap="round")


def lobes(colour):
    return around(4, path("M64 62C50 50 36 40 42 26C47 14 60 16 64 26C68 16 81 14 86 26C92 40 78 50 64 62Z", colour, stroke="#0d5a2d", stroke_width=2.5), 64, 62)


# in a box of 128 x 128; the names are those of the game's symbols
SYMBOLS = {
    "aple": STEM + LEAF + path("M64 40C50 28 18 32 16 66C15 94 36 118 50 118C57 118 59 114 64 114C69 114 71 118 78 118C92 118 113 94 112 66C110 32 78 28 64 40Z", "#c9202f")
            + path("M64 40C50 28 18 32 16 66C15 94 36 118 50 118C57 118 59 114 64 114C69 114 71 118 78 118C92 118 113 94 112 66C110 32 78 28 64 40Z", "url(#round)")
            + shine("M28 64C28 50 36 42 46 42C38 50 34 58 34 72C30 72 28 68 28 64Z", 0.5),
    "lemond": path("M14 76C10 46 40 22 72 26C84 27 92 24 102 18C112 20 114 32 108 40C118 66 98 102 62 104C46 105 38 104 28 110C16 108 12 96 18 88C15 84 14 80 14 76Z", "#f2c62c")
              + path("M14 76C10 46 40 22 72 26C84 27 92 24 102 18C112 20 114 32 108 40C118 66 98 102 62 104C46 105 38 104 28 110C16 108 12 96 18 88C15 84 14 80 14 76Z", "url(#round)")
              + shine("M28 68C30 50 46 38 62 37C50 44 38 54 36 72C32 76 28 74 28 68Z", 0.6) + group(LEAF, x=20, y=2, scale=0.8),
    "orange": circle(64, 70, 48, "#ee8a1d") + circle(64, 70, 48, "url(#round)") + group(LEAF, x=0, y=-6) + path("M58 26Q64 30 70 26L66 34H62Z", "#2d7a44")
              + "".join(circle(x, y, 1.8, "#b85f0c") for x, y in ((46, 92), (60, 100), (76, 96), (88, 84), (66, 84), (52, 78), (82, 70)))
              + shine("M26 64C28 48 40 36 54 35C44 42 36 52 34 68C30 70 26 68 26 64Z", 0.5),
    "watermelon": group(path("M6 46A58 58 0 0 0 122 46Z", "#1f7a42") + path("M12.5 46A51.5 51.5 0 0 0 115.5 46Z", "#e9f3cf") + path("M18 46A46 46 0 0 0 110 46Z", "#d8303f") + path("M18 46A46 46 0 0 0 110 46Z", "url(#round)")
                        + "".join(path(f"M{x} {y}q5 8 0 11q-5 -3 0 -11", "#1b1410") for x, y in ((38, 54), (64, 54), (90, 54), (51, 68), (77, 68), (64, 80))),
                        x=-9, y=19, turn=-14, scale=1.03),
    "brasperi": "".join(circle(x, y, 13.5, "#b3174f") + circle(x, y, 13.5, "url(#round)") + circle(x - 4, y - 5, 3, "#fff", opacity=0.5)
                        for x, y in ((36, 54), (64, 50), (92, 54), (30, 74), (52, 72), (76, 72), (98, 74), (42, 92), (64, 94), (86, 92), (54, 110), (74, 110)))
                + path("M64 44C50 48 36 44 28 34C40 34 46 32 52 26C48 20 48 14 50 10C58 14 62 18 64 24C66 18 70 14 78 10C80 14 80 20 76 26C82 32 88 34 100 34C92 44 78 48 64 44Z", "#3fa35b"),
    "clover": path("M64 62Q70 96 88 116", stroke="#15803c", stroke_width=8, stroke_linecap="round") + lobes("#23a455") + lobes("url(#round)") + circle(64, 62, 4, "#0d5a2d"),
    "bell": path("M64 10A9 9 0 0 1 72 22C94 28 96 50 98 70C99 84 106 90 112 98H16C22 90 29 84 30 70C32 50 34 28 56 22A9 9 0 0 1 64 10Z", "url(#gold)", stroke="#8d6518", stroke_width=2.5)
            + circle(64, 108, 11, "#a97a22") + path("M31 74H97", stroke="#8d6518", stroke_width=4) + shine("M42 68C43 48 46 36 56 31C52 42 50 54 50 68Z", 0.65),
    "seven": path("M20 14H110V36C84 56 72 82 70 116H38C40 86 54 62 76 44H20Z", "#c9142b", stroke="url(#gold)", stroke_width=6, stroke_linejoin="round")
             + path("M20 14H110V36C84 56 72 82 70 116H38C40 86 54 62 76 44H20Z", "url(#shine)"),
    "diamond": path("M34 20H94L120 50L64 114L8 50Z", "#5cc4ee") + path("M34 20L44 50H8ZM94 20L84 50H120Z", "#a6e4fb") + path("M34 20H64L44 50ZM94 20H64L84 50Z", "#d9f6ff")
               + path("M64 20L44 50H84Z", "#8fdaf8") + path("M8 50H44L64 114Z", "#3c9fd0") + path("M120 50H84L64 114Z", "#2a7fb0")
               + path("M34 20H94L120 50L64 114L8 50ZM8 50H120M44 50L64 114L84 50L64 20Z", stroke="#f2fcff", stroke_width=2, stroke_linejoin="round", stroke_opacity=0.85),
    "logo": circle(64, 64, 54, "#7a1022") + circle(64, 64, 54, "url(#round)") + circle(64, 64, 53, "none", stroke="url(#gold)", stroke_width=7)
            + suit("s", 64, 66, 62, "url(#gold)"),
}


def die(number):
    """Ivory, lit from above; its pips are drilled, so that their lower edge catches the light."""
    colour, size = RED_SUIT if number in (1, 4) else BLACK_SUIT, 15 if number == 1 else 9.5
    pips = "".join(circle(x, y - 0.5, size, "#fff") + circle(x, y - 2, size, colour) + circle(x, y - 2 - size * 0.3, size * 0.7, "#000", opacity=0.25) for x, y in PIPS[number])
    return ('<defs><linearGradient id="bone" x1="0" y1="0" x2="0.3" y2="1"><stop offset="0" stop-color="#fffefa"/><stop offset="1" stop-color="#f4eddc"/></linearGradient></defs>'
            + rect(4, 8, 92, 92, 20, "#000", opacity=0.3) + rect(3, 3, 94, 94, 20, "#b3a586") + rect(3, 2, 94, 91, 20, "url(#bone)") + rect(4.5, 3.5, 91, 88, 18.5, "none", stroke="#fff", stroke_width=2.5) + pips)


def lamp(lit):
    """A bulb of amber glass in a golden socket."""
    light = circle(32, 32, 30, "url(#halo)") if lit else ""
    return (light + circle(32, 32, 17, "url(#gold)", stroke="#6e4c10", stroke_width=1.5) + circle(32, 32, 13, "#fff3cf" if lit else "#9a5c16")
            + circle(32, 32, 13, "url(#round)") + circle(28, 27, 4, "#fff", opacity=0.9 if lit else 0.45))


# The machine's window of 3 x 3 cells, and where it lies in the cabinet.
CELL, ROW_HIGH, GAP, LEFT, TOP = 230, 224, 8, 87, 274
WINDOW = (3 * CELL + 2 * GAP, 3 * ROW_HIGH)


def gradient(name, stops, across=True, down=False):
    lines = "".join(f'<stop offset="{at}" stop-color="{colour}"/>' for at, colour in stops)
    return f'<linearGradient id="{name}" x1="0" y1="0" x2="{int(across)}" y2="{int(down)}">{lines}</linearGradient>'


RAIL = ("<defs>"
        + gradient("rail", ((0, "#fff0bf"), (0.3, "#d9ae4e"), (0.55, "#f6dc8f"), (0.8, "#b98a2e"), (1, "#ecca74")), down=True)
        + gradient("body", ((0, "#5c0c1a"), (0.12, "#a01a30"), (0.5, "#8b1428"), (0.88, "#a01a30"), (1, "#5c0c1a")))
        + "</defs>")


def cabinet():
    """The lamps' channel, the win display and the paper of the reels."""
    wide, high = WINDOW
    return (RAIL + rect(3, 3, 874, 1050, 74, "url(#rail)") + rect(12, 12, 856, 1032, 66, "#3a0711")
            + rect(62, 62, 756, 932, 34, "url(#rail)") + rect(69, 69, 742, 918, 28, "url(#body)")
            + rect(150, 92, 580, 148, 30, "url(#rail)") + rect(157, 99, 566, 134, 24, "#14060a")
            + rect(157, 99, 566, 60, 24, "#fff", opacity=0.06)
            + rect(LEFT - 11, TOP - 12, wide + 22, high + 24, 26, "url(#rail)")
            + rect(LEFT - 4, TOP - 5, wide + 8, high + 10, 20, "#1b0509")
            + "".join(rect(LEFT + i * (CELL + GAP), TOP, CELL, high, 12, PAPER) for i in range(3)))


def room():
    """Behind the machine: a red curtain in its light. It fills the widest screen."""
    folds = "".join(f'<stop offset="{i / 40:g}" stop-color="{("#000", "#ff5a5a")[i % 2]}" stop-opacity="{(0.3, 0.07)[i % 2]}"/>' for i in range(41))
    return (f'<defs><radialGradient id="lamp" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(1140 560) scale(1150 900)"><stop offset="0" stop-color="#8e1c2e"/>'
            f'<stop offset="0.45" stop-color="#5a0f1e"/><stop offset="1" stop-color="#1a0509"/></radialGradient><linearGradient id="folds">{folds}</linearGradient>'
            '<linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-opacity="0.55"/><stop offset="0.35" stop-opacity="0"/><stop offset="0.8" stop-opacity="0"/><stop offset="1" stop-opacity="0.6"/></linearGradient></defs>'
            + rect(0, 0, 2400, 1080, 0, "url(#lamp)") + rect(0, 0, 2400, 1080, 0, "url(#folds)") + rect(0, 0, 2400, 1080, 0, "url(#dusk)"))


def glass():
    """Over the symbols: the reels bend away above and below."""
    stops = ((0, 0.62), (0.1, 0.22), (0.24, 0), (0.76, 0), (0.9, 0.22), (1, 0.62))
    dark = "".join(f'<stop offset="{at}" stop-color="#1b0509" stop-opacity="{shade}"/>' for at, shade in stops)
    return (f'<defs><linearGradient id="reel" x1="0" y1="0" x2="0" y2="1">{dark}</linearGradient></defs>'
            + "".join(rect(i * (CELL + GAP), 0, CELL, WINDOW[1], 12, "url(#reel)") for i in range(3)))


def cell_lit():
    lit = '<stop offset="0" stop-color="#fff3c4"/><stop offset="0.6" stop-color="#ffd766"/><stop offset="1" stop-color="#f0a92c"/>'
    return (f'<defs><radialGradient id="lit" r="0.62">{lit}</radialGradient></defs>'
            + rect(2, 2, CELL - 4, ROW_HIGH - 4, 14, "url(#lit)")
            + rect(5, 5, CELL - 10, ROW_HIGH - 10, 11, "none", stroke="#fff", stroke_width=6, stroke_opacity=0.9))


def lever_hub():
    edge = dict(stroke="#8d6518", stroke_width=2)
    return (rect(3, 22, 70, 176, 24, "url(#gold)", **edge) + rect(10, 29, 56, 162, 18, "#8b1428")
            + rect(10, 29, 56, 162, 18, "url(#round)") + rect(50, 84, 50, 52, 10, "url(#gold)", **edge)
            + circle(100, 110, 46, "url(#gold)", **edge) + circle(100, 110, 30, "#5d676a")
            + circle(100, 110, 30, "url(#round)"))


def lever():
    return (rect(5, 0, 24, 240, 12, "#b9c4c7") + rect(5, 0, 24, 240, 12, "url(#round)")
            + rect(10, 6, 6, 226, 3, "#fff", opacity=0.7))


def lever_knob():
    return (circle(80, 86, 68, "#000", opacity=0.4, filter="url(#blur6)") + circle(80, 80, 70, "#d3152d")
            + circle(80, 80, 70, "url(#round)") + circle(80, 80, 69, "none", stroke="#6e0915", stroke_width=3)
            + ellipse(58, 50, 20, 13, "#fff", opacity=0.65, transform="rotate(-28 58 50)"))


def ticket():
    edge = ("M20 2H340A18 18 0 0 1 358 20V82A26 26 0 0 0 358 134V196A18 18 0 0 1 340 214H20"
            "A18 18 0 0 1 2 196V134A26 26 0 0 0 2 82V20A18 18 0 0 1 20 2Z")
    return (path(edge, "#f3dfa6") + path(edge, "url(#shine)", opacity=0.5) + path(edge, stroke="#b98a2e", stroke_width=3)
            + path("M46 14V202M314 14V202", stroke="#b98a2e", stroke_width=3, stroke_dasharray="7 8")
            + rect(76, 62, 98, 136, 16, "#2a0910") + rect(186, 62, 98, 136, 16, "#2a0910"))


def shaker_base():
    return (ellipse(240, 104, 214, 44, "#000", opacity=0.5, filter="url(#blur8)") + path("M16 62V80A224 52 0 0 0 464 80V62Z", "#3a1c10") + path("M16 62V80A224 52 0 0 0 464 80V62Z", "url(#shine)", opacity=0.6)
            + ellipse(240, 62, 224, 52, "#6d3b1d", stroke="url(#gold)", stroke_width=5) + ellipse(240, 62, 196, 42, "#8d1f2b") + ellipse(240, 62, 196, 42, "url(#round)")
            + ellipse(240, 62, 182, 37, "none", stroke=GOLD, stroke_opacity=0.6, stroke_width=2))


GLASS = "M12 262C12 116 84 16 200 16S388 116 388 262A188 42 0 0 1 12 262Z"


def shaker_cover():
    return (path(GLASS, "#7a1022") + path(GLASS, "url(#round)") + path("M14 240A188 42 0 0 0 386 240L388 262A188 42 0 0 1 12 262Z", "url(#gold)") + path(GLASS, stroke=GOLD, stroke_width=3)
            + path("M40 170A176 36 0 0 0 360 170", stroke=GOLD, stroke_opacity=0.7, stroke_width=3) + suit("s", 200, 128, 84, "url(#gold)") + circle(200, 14, 13, "url(#gold)", stroke="#8d6518", stroke_width=2))


def pictures():
    yield Picture("sicbo/base", 480, 152, shaker_base())
    yield Picture("sicbo/cover", 400, 308, shaker_cover())
    for name, drawing in SYMBOLS.items():
        yield Picture(f"slot/{name}", 128, 128, drawing)
    yield Picture("slot/room", 2400, 1080, room(), scale=0.25)
    yield Picture("slot/cabinet", 880, 1056, cabinet())
    yield Picture("slot/glass", *WINDOW, glass())
    yield Picture("slot/cell-lit", CELL, ROW_HIGH, cell_lit())
    yield Picture("slot/lever-hub", 150, 220, lever_hub())
    yield Picture("slot/lever", 34, 240, lever())
    yield Picture("slot/lever-knob", 160, 160, lever_knob())
    yield Picture("slot/ticket", 360, 216, ticket())
    yield Picture("slot/lamp-on", 64, 64, lamp(True))
    yield Picture("slot/lamp-off", 64, 64, lamp(False))
    yield Picture("slot/arrow", 64, 80, path("M6 8L58 40L6 72Z", "url(#gold)", stroke="#8d6518", stroke_width=4, stroke_linejoin="round"))
    for number in PIPS:
        yield Picture(f"dice/{number}", 100, 104, die(number))
