"""The playing cards: 52 faces and the joker, six backs, and what lies around a card."""
from art.paint import *

WIDTH, HEIGHT, RADIUS = 178, 250, 16
RANKS = {"a": "A", **{str(n): str(n) for n in range(2, 10)}, "t": "10", "j": "J", "q": "Q", "k": "K"}
SKIN = "#f7dcbf"

# name of a back: colour, pattern's tile size and turn, pattern, emblem in the middle
BACKS = {
    "back": ("#7a1022", 22, 45, '<rect x="4" y="4" width="14" height="14" rx="3"/>', "s"),
    "back1": ("#173a6b", 24, 45, '<circle cx="12" cy="12" r="9"/><circle cx="12" cy="12" r="3.5"/>', "d"),
    "back2": ("#0f5a3c", 20, 45, '<path d="M0 10H20M10 0V20"/><circle cx="10" cy="10" r="4"/>', "c"),
    "back3": ("#4d2379", 26, 0, f'<path d="{star(13, 13, 10, 4, 4)}"/>', "h"),
    "back4": ("#1b1d27", 24, 0, '<path d="M0 24A12 12 0 0 1 24 24M5 24A7 7 0 0 1 19 24M-12 12A12 12 0 0 1 12 12A12 12 0 0 1 36 12M-7 12A7 7 0 0 1 7 12M17 12A7 7 0 0 1 31 12"/>', "star"),
    "back5": ("#0c5c66", 24, 0, '<path d="M0 6Q6 0 12 6T24 6M0 18Q6 12 12 18T24 18"/>', "crown"),
}
CROWN = "M12 84L4 30L30 50L50 14L70 50L96 30L88 84Z"


def tones(name):
    """A suit's main tone and a second one, for hair beside cloth."""
    return (RED_SUIT, "#7d0a1e") if name in "hd" else (BLACK_SUIT, "#3d5266")


# A head seen from the side, looking left; the courts share it.
PROFILE = ("M-12 34C-18 41 -20 47 -18.5 54C-21 60 -27 66 -30.5 70.5C-31 73.5 -27 74 -24 74.5C-24.5 76.5 -27.5 77.5 -27 80C-26.5 81 -24.5 81 -23.5 81.5"
           "C-25.5 83 -26.5 84.5 -25 87C-23.5 89 -25.5 91 -25 95C-23.5 102 -13 104 -3 100C0 106 -2 114 -8 122L28 124C20 108 21 90 24 70L18 34Z")


def head(colour, brow=True):
    features = "M-20 60.5Q-15 57.5 -9 60.5M-14 62.5L-15.5 59" + ("M-20 53.5Q-14 49.5 -6 53" if brow else "")
    return path(PROFILE, SKIN, stroke=colour, stroke_width=1.6, stroke_linejoin="round") + line(features, colour, 2.4) + line("M-24 81.5L-18 81", colour, 1.6)


def robe(outline, name):
    """Cloth with a golden hem and the suit's mark on the breast."""
    return path(outline, tones(name)[0]) + suit(name, 8, 140, 14, GOLD)


def king(name):
    main, second = tones(name)
    return (path("M6 40C34 38 42 58 38 82C36 98 42 108 34 120L4 118Z", second)
            + robe("M-60 158C-58 136 -44 124 -22 116L34 112C54 118 68 132 70 158Z", name)
            + head(second)
            + path("M-26 114C-10 125 20 123 36 107L44 116C24 137 -16 139 -35 121Z", "#fff6e2", stroke=GOLD, stroke_width=1.6)
            + "".join(ellipse(x, y, 1.5, 2.8, main) for x, y in ((-23, 122), (-8, 128), (8, 128), (23, 123), (35, 115)))
            + path("M0 38C2 50 8 54 10 62H30V36Z", second)
            + path("M12 58C13 70 8 78 -4 78C-10 78 -14 73 -21 74C-28 75 -32 78 -34 84C-29 82 -25 83 -22 82C-26 86 -30 88 -31 96C-32 110 -24 120 -12 128C2 122 20 108 26 84L24 56Z", second)
            + line("M-24 92C-24 104 -19 112 -13 118M-14 88C-15 100 -12 108 -8 113M-3 88C-3 98 0 102 3 104M8 82C9 90 11 92 14 93", GOLD, 1.7)
            + line("M30 62C33 76 29 90 33 104", GOLD, 1.7)
            + crown("M-19 44L-28 8L-11 22L1 -3L14 20L33 4L31 40Q6 33 -19 44Z", ((-28, 7), (1, -5), (33, 3)), main)
            + path("M-20 45Q6 33 31 41L31.5 33Q6 25 -21.5 37Z", main, stroke=GOLD, stroke_width=1.6)
            + "".join(circle(x, y, 2.2, GOLD) for x, y in ((-9, 36.5), (5, 33.5), (19, 34))))


def queen(name):
    main, second = tones(name)
    return (path("M2 104C20 92 52 78 64 60C70 86 62 112 46 128L8 126Z", "#fff6e2", stroke=GOLD, stroke_width=1.8, stroke_linejoin="round")
            + line("M22 116L58 76M28 120L63 88M34 123L62 101M14 112L46 84", GOLD, 1.5)
            + circle(34, 56, 17, second) + line("M24 52Q34 42 44 54M26 62Q36 50 46 62", GOLD, 1.7)
            + robe("M-54 158C-54 140 -42 128 -22 122C-8 136 12 136 28 120C50 124 64 136 66 158Z", name)
            + head(second)
            + path("M-28 128C-8 136 12 136 32 124L30 119C12 131 -8 131 -24 122Z", GOLD)
            + path("M-14 44C-8 28 18 22 30 40C38 56 30 78 18 84C20 72 16 66 10 64C10 54 -2 50 -14 44Z", second)
            + line("M-4 42C10 42 22 50 22 70M4 37C20 38 28 50 27 66", GOLD, 1.7)
            + path("M-28.5 80.2L-24 79L-19 81L-24 84.5Z", RED_SUIT) + circle(13, 79, 3.2, GOLD) + path("M13 82L10 90H16Z", GOLD)
            + line("M-6 113Q8 122 23 112", GOLD, 2.6) + circle(7, 121, 3.6, GOLD)
            + crown("M-15 43L-25 18L-13 26L-10 6L0 21L9 1L15 20L29 9L28 34Q8 26 -15 43Z", ((-25, 17), (-10, 5), (9, 0), (29, 8)), main))


def jack(name):
    main, second = tones(name)
    return (path("M10 44C38 42 42 60 38 76C36 90 42 96 36 104C24 108 12 106 8 100Z", second)
            + robe("M-54 158C-54 138 -42 126 -20 118L32 114C52 120 64 134 66 158Z", name)
            + head(second)
            + path("M-22 113C-8 121 18 121 32 107L42 121C30 131 18 127 8 137C-4 129 -18 133 -30 123Z", "#fff6e2", stroke=GOLD, stroke_width=1.8, stroke_linejoin="round")
            + path("M-17 38C-6 46 4 54 6 66C8 76 4 84 10 92C20 98 30 92 30 80L32 36Z", second)
            + line("M10 54C16 66 10 78 16 88M18 50C26 64 20 76 25 88M32 54C36 68 31 80 35 96", GOLD, 1.7)
            + path("M20 22C34 -12 62 -16 78 -4C70 14 54 28 28 34Z", GOLD, stroke="#a67a24", stroke_width=1.6) + line("M26 30Q44 8 68 -2M42 14L40 4M52 6L52 -5M47 11L58 14M37 19L48 23", "#a67a24", 1.6)
            + path("M-24 42C-32 22 -10 4 14 6C36 8 46 22 38 40Q8 30 -24 42Z", main)
            + path("M-26 46Q8 30 39 43L40 35Q8 21 -27 37Z", "url(#gold)", stroke="#a67a24", stroke_width=1.4) + circle(22, 27, 5, "url(#gold)"))


def crown(outline, points, colour):
    return (path(outline, "url(#gold)", stroke="#a67a24", stroke_width=1.6, stroke_linejoin="round")
            + "".join(circle(x, y, 4, colour, stroke=GOLD, stroke_width=1.5) for x, y in points))


COURT = {"j": jack, "q": queen, "k": king}


def paper():
    """Smooth card, a little darker towards its foot."""
    return (f'<defs><linearGradient id="ivory" x1="0" y1="0" x2="0.35" y2="1"><stop offset="0.3" stop-color="{PAPER}"/><stop offset="1" stop-color="#efe8d6"/></linearGradient></defs>'
            + rect(0, 0, WIDTH, HEIGHT, RADIUS, "url(#ivory)") + rect(0.75, 0.75, WIDTH - 1.5, HEIGHT - 1.5, RADIUS - 0.75, "none", stroke="#cfc8b4", stroke_width=1.5))


def face(rank, name):
    colour = tones(name)[0]
    index = group(f'<g transform="scale({0.78 if rank == "t" else 1} 1)">{text(0, 0, RANKS[rank], 72, colour)}</g>', x=47 if rank == "t" else 41, y=66)
    if rank in COURT:
        middle = bust(COURT[rank](name))
    elif rank == "a":
        middle = suit(name, 110, 174, 122) + suit(name, 110, 174, 122, "url(#round)", opacity=0.5) + suit(name, 110, 174, 96, "none", stroke=GOLD, stroke_width=2.4)
    else:
        middle = suit(name, 112, 178, 108) + suit(name, 112, 178, 108, "url(#round)", opacity=0.5)
    return paper() + middle + index + suit(name, 41, 100, 42)


def bust(portrait):
    """A portrait that rises from the card's lower edge."""
    return (f'<clipPath id="card"><rect width="{WIDTH}" height="{HEIGHT}" rx="{RADIUS}"/></clipPath>'
            f'<g clip-path="url(#card)">{group(portrait, x=109, y=95, scale=1.03)}</g>')


def joker():
    purple, green = "#5b2c8f", "#1f7a52"
    jester = (path("M-56 158C-54 138 -42 126 -20 118L32 114C52 120 64 134 66 158Z", purple) + path("M6 118L32 114C52 120 64 134 66 158H6Z", green)
              + head(INK) + line("M-24 81.5Q-17 82 -14 76", INK, 1.8)
              + path("M-24 112Q6 126 34 106L50 122L34 128L30 144L16 132L4 146L-8 132L-24 142L-24 128L-40 124Z", "url(#gold)", stroke="#a67a24", stroke_width=1.5, stroke_linejoin="round")
              + path("M-20 44C-44 26 -58 40 -56 60C-72 20 -40 -4 -6 12L8 40Z", purple, stroke=GOLD, stroke_width=1.6)
              + path("M10 64C2 60 8 48 2 40L20 8C52 0 66 26 54 62C50 44 44 40 38 50C38 70 36 92 28 104C14 100 16 76 10 64Z", green, stroke=GOLD, stroke_width=1.6)
              + path("M-19 45C-18 24 -8 8 14 -18C28 2 34 22 34 42Q8 32 -19 45Z", RED_SUIT, stroke=GOLD, stroke_width=1.6)
              + path("M-21 47Q8 33 35 44L35 35Q8 23 -22 38Z", "url(#gold)", stroke="#a67a24", stroke_width=1.4)
              + "".join(circle(x, y, 6, "url(#gold)", stroke="#a67a24", stroke_width=1.4) for x, y in ((-56, 62), (14, -20), (54, 64))))
    letters = "".join(text(26, 44 + 29 * i, letter, 30, INK) for i, letter in enumerate("JOKER"))
    return paper() + bust(jester) + letters


def back(colour, size, turn, tile, emblem):
    """A dark band between golden lines, the pattern within, and the emblem on a medallion."""
    dark, light = mixed(colour, "#000000", 0.34), mixed(colour, "#ffffff", 0.13)
    defs = (f'<defs><pattern id="weave" width="{size}" height="{size}" patternUnits="userSpaceOnUse" patternTransform="translate(89 125) rotate({turn})">'
            f'<g fill="none" stroke="{GOLD}" stroke-opacity="0.5" stroke-width="2">{tile}</g></pattern>'
            f'<radialGradient id="sheen" cx="0.5" cy="0.5" r="0.75"><stop offset="0" stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></radialGradient></defs>')
    marks = {"star": path(star(50, 54, 52, 22), "url(#gold)"), "crown": path(CROWN, "url(#gold)")}
    mark = group(marks[emblem], x=65, y=101, scale=0.48) if emblem in marks else suit(emblem, 89, 125, 48, "url(#gold)")
    corner = path("M21 45V21H45A24 24 0 0 1 21 45Z", dark, stroke=GOLD, stroke_width=2) + circle(28.5, 28.5, 3, GOLD)
    corners = "".join(f'<g transform="translate({x} {y}) scale({1 if not x else -1} {1 if not y else -1})">{corner}</g>' for x in (0, WIDTH) for y in (0, HEIGHT))
    return (defs + paper() + rect(8, 8, 162, 234, 10, dark) + rect(20, 20, 138, 210, 3, "url(#sheen)") + rect(20, 20, 138, 210, 3, "url(#weave)")
            + rect(13, 13, 152, 224, 7, "none", stroke=GOLD, stroke_opacity=0.55, stroke_width=1.4) + corners + rect(20, 20, 138, 210, 3, "none", stroke=GOLD, stroke_width=2.2)
            + around(20, circle(89, 77.5, 7.2, dark, stroke=GOLD, stroke_width=1.8), 89, 125) + circle(89, 125, 47, dark)
            + circle(89, 125, 43, "url(#sheen)", stroke=GOLD, stroke_width=2.4) + circle(89, 125, 37.5, "none", stroke=GOLD, stroke_opacity=0.5, stroke_width=1.3) + mark)


def glow(colour):
    """A frame for a card of 178 x 250 in its middle: a firm line and a soft light around it."""
    ring = dict(fill="none", stroke=colour)
    return (rect(14, 14, 188, 260, 20, stroke_width=12, filter="url(#blur4)", opacity=0.8, **ring)
            + rect(15.5, 15.5, 185, 257, 19.5, stroke_width=7, **ring)
            + rect(15, 15, 186, 258, 20, "none", stroke="#fff", stroke_opacity=0.55, stroke_width=2))


def mark(colour, arrow):
    return circle(24, 24, 22, colour, stroke=CREAM, stroke_width=3) + line(arrow, "#fff", 5)


def pictures():
    for name in SUITS:
        yield Picture(f"suits/{name}", 64, 64, suit(name, 32, 32, 60))
    for name in SUITS:
        for rank in RANKS:
            yield Picture(f"cards/{rank}{name}", WIDTH, HEIGHT, face(rank, name))
    yield Picture("cards/joker", WIDTH, HEIGHT, joker())
    for name, design in BACKS.items():
        yield Picture(f"cards/{name}", WIDTH, HEIGHT, back(*design))
    yield Picture("cards/glow-player", 216, 288, glow(GOLD))
    yield Picture("cards/glow-opponent", 216, 288, glow("#5db4ef"))
    yield Picture("cards/shadow", 222, 294, rect(25, 29, WIDTH - 6, HEIGHT - 6, RADIUS, "#000", opacity=0.42, filter="url(#blur6)"))
    yield Picture("cards/keep", 48, 48, mark(GREEN, "M13 25L21 33L35 16"), scale=2)
    yield Picture("cards/switch", 48, 48, mark("#b07d1c", "M15 19H33L28 13M33 29H15L20 35"), scale=3.5)
    yield Picture("cards/high", 48, 48, mark(GREEN, "M14 27L24 17L34 27"))
    yield Picture("cards/low", 48, 48, mark(BLUE, "M14 21L24 31L34 21"))
    yield Picture("cards/hidden", 48, 48, mark("#38424f", "M9 24C17 13 31 13 39 24C31 35 17 35 9 24ZM13 13L35 35"))
