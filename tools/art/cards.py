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
    """A suit's main tone and its second one, for clothes beside hair."""
    return (RED_SUIT, "#8c0d22") if name in "hd" else (BLACK_SUIT, "#41586c")


def eyes(y, apart=10):
    return circle(-apart, y, 2.8, INK) + circle(apart, y, 2.8, INK)


def king(name):
    main, second = tones(name)
    return (path("M-74 152C-74 122 -50 112 -24 106H24C50 112 74 122 74 152Z", main)
            + path("M-30 104L0 140L30 104L42 112L0 158L-42 112Z", GOLD)
            + path("M-33 40H33V82C33 92 24 100 0 100C-24 100 -33 92 -33 82Z", second)
            + path("M-25 40H25V72C25 90 12 98 0 98C-12 98 -25 90 -25 72Z", SKIN)
            + path("M-33 62C-22 74 -14 70 0 70C14 70 22 74 33 62C36 92 20 112 0 124C-20 112 -36 92 -33 62Z", second)
            + path("M-8 81Q0 87 8 81", stroke=SKIN, stroke_width=3.5, stroke_linecap="round")
            + eyes(56) + line("M-16 49H-6M6 49H16", second, 3.5)
            + path("M-33 44L-39 12L-19 25L0 2L19 25L39 12L33 44Z", "url(#gold)", stroke="#a67a24", stroke_width=1.5, stroke_linejoin="round")
            + circle(-39, 11, 4.5, main) + circle(0, 1, 5, main) + circle(39, 11, 4.5, main)
            + path("M-33 44L-35 35H35L33 44Z", main))


def queen(name):
    main, second = tones(name)
    return (path("M0 26C-34 26 -40 52 -38 76C-36 96 -50 104 -46 122C-30 134 30 134 46 122C50 104 36 96 38 76C40 52 34 26 0 26Z", second)
            + path("M-66 152C-64 126 -42 116 -16 110H16C42 116 64 126 66 152Z", main)
            + path("M-9 84H9V108C9 114 20 114 26 116C20 134 8 140 0 142C-8 140 -20 134 -26 116C-20 114 -9 114 -9 108Z", SKIN)
            + path("M-24 54C-24 42 -12 36 0 36C12 36 24 42 24 54C24 78 12 94 0 94C-12 94 -24 78 -24 54Z", SKIN)
            + path("M-25 62C-24 46 -10 44 2 36C10 46 24 46 25 62C32 44 22 30 0 30C-22 30 -32 44 -25 62Z", second)
            + eyes(64, 9.5) + line("M-14 61L-16.5 59M14 61L16.5 59", INK, 2)
            + path("M-6 79Q-3 76 0 78Q3 76 6 79Q0 86 -6 79Z", RED_SUIT)
            + path("M-27 34L-32 8L-16 20L-9 0L0 17L9 0L16 20L32 8L27 34Q0 26 -27 34Z", "url(#gold)", stroke="#a67a24", stroke_width=1.5, stroke_linejoin="round")
            + "".join(circle(x, y, 4, main) for x, y in ((-32, 7), (-9, -1), (9, -1), (32, 7)))
            + line("M-18 117Q0 132 18 117", GOLD, 3) + circle(0, 127, 5, GOLD))


def jack(name):
    main, second = tones(name)
    return (path("M-66 152C-64 124 -44 114 -20 108H20C44 114 64 124 66 152Z", main)
            + path("M-30 106L0 116L30 106L34 122L0 134L-34 122Z", GOLD)
            + path("M-34 44C-36 70 -36 84 -32 96H32C36 84 36 70 34 44Z", second)
            + path("M-10 84H10V108Q0 116 -10 108Z", mixed(SKIN, "#b98a5e", 0.35))
            + path("M-24 44H24V64C24 86 12 98 0 98C-12 98 -24 86 -24 64Z", SKIN)
            + path("M-24 44H24V56C10 56 -4 54 -10 48C-14 54 -20 58 -24 60Z", second)
            + eyes(68) + line("M-6 83Q0 88 7 82", "#9c5b3c", 3)
            + path("M20 24C28 -6 52 -14 62 -8C62 12 46 30 24 34Z", GOLD) + line("M24 32Q36 10 56 -3", "#a67a24", 2)
            + path("M-42 40C-46 16 -22 4 2 8C26 10 42 22 40 40Z", main)
            + path("M-38 38H38V48H-38Z", "url(#gold)"))


COURT = {"j": jack, "q": queen, "k": king}


def paper():
    return rect(0, 0, WIDTH, HEIGHT, RADIUS, PAPER) + rect(0.75, 0.75, WIDTH - 1.5, HEIGHT - 1.5, RADIUS - 0.75, "none", stroke="#cfc8b4", stroke_width=1.5)


def face(rank, name):
    colour = tones(name)[0]
    index = group(f'<g transform="scale({0.84 if rank == "t" else 1} 1)">{text(0, 0, RANKS[rank], 72, colour)}</g>', x=41, y=66)
    if rank in COURT:
        middle = bust(COURT[rank](name))
    elif rank == "a":
        middle = suit(name, 110, 174, 122) + suit(name, 110, 174, 96, "none", stroke=GOLD, stroke_width=2.4)
    else:
        middle = suit(name, 112, 178, 108)
    return paper() + middle + index + suit(name, 41, 100, 42)


def bust(portrait):
    """A portrait that rises from the card's lower edge."""
    return (f'<clipPath id="card"><rect width="{WIDTH}" height="{HEIGHT}" rx="{RADIUS}"/></clipPath>'
            f'<g clip-path="url(#card)">{group(portrait, x=112, y=103, scale=0.98)}</g>')


def joker():
    purple, green = "#6a35a0", "#1f8a5b"
    jester = (path("M-66 152C-64 124 -44 114 -20 108H20C44 114 64 124 66 152Z", purple) + path("M0 112H20C44 114 64 124 66 152H0Z", green)
              + path("M-40 112L-22 104H22L40 112L30 130L18 118L8 136L0 120L-8 136L-18 118L-30 130Z", GOLD)
              + path("M-24 44H24V64C24 88 12 100 0 100C-12 100 -24 88 -24 64Z", SKIN)
              + eyes(64) + line("M-12 78Q0 92 12 78", RED_SUIT, 3.5) + circle(-15, 75, 4, "#f0a58f") + circle(15, 75, 4, "#f0a58f")
              + path("M-30 50C-34 20 -52 20 -58 44C-66 4 -30 -14 0 14V50Z", purple) + path("M30 50C34 20 52 20 58 44C66 4 30 -14 0 14V50Z", green)
              + path("M-16 46C-16 16 -10 2 0 -12C10 2 16 16 16 46Z", RED_SUIT) + rect(-31, 42, 62, 10, 5, "url(#gold)")
              + "".join(circle(x, y, 6.5, "url(#gold)") for x, y in ((-58, 46), (0, -14), (58, 46))))
    letters = "".join(text(26, 44 + 29 * i, letter, 30, INK) for i, letter in enumerate("JOKER"))
    return paper() + bust(jester) + letters


def back(colour, size, turn, tile, emblem):
    pattern = (f'<pattern id="weave" width="{size}" height="{size}" patternUnits="userSpaceOnUse" patternTransform="translate(89 125) rotate({turn})">'
               f'<g fill="none" stroke="{GOLD}" stroke-opacity="0.42" stroke-width="2">{tile}</g></pattern>')
    marks = {"star": path(star(50, 54, 52, 22), GOLD), "crown": path(CROWN, GOLD)}
    mark = group(marks[emblem], x=65, y=101, scale=0.48) if emblem in marks else suit(emblem, 89, 125, 50, GOLD)
    return (paper() + rect(9, 9, 160, 232, 10, colour) + pattern + rect(9, 9, 160, 232, 10, "url(#weave)")
            + rect(15, 15, 148, 220, 6, "none", stroke=GOLD, stroke_width=2)
            + circle(89, 125, 42, colour, stroke=GOLD, stroke_width=2.5) + mark)


def glow(colour):
    """A frame for a card of 178 x 250 in its middle: a firm line and a soft light around it."""
    ring = dict(fill="none", stroke=colour)
    return (rect(14, 14, 188, 260, 20, stroke_width=12, filter="url(#blur4)", opacity=0.8, **ring)
            + rect(15.5, 15.5, 185, 257, 19.5, stroke_width=7, **ring))


def mark(colour, arrow):
    return circle(24, 24, 22, colour, stroke=CREAM, stroke_width=3) + line(arrow, "#fff", 5)


def pictures():
    for name in SUITS:
        for rank in RANKS:
            yield Picture(f"cards/{rank}{name}", WIDTH, HEIGHT, face(rank, name))
    yield Picture("cards/joker", WIDTH, HEIGHT, joker())
    for name, design in BACKS.items():
        yield Picture(f"cards/{name}", WIDTH, HEIGHT, back(*design))
    yield Picture("cards/glow-player", 216, 288, glow(GOLD))
    yield Picture("cards/glow-opponent", 216, 288, glow("#5db4ef"))
    yield Picture("cards/shadow", 222, 294, rect(25, 29, WIDTH - 6, HEIGHT - 6, RADIUS, "#000", opacity=0.42, filter="url(#blur6)"))
    yield Picture("cards/high", 48, 48, mark(GREEN, "M14 27L24 17L34 27"))
    yield Picture("cards/low", 48, 48, mark(BLUE, "M14 21L24 31L34 21"))
