"""The tables of the house: fields that take bets, and the race track."""
from art.paint import *


def cell():
    """A betting field of the cloth."""
    return rect(1.5, 1.5, 61, 61, 14, "#000", fill_opacity=0.2, stroke=GOLD, stroke_opacity=0.5, stroke_width=2.5)


def cell_light():
    """Lies on a field; white, to be tinted."""
    return (rect(4, 4, 56, 56, 12, "#fff", fill_opacity=0.16) + rect(4, 4, 56, 56, 12, "none", stroke="#fff", stroke_width=8, opacity=0.45, filter="url(#blur2)")
            + rect(3, 3, 58, 58, 13, "none", stroke="#fff", stroke_width=5))


# The race track: four lanes, and along each of them the start, seven steps, the finish and the winner's place. The game
# puts its cards there.
TRACK, LANE, STEP = (1604, 764), 191, 155
START, FIRST, FINISH, GOAL = 78, 238, 1292, 1480
MIDDLES = [LANE * (i + 0.5) for i in range(4)]
RAIL = "#f6eed6"


def turf():
    """Mown grass. A stripe is as long as a step, so that a lead can be seen at a glance; the winner's place is golden."""
    wide, high = TRACK
    mown = "".join(rect(FIRST + STEP * (i - 0.5), 0, STEP, high, 0, "#fff", opacity=0.075) for i in range(0, 8, 2))
    return ('<defs><linearGradient id="turf"><stop offset="0" stop-color="#35591f"/><stop offset="0.5" stop-color="#4d7d2c"/><stop offset="1" stop-color="#3d6a23"/></linearGradient>'
            '<linearGradient id="glory"><stop offset="0" stop-color="#e9c46a" stop-opacity="0.32"/><stop offset="1" stop-color="#e9c46a" stop-opacity="0.08"/></linearGradient>'
            '<filter id="grass" x="0" y="0" width="1" height="1"><feTurbulence type="fractalNoise" baseFrequency="0.5 0.16" numOctaves="2" seed="7"/>'
            '<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  1.3 0 0 0 -0.45"/></filter></defs>'
            + rect(0, 0, wide, high, 0, "url(#turf)") + rect(0, 0, wide, high, 0, "#000", filter="url(#grass)", opacity=0.35) + mown
            + rect(0, 0, FIRST - STEP / 2, high, 0, "#000", opacity=0.2) + rect(FINISH + 48, 0, wide - FINISH - 48, high, 0, "url(#glory)"))


def horseshoe(y):
    nails = "".join(circle(side * x, nail, 2.6, "#4c3a10") for side in (-1, 1) for x, nail in ((25, 14), (28, -8), (24, -27)))
    return group(path("M-30 34L-36 -4C-38 -36 -18 -48 0 -48S38 -36 36 -4L30 34H15L20 -6C22 -24 12 -31 0 -31S-22 -24 -20 -6L-15 34Z", GOLD), nails, x=GOAL, y=y + 6, opacity=0.5)


def rail(y):
    """Between two lanes, with a post at each stripe."""
    posts = "".join(circle(FIRST + STEP * (i - 0.5), y, 6, RAIL) for i in range(9))
    return rect(0, y + 4, TRACK[0], 7, 0, "#000", opacity=0.3) + rect(0, y - 3, TRACK[0], 6, 0, RAIL) + posts


def track():
    wide, high = TRACK
    starts = "".join(circle(START, y, 54, CREAM, opacity=0.4) + suit(name, START, y, 62, opacity=0.55) for name, y in zip("scdh", MIDDLES))
    steps = "".join(circle(FIRST + STEP * i, y, 6, CREAM, opacity=0.6) for y in MIDDLES for i in range(7))
    side = high / 48
    finish = "".join(rect(FINISH + 16 * x, side * y, 16, side + 0.3, 0, CREAM if (x + y) % 2 else INK) for x in range(3) for y in range(48))
    return (f'<clipPath id="ground">{rect(2, 2, wide - 4, high - 4, 20, "#000")}</clipPath><g clip-path="url(#ground)">' + turf() + starts + steps
            + "".join(map(horseshoe, MIDDLES)) + rect(FINISH - 8, 0, 64, high, 0, "#000", opacity=0.28) + finish + "".join(rail(LANE * i) for i in (1, 2, 3)) + "</g>"
            + rect(2.5, 2.5, wide - 5, high - 5, 20, "none", stroke=RAIL, stroke_width=5) + rect(6, 6, wide - 12, high - 12, 17, "none", stroke="#000", stroke_opacity=0.3, stroke_width=2))


def light():
    """Warm light from behind."""
    return ('<defs><radialGradient id="warm"><stop offset="0" stop-color="#ffd98a" stop-opacity="0.75"/><stop offset="0.5" stop-color="#ffb347" stop-opacity="0.28"/>'
            '<stop offset="1" stop-color="#ff9a2e" stop-opacity="0"/></radialGradient></defs>' + circle(256, 256, 256, "url(#warm)"))


def pictures():
    yield Picture("sicbo/light", 512, 512, light())
    yield Picture("race/track", *TRACK, track(), scale=1)
    yield Picture("race/lane-lit", 120, 128, rect(3, 3, 114, 122, 27, GOLD, fill_opacity=0.25, stroke=GOLD, stroke_width=5), (34, 34, 34, 34))
    yield Picture("table/cell", 64, 64, cell(), (20, 20, 20, 20))
    yield Picture("table/cell-light", 64, 64, cell_light(), (20, 20, 20, 20))
    yield Picture("table/cell-shade", 64, 64, rect(0, 0, 64, 64, 15, "#fff"), (20, 20, 20, 20))
    yield Picture("table/remove", 52, 52, circle(26, 26, 24, RED, stroke=CREAM, stroke_width=3) + line("M17 17L35 35M35 17L17 35", "#fff", 6))
