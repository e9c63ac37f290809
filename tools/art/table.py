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
    "grey": ("#64757c", "#435158", "#1b2327"),
}


def felt(light, cloth, shade):
    """2600 wide so that the widest phone is filled; the middle 1920 are the table."""
    return (f'<defs><radialGradient id="felt" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(1300 454) scale(1500 810)">'
            f'<stop offset="0" stop-color="{light}"/><stop offset="0.55" stop-color="{cloth}"/><stop offset="1" stop-color="{shade}"/></radialGradient>'
            '<filter id="cloth" x="0" y="0" width="1" height="1"><feTurbulence type="fractalNoise" baseFrequency="0.45 0.45" numOctaves="2" seed="3"/>'
            '<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0.5 0 0 0 -0.16"/></filter></defs>'
            + rect(0, 0, 2600, 1080, 0, "url(#felt)") + rect(0, 0, 2600, 1080, 0, "#000", filter="url(#cloth)", opacity=0.35)
            + path("M490 240Q1300 -40 2110 240", stroke=GOLD, stroke_opacity=0.24, stroke_width=3))


def pictures():
    for name, colours in FELTS.items():
        yield Picture(f"table/felt-{name}", 2600, 1080, felt(*colours), scale=0.5)
