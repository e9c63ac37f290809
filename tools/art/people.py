"""The faces of the players: ten animals in a golden ring, and the small golden faces that show a player's mood."""
from art.paint import *
from art.table import FELTS

EYES = circle(49, 76, 5, INK) + circle(79, 76, 5, INK) + circle(51, 74, 1.8, "#fff") + circle(81, 74, 1.8, "#fff")


def both(shape):
    """A shape and its mirror image."""
    return shape + f'<g transform="translate(128 0) scale(-1 1)">{shape}</g>'


def nose(colour=INK, y=88):
    return path(f"M57 {y}H71Q71 {y + 6} 64 {y + 9}Q57 {y + 6} 57 {y}Z", colour) + line(f"M64 {y + 9}V{y + 13}M64 {y + 13}Q60 {y + 17} 55 {y + 15}M64 {y + 13}Q68 {y + 17} 73 {y + 15}", colour, 2.4)


FOX = both(path("M24 28L54 48L30 72Z", "#d9692a") + path("M30 38L46 50L34 62Z", "#5a2412")) + path("M64 40C40 40 24 58 22 80L50 104Q64 114 78 104L106 80C104 58 88 40 64 40Z", "#d9692a") \
    + both(path("M22 80C36 76 52 82 64 98Q64 110 64 109Q56 110 50 104Z", "#fbeedd")) + EYES + nose(INK, 92)
BEAR = both(circle(34, 46, 14, "#7a4b2a") + circle(34, 46, 7, "#c99566")) + circle(64, 74, 40, "#7a4b2a") + ellipse(64, 92, 19, 15, "#d9ae83") + EYES + nose(INK, 84)
CAT = both(path("M28 24L56 46L30 70Z", "#4d5964") + path("M34 36L46 48L34 58Z", "#e7a9a5")) + ellipse(64, 76, 41, 36, "#4d5964") + path("M64 42V54M54 43V51M74 43V51", stroke="#2c353d", stroke_width=4, stroke_linecap="round") \
    + both(ellipse(48, 76, 8, 8.5, "#e9c46a") + ellipse(48, 76, 3, 7, INK)) + ellipse(64, 95, 14, 10, "#e6e9ea") + nose("#b8525e", 86) + both(line("M44 93L20 89M44 97L21 101", "#e6e9ea", 2))
LION = around(14, ellipse(64, 28, 15, 14, "#a1521a"), 64, 74) + both(circle(37, 48, 9, "#e0a348")) + circle(64, 75, 35, "#e0a348") + ellipse(64, 93, 17, 13, "#f9e3b9") + EYES + nose(INK, 84)
PANDA = both(circle(33, 44, 14, "#1c2126")) + circle(64, 75, 41, "#f5f3ec") + both(f'<g transform="rotate(28 48 76)">{ellipse(48, 76, 10, 13, "#1c2126")}</g>') \
    + both(circle(50, 75, 4.5, "#fff") + circle(50.5, 75, 2.6, INK)) + nose(INK, 89)
OWL = both(path("M26 30Q42 34 54 48L30 60Z", "#5f4634")) + ellipse(64, 78, 40, 42, "#7d5f48") + path("M64 54L52 44H76Z", "#5f4634") + both(circle(47, 72, 18, "#ecdcc2") + circle(47, 72, 11, "#e9a92e") + circle(47, 72, 6, INK) + circle(49, 69, 2, "#fff")) \
    + path("M64 80L56 88L64 101L72 88Z", "#e8922a") + path("M46 108Q50 113 54 108M60 111Q64 116 68 111M74 108Q78 113 82 108", stroke="#ecdcc2", stroke_width=2.5)
RABBIT = both(f'<g transform="rotate(-9 48 40)">{ellipse(48, 32, 10, 29, "#e9e2d8")}{ellipse(48, 34, 5, 21, "#eab0ae")}</g>') + ellipse(64, 84, 36, 32, "#e9e2d8") + group(EYES, y=4) + nose("#b8525e", 92) + both(circle(41, 95, 6, "#eab0ae", opacity=0.6))
TIGER = both(circle(34, 46, 12, "#e58a24") + circle(34, 46, 6, "#5a2412")) + circle(64, 75, 40, "#e58a24") + both(path("M25 68L40 72L24 78ZM27 86L42 87L31 95Z", "#2a1a12")) + path("M64 36L60 52H68ZM50 38L52 51L57 39ZM78 38L76 51L71 39Z", "#2a1a12") \
    + ellipse(64, 95, 20, 14, "#fbf0dc") + EYES + nose("#b8525e", 86)
WOLF = both(path("M28 22L56 46L28 68Z", "#77838f") + path("M34 36L46 48L35 58Z", "#3b444d")) + path("M64 40C42 40 28 52 24 78L34 84L32 92L50 104Q64 116 78 104L96 92L94 84L104 78C100 52 86 40 64 40Z", "#77838f") \
    + path("M64 60L44 88Q50 104 64 110Q78 104 84 88Z", "#e4e8ea") + EYES + nose(INK, 91)
FROG = both(circle(42, 48, 17, "#3f9c52")) + ellipse(64, 82, 44, 33, "#3f9c52") + both(circle(42, 47, 11, "#fdf6dc") + circle(43, 48, 6, INK) + circle(45, 45, 2, "#fff")) + ellipse(64, 100, 30, 12, "#a8d68a") \
    + line("M34 86Q64 108 94 86", "#17512a", 3.5) + both(circle(59, 74, 1.8, "#17512a"))

# The animal, the felt behind it, and its cloth.
AVATARS = ((FOX, "green", "#173a6b"), (BEAR, "teal", "#8f1630"), (CAT, "red", "#1f4a3a"), (LION, "navy", "#8f1630"), (PANDA, "purple", "#0f5a3c"),
           (OWL, "blue", "#5a2412"), (RABBIT, "burgundy", "#173a6b"), (TIGER, "green", "#4d2379"), (WOLF, "orange", "#1b2a3d"), (FROG, "navy", "#8a5a12"))


# Light falls on an animal from the upper left, over fur or feathers, and leaves its lower edge in the shade.
FUR = ('<filter id="fur" x="-0.1" y="-0.1" width="1.2" height="1.2"><feGaussianBlur in="SourceAlpha" stdDeviation="5" result="soft"/>'
       '<feOffset in="soft" dx="-5" dy="-7" result="up"/><feComposite in="SourceAlpha" in2="up" operator="out" result="low"/>'
       '<feFlood flood-color="#1d0c04" flood-opacity="0.75"/><feComposite in2="low" operator="in" result="shade"/>'
       '<feOffset in="soft" dx="3" dy="4" result="down"/><feComposite in="SourceAlpha" in2="down" operator="out" result="high"/>'
       '<feFlood flood-color="#fff3d0" flood-opacity="0.34"/><feComposite in2="high" operator="in" result="light"/>'
       '<feTurbulence type="fractalNoise" baseFrequency="0.35 0.09" numOctaves="2" seed="4"/><feColorMatrix values="0 0 0 0 0.1  0 0 0 0 0.05  0 0 0 0 0  1.1 0 0 0 -0.5"/>'
       '<feComposite in2="SourceAlpha" operator="in" result="hair"/>'
       '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="hair"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge></filter>')


def robe(colour):
    """Dressed like the courts of the cards: cloth with a golden hem, a ruff, and a jewel on it."""
    ruff = "M28 103Q34 97 42 101Q48 95 56 100Q64 95 72 100Q80 95 86 101Q94 97 100 103Q100 113 91 113Q85 120 77 115Q70 122 64 116Q58 122 51 115Q43 120 37 113Q28 113 28 103Z"
    return (path("M4 140C6 118 20 108 36 104H92C108 108 122 118 124 150V160H4Z", colour, stroke=GOLD, stroke_width=2) + line("M42 112L54 132M86 112L74 132", GOLD, 2)
            + path(ruff, "#fff6e2", stroke=GOLD, stroke_width=1.6) + circle(64, 118, 5, colour, stroke=GOLD, stroke_width=2))


def portrait(animal, felt, cloth):
    light, dark, _ = FELTS[felt]
    return (f'<defs><radialGradient id="room"><stop offset="0" stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></radialGradient>{FUR}'
            '<clipPath id="ring"><circle cx="64" cy="64" r="60"/></clipPath></defs>' + circle(64, 64, 60, "url(#room)")
            + f'<g clip-path="url(#ring)">{group(robe(cloth), y=-9)}{ellipse(64, 95, 25, 9, "#000", opacity=0.4, filter="url(#blur2)")}'
            f'{group(animal, x=11.5, y=3, scale=0.82, filter="url(#fur)")}</g>' + circle(64, 64, 60, "none", stroke="url(#gold)", stroke_width=5))


DOTS = circle(46, 56, 6, INK) + circle(82, 56, 6, INK)
SMILE = line("M42 78Q64 100 86 78", INK, 6)
FLAT = line("M46 84H82", INK, 6)
FROWN = line("M44 92Q64 72 84 92", INK, 6)
GRIN = path("M38 74H90Q86 102 64 102Q42 102 38 74Z", INK) + path("M43 77H85V83H43Z", "#fff")
SHUT = line("M38 58Q46 50 54 58M74 58Q82 50 90 58", INK, 6)
BROWS = line("M36 40L54 48M92 40L74 48", INK, 6)
WORRY = line("M36 48L52 40M92 48L76 40", INK, 5)
TEAR = path("M90 66C98 78 98 86 90 88C82 86 82 78 90 66Z", "#4aa8e0")
GLASSES = path("M28 46H60V56Q58 68 46 68Q32 68 28 46ZM68 46H100Q96 68 82 68Q70 68 68 56ZM60 48H68V53H60Z", INK)
MOODS = {
    "fold": SHUT + FLAT, "call": DOTS + SMILE, "check": DOTS + FLAT, "bet": DOTS + BROWS + SMILE, "raise": GLASSES + SMILE, "all-in": GLASSES + GRIN,
    "joy": SHUT + GRIN, "trust": SHUT + SMILE, "fear": DOTS + WORRY + path("M42 92Q48 80 54 88T66 88T78 88T86 92", stroke=INK, stroke_width=6, stroke_linecap="round"),
    "surprise": circle(46, 54, 8, INK) + circle(82, 54, 8, INK) + ellipse(64, 88, 11, 14, INK), "sadness": DOTS + WORRY + FROWN + TEAR, "anger": DOTS + BROWS + FROWN,
    "disgust": line("M38 56H54M74 56H90", INK, 6) + line("M42 90Q54 76 64 86T86 84", INK, 6), "interest": DOTS + line("M74 38Q82 32 92 38", INK, 5) + line("M50 84Q66 92 80 80", INK, 6),
    "on-user-fold": circle(46, 56, 6, INK) + line("M74 58Q82 50 90 58", INK, 6) + GRIN,
    "on-user-all-in": "".join(circle(x, 52, 14, "#fff", stroke=INK, stroke_width=4) + circle(x, 53, 5, INK) for x in (45, 83)) + line("M50 90Q64 80 78 90", INK, 6),
    "pre-action": circle(50, 52, 6, INK) + circle(86, 52, 6, INK) + line("M54 86H74", INK, 6) + line("M38 40H56", INK, 5),
}


def mood(features):
    return circle(64, 67, 58, "#000", opacity=0.3) + circle(64, 64, 58, "#f0c23c") + circle(64, 64, 58, "url(#round)") + circle(64, 64, 56.5, "none", stroke="#a8781d", stroke_width=3) + features


def pictures():
    for i, avatar in enumerate(AVATARS):
        yield Picture(f"avatars/{i}", 128, 128, portrait(*avatar))
    for name, features in MOODS.items():
        yield Picture(f"moods/{name}", 128, 128, mood(features))
