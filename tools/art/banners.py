"""What tells an outcome, and the game's own sign."""
from art.paint import *

PLATES = {"win": ("#17804a", "#07351f", "#ffd56b"), "lose": ("#8d1f2b", "#480d15", "#000"), "push": ("#2b5b92", "#12304f", "#000"),
          "jackpot": ("#b01f38", "#4a0716", "#ffd56b")}


def plate(light, dark, around):
    """A ribbon plate without words; its middle stretches. A win shines on the cloth, the others throw a shadow."""
    return (f'<defs><linearGradient id="plate" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></linearGradient></defs>'
            + rect(14, 18, 332, 104, 30, "#000", opacity=0.5, filter="url(#blur6)") + rect(11, 9, 338, 106, 31, around, opacity=0.55, filter="url(#blur4)") + rect(12, 10, 336, 104, 30, "url(#plate)")
            + rect(13.5, 11.5, 333, 101, 28.5, "none", stroke="url(#gold)", stroke_width=4) + rect(21, 19, 318, 86, 22, "none", stroke=GOLD, stroke_opacity=0.45, stroke_width=1.5))


def sign(words, size, width, ornament):
    """Golden words in a halo, between two fine lines that carry an ornament above."""
    middle, base = width / 2, 150 + size * 0.36
    lines = "".join(path(f"M{middle - side * 96} 62L{middle - side * width * 0.4} 62", stroke="url(#fade)", stroke_width=4) for side in (-1, 1))
    return (f'<defs><radialGradient id="fade" gradientUnits="userSpaceOnUse" cx="{middle}" cy="62" r="{width * 0.4}"><stop offset="0.3" stop-color="{GOLD}"/>'
            f'<stop offset="1" stop-color="{GOLD}" stop-opacity="0"/></radialGradient></defs>' + ellipse(middle, 150, middle - 10, 120, "url(#halo)", opacity=0.5)
            + text(middle, base + 8, words, size, "#000", letter_spacing=4, opacity=0.5, filter="url(#blur4)", stroke="#000", stroke_width=12)
            + text(middle, base + 4, words, size, "#4a2d06", letter_spacing=4, stroke="#4a2d06", stroke_width=14, stroke_linejoin="round")
            + text(middle, base, words, size, "url(#gold)", letter_spacing=4, stroke="#fff3c4", stroke_width=1.5) + lines + group(ornament, x=middle, y=50))


def suits():
    return "".join(suit(name, x, 10, 34, "url(#gold)", stroke="#4a2d06", stroke_width=8, paint_order="stroke") for name, x in zip("shcd", (-69, -23, 23, 69)))


def pictures():
    for name, colours in PLATES.items():
        yield Picture(f"banners/{name}", 360, 136, plate(*colours), (50, 60, 50, 66))
    yield Picture("logo", 600, 260, sign("CASINO", 124, 600, suits()))
