"""The tables against computer players: the frame and the ring in which a turn runs out, and the button for all-in."""
from art import ui
from art.paint import *


def track(width, height, radius):
    """The dark bed that a turn's light fills up. The light has the same shape."""
    return rect(13, 13, width - 26, height - 26, radius, "none", stroke="#000", stroke_opacity=0.42, stroke_width=14)


def light(width, height, radius):
    shape = dict(stroke="#fff", fill="none", x=13, y=13, width=width - 26, height=height - 26, rx=radius)
    return f'<rect{attributes(shape)} stroke-width="14" opacity="0.5" filter="url(#blur4)"/><rect{attributes(shape)} stroke-width="9"/>'


def black_button():
    return ui.button("#1b212b", "#3b4352") + rect(6, 6, 148, 89, 44.5, "none", stroke="url(#gold)", stroke_width=4)


def pictures():
    yield Picture("ui/button-black", 160, 112, black_button(), (56, 54, 56, 54))
    for name, width, height, radius in (("frame", 476, 332, 34), ("frame-four", 540, 292, 34), ("ring", 156, 156, 65)):
        yield Picture(f"table/turn-{name}", width, height, light(width, height, radius))
        yield Picture(f"table/turn-{name}-track", width, height, track(width, height, radius))
