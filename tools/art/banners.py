"""What tells an outcome, and the game's own sign."""
from art.paint import *

PLATES = {"win": ("#1d7a47", "#0e4427"), "lose": ("#8d1f2b", "#480d15"), "push": ("#2b5b92", "#12304f")}


def plate(light, dark):
    """A ribbon plate without words; its middle stretches."""
    return (f'<defs><linearGradient id="plate" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></linearGradient></defs>'
            + rect(14, 18, 332, 104, 30, "#000", opacity=0.5, filter="url(#blur6)") + rect(12, 10, 336, 104, 30, "url(#plate)")
            + rect(13.5, 11.5, 333, 101, 28.5, "none", stroke="url(#gold)", stroke_width=4) + rect(21, 19, 318, 86, 22, "none", stroke=GOLD, stroke_opacity=0.45, stroke_width=1.5))


def sign(words, size, width):
    """Golden words in a halo."""
    middle = width / 2
    return (ellipse(middle, 130, middle - 10, 125, "url(#halo)", opacity=0.5)
            + text(middle, 130 + size * 0.36 + 5, words, size, "#4a2d06", letter_spacing=4, stroke="#4a2d06", stroke_width=14, stroke_linejoin="round")
            + text(middle, 130 + size * 0.36, words, size, "url(#gold)", letter_spacing=4))


def logo():
    return (path("M300 30L330 60L300 90L270 60Z", "url(#gold)") + sign("CASINO", 130, 600))


def pictures():
    for name, colours in PLATES.items():
        yield Picture(f"banners/{name}", 360, 136, plate(*colours), (50, 60, 50, 66))
    yield Picture("banners/big-win", 800, 260, sign("BIG WIN", 150, 800))
    yield Picture("banners/jackpot", 800, 260, sign("JACKPOT", 150, 800))
    yield Picture("logo", 600, 260, logo())
