"""The ring charts: a disc for the slices, and the rim that lies over them."""
from art.paint import *

BODY = "#0d1e17"


def disc():
    stops = (('0', 'stop-opacity="0.2"'), ('0.6', 'stop-opacity="0"'), ('1', 'stop-color="#fff" stop-opacity="0.12"'))
    soft = "".join(f'<stop offset="{at}" {look}/>' for at, look in stops)
    return (f'<defs><radialGradient id="soft">{soft}</radialGradient></defs>'
            + circle(220, 220, 219, "#fff") + circle(220, 220, 219, "url(#soft)"))


def rim():
    """It cleans the edge of the slices and cuts the hole."""
    return (circle(232, 232, 221, "none", stroke=BODY, stroke_width=14)
            + circle(232, 232, 217, "none", stroke=GOLD, stroke_opacity=0.8, stroke_width=3)
            + circle(232, 232, 80, BODY) + circle(232, 232, 80, "none", stroke=GOLD, stroke_opacity=0.5, stroke_width=3))


def pictures():
    yield Picture("stats/disc", 440, 440, disc())
    yield Picture("stats/rim", 464, 464, rim())
