"""The table itself: felts, betting spots, and what lies or shines on the cloth."""
from art.paint import *

# name: light in the middle, cloth, shade at the edges
FELTS = {
    "green": ("#1f8a5b", "#136343", "#07301f"),
    "blue": ("#2a78b5", "#185286", "#082544"),
    "red": ("#b8383f", "#84202b", "#3d0b12"),
    "purple": ("#7c4aa8", "#54307a", "#25123b"),
    "teal": ("#1d8f93", "#10666c", "#063034"),
    "burgundy": ("#8d2a48", "#621a32", "#2c0915"),
    "navy": ("#35508f", "#213567", "#0c1530"),
    "orange": ("#c4702a", "#914c17", "#432007"),
    "olive": ("#7d8a33", "#566121", "#25290c"),
    "black": ("#3a3f49", "#22262e", "#0a0b0f"),
}


# The far side of the table, a flat bow, and the wooden rail beyond it that the bar at the top lies upon.
EDGE = "M-100 197A9241 9241 0 0 1 2500 197"
BEYOND = EDGE + "V-60H-100Z"


def rail():
    """Dark walnut with a brass lip towards the cloth."""
    grain = "".join(path(EDGE, stroke="#000" if i % 3 else "#c98a52", stroke_opacity=(0.10, 0.07, 0.13, 0.05)[i % 4], stroke_width=(3, 1.5, 5, 2)[i % 4],
                         transform=f"translate(0 {-14 - i * 9 - (i * 7) % 5})") for i in range(26))
    return (path(BEYOND, "url(#wood)") + f'<g clip-path="url(#beyond)">{grain}' + path(EDGE, stroke="#000", stroke_opacity=0.55, stroke_width=26, filter="url(#blur6)")
            + path(EDGE, stroke="#e0a468", stroke_opacity=0.16, stroke_width=10, filter="url(#blur4)", transform="translate(0 -26)") + "</g>"
            + path(EDGE, stroke="#1a0c06", stroke_width=9) + path(EDGE, stroke="url(#bow)", stroke_width=5, transform="translate(0 -1)"))


def felt(light, cloth, shade):
    """The plain colours of a cloth. 2400 wide so that the widest phone is filled; the middle 1920 are the table."""
    return (f'<defs><radialGradient id="felt" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(1200 500) scale(1320 800)">'
            f'<stop offset="0" stop-color="{light}"/><stop offset="0.3" stop-color="{mixed(light, cloth, 0.42)}"/><stop offset="0.62" stop-color="{cloth}"/><stop offset="1" stop-color="{shade}"/></radialGradient></defs>' + rect(0, 0, 2400, 1080, 0, "url(#felt)"))


def wave(radius, swing, beats, start):
    """A closed line that swings to and fro around a circle."""
    corners = []
    for i in range(16 * beats):
        angle = math.pi * i / (8 * beats)
        away = radius + swing * math.sin(beats * angle + start)
        corners.append(f"{away * math.cos(angle):.1f} {away * math.sin(angle):.1f}")
    return "M" + "L".join(corners) + "Z"


def rosette():
    """Printed on the middle of the cloth in fine lines, as on a banknote: a frame for the motto that leaves the bets alone."""
    bands = ((317, 14, 48, 5), (360, 22, 60, 6))  # radius, swing, beats, lines
    lines = "".join(path(wave(radius, swing, beats, 2 * math.pi * i / count), stroke=GOLD, stroke_width=1.9)
                    for radius, swing, beats, count in bands for i in range(count))
    rings = "".join(circle(0, 0, radius, "none", stroke=GOLD, stroke_width=width) for radius, width in ((299, 3), (335, 3), (386, 4), (394, 1.6)))
    return f'<g transform="translate(560 340) scale(1.38 0.84)" opacity="0.13">{lines}{rings}</g>'


def cloth():
    """What all felts have in common: the wool, and the rail at their far side with its shadow."""
    return ('<defs><linearGradient id="wood" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="2400" y2="0"><stop offset="0" stop-color="#140a06"/><stop offset="0.3" stop-color="#2f1a10"/>'
            '<stop offset="0.5" stop-color="#4a2a18"/><stop offset="0.7" stop-color="#2f1a10"/><stop offset="1" stop-color="#140a06"/></linearGradient>'
            '<linearGradient id="bow" gradientUnits="userSpaceOnUse" x1="100" y1="0" x2="2300" y2="0"><stop offset="0" stop-color="#6b4a1c"/>'
            '<stop offset="0.3" stop-color="#b98a2e"/><stop offset="0.5" stop-color="#fbe7a8"/><stop offset="0.7" stop-color="#b98a2e"/><stop offset="1" stop-color="#6b4a1c"/></linearGradient>'
            f'<clipPath id="beyond"><path d="{BEYOND}"/></clipPath>'
            '<filter id="wool" x="0" y="0" width="1" height="1"><feTurbulence type="fractalNoise" baseFrequency="0.42 0.5" numOctaves="2" seed="4"/>'
            '<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  1.1 0 0 0 -0.42"/></filter></defs>'
            + rect(0, 0, 2400, 1080, 0, "#000", filter="url(#wool)", opacity=0.3)
            + path(EDGE, stroke="#000", stroke_opacity=0.5, stroke_width=44, filter="url(#blur12)", transform="translate(0 8)")
            + group(path(EDGE, stroke=GOLD, stroke_opacity=0.28, stroke_width=2), y=16) + rail())


def spot(colour, width, opacity):
    """A printed ring with a fine one within; the cloth between them is a little darker."""
    return (circle(66, 66, 62, "#000", fill_opacity=0.2, stroke=colour, stroke_opacity=opacity, stroke_width=width)
            + circle(66, 66, 54.5, "none", stroke=colour, stroke_opacity=opacity * 0.42, stroke_width=1.8))


def crest():
    """The four suits between two fine lines, printed above the motto."""
    fade = "".join(f'<linearGradient id="to{side}" gradientUnits="userSpaceOnUse" x1="{x}" y1="0" x2="{end}" y2="0"><stop offset="0" stop-color="{GOLD}"/>'
                   f'<stop offset="1" stop-color="{GOLD}" stop-opacity="0"/></linearGradient>' for side, x, end in (("left", 142, 10), ("right", 298, 430)))
    return (f'<defs>{fade}</defs><g opacity="0.5">' + rect(10, 14, 132, 2, 1, "url(#toleft)") + rect(298, 14, 132, 2, 1, "url(#toright)")
            + "".join(suit(name, 166 + 36 * i, 15, 20, GOLD) for i, name in enumerate("shcd")) + "</g>")


def jackpot():
    """Red lacquer in a golden frame: the one jewel on the cloth."""
    return ('<defs><linearGradient id="lacquer" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="120"><stop offset="0" stop-color="#a01a30"/><stop offset="0.5" stop-color="#6d0d1f"/>'
            '<stop offset="1" stop-color="#3d0611"/></linearGradient></defs>' + rect(2, 2, 124, 116, 24, "url(#lacquer)", stroke="url(#gold)", stroke_width=4)
            + rect(9.5, 9.5, 109, 101, 17, "none", stroke=GOLD, stroke_opacity=0.45, stroke_width=1.5))


def tray():
    """The dealer's chips, seen from above."""
    colours = ("#d33f49", "#2f6db5", "#2a9d5c", "#23232e", "#7b3fa0", "#e8821e")
    tubes = ""
    for i, colour in enumerate(colours):
        x = 20 + i * 54
        tubes += rect(x, 14, 48, 92, 10, "#000", opacity=0.45)
        tubes += "".join(rect(x + 4, 20 + k * 9, 40, 8, 3, colour) + rect(x + 18, 20 + k * 9, 12, 8, 0, "#fff", opacity=0.85) for k in range(9))
    return rect(2, 2, 356, 116, 20, "#2a1a10", stroke=GOLD, stroke_opacity=0.6, stroke_width=3) + tubes + rect(2, 2, 356, 116, 20, "url(#shine)", opacity=0.5)


def shoe():
    """The box that the cards come from: lacquered wood with a golden inlay, its mouth to the lower left."""
    slope = "M70 14H196Q208 14 208 26V132Q208 144 196 144H24Q10 144 14 130L44 34Q50 14 70 14Z"
    lid = "M120 14H196Q208 14 208 26V132Q208 144 196 144H92Z"
    cards = "".join(path(f"M{28 + 5 * i} {126 - 3 * i}L{50 + 5 * i} {52 - 3 * i}H{112 + 5 * i}L{90 + 5 * i} {126 - 3 * i}Z", PAPER, stroke="#b9b096", stroke_width=1.2) for i in range(3, -1, -1))
    inlay = "M129 26H190Q196 26 196 32V126Q196 132 190 132H108Z"
    return (path(slope, "#000", opacity=0.5, filter="url(#blur4)", transform="translate(2 10)") + path(slope, "#241008") + path(slope, "url(#shine)", opacity=0.7) + cards
            + path("M34 121L53.5 57H106L86.5 121Z", "#7a1022", stroke=GOLD, stroke_width=1.6) + path("M39 117L56 61H101L84 117Z", stroke=GOLD, stroke_opacity=0.6, stroke_width=1.2) + suit("s", 70, 89, 26, "url(#gold)")
            + path("M120 14L92 144H84L112 14Z", "#000", opacity=0.45) + path(lid, "#5a2a17") + path(lid, "url(#shine)") + path("M150 14H184L152 144H118Z", "#fff", opacity=0.07)
            + path(inlay, stroke="url(#gold)", stroke_width=2) + circle(157, 79, 25, "#35150b", stroke="url(#gold)", stroke_width=2) + suit("s", 157, 78, 28, "url(#gold)")
            + path(slope, stroke="url(#gold)", stroke_width=3))


def rays():
    """Light that breaks out behind a win: soft beams, broad and narrow by turns, from a warm core."""
    beams = "".join(around(7, path(f"M256 256L{256 - half} 0H{256 + half}Z", "url(#beam)"), 256, 256, start) for half, start in ((34, 0), (13, 19), (21, 33)))
    return f'<g filter="url(#blur3)">{beams}</g>' + circle(256, 256, 150, "url(#halo)", opacity=0.9)


def pictures():
    yield Picture("table/spot", 132, 132, spot("#f3e3b8", 4, 0.72), (65, 65, 65, 65))  # stretches to a capsule
    yield Picture("table/spot-lit", 132, 132, circle(66, 66, 60, "none", stroke=GOLD, stroke_width=8, opacity=0.6, filter="url(#blur2)") + spot(GOLD, 6, 1), (65, 65, 65, 65))
    yield Picture("table/spot-won", 132, 132, circle(66, 66, 60, GOLD, fill_opacity=0.2, stroke=GOLD, stroke_width=5), (65, 65, 65, 65))
    ring = dict(stroke=GOLD, x=12, y=12, width=140, height=140, rx=70)
    yield Picture("table/spot-light", 164, 164, f'<rect{attributes(ring)} fill="none" stroke-width="12" opacity="0.55" filter="url(#blur4)"/>'
                  + f'<rect{attributes(ring)} fill="none" stroke-width="4"/>', (81, 81, 81, 81))
    yield Picture("table/card-place", 178, 250, rect(2, 2, 174, 246, 16, "#000", fill_opacity=0.1, stroke="#f3e3b8", stroke_opacity=0.27, stroke_width=3)
                  + rect(10, 10, 158, 230, 9, "none", stroke="#f3e3b8", stroke_opacity=0.12, stroke_width=1.6))
    yield Picture("table/rosette", 1120, 680, rosette(), scale=0.75)
    yield Picture("table/crest", 440, 30, crest())
    yield Picture("table/jackpot", 128, 120, jackpot(), (40, 58, 40, 58))
    yield Picture("table/tray", 360, 120, tray())
    yield Picture("table/shoe", 220, 176, shoe())
    yield Picture("table/trail", 64, 64, circle(32, 32, 32, "url(#glare)"))
    yield Picture("table/spark", 64, 64, circle(32, 32, 20, "url(#glare)") + path(star(32, 32, 31, 4, 4), "#fff"))
    yield Picture("table/pointer", 80, 96, path("M40 92L8 52H26V8H54V52H72Z", "url(#gold)", stroke="#6e4c10", stroke_width=4, stroke_linejoin="round"))
    yield Picture("table/ray", 512, 512, rays())
    yield Picture("table/confetti", 24, 32, rect(3, 3, 18, 26, 2, "#fff") + path("M3 21L21 9V29H3Z", "#000", opacity=0.22))
    yield Picture("table/badge-d", 56, 56, circle(28, 30, 25, "#000", opacity=0.4) + circle(28, 27, 25, PAPER, stroke=INK, stroke_width=2) + text(28, 37, "D", 30, INK))
    rail_stays = (0, 240, 0, 40)  # on a tablet it keeps its height
    yield Picture("table/cloth", 2400, 1080, cloth(), rail_stays, scale=0.75)
    for name, colours in FELTS.items():
        yield Picture(f"table/felt-{name}", 2400, 1080, felt(*colours), rail_stays, scale=0.25, over="table/cloth")
