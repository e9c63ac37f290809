"""The chips: sixteen values that can be told apart by colour and by their edge, and the marks that lie with them."""
from art.paint import *

SIZE = 108

# name: caption, colour, inlay on the edge, its colour. A higher group of values has a richer edge.
CHIPS = {
    "s1": ("1", "#eceae2", "plain", "#8a8a85"),
    "s5": ("5", "#d33f49", "plain", "#ffffff"),
    "s10": ("10", "#2f6db5", "plain", "#ffffff"),
    "s25": ("25", "#2a9d5c", "plain", "#ffffff"),
    "s50": ("50", "#0f8f9c", "plain", "#ffffff"),
    "s100": ("100", "#23232e", "plain", "#ffffff"),
    "s1k": ("1K", "#e8821e", "twin", "#ffffff"),
    "s50k": ("50K", "#7b3fa0", "twin", "#ffffff"),
    "s1m": ("1M", "#f0c32e", "twin", "#3a2d08"),
    "s50m": ("50M", "#e2558f", "twin", "#ffffff"),
    "s1b": ("1B", "#14a0a6", "twin", "#ffffff"),
    "s50b": ("50B", "#7a4a2b", "gem", "#f4cf7a"),
    "s1t": ("1T", "#1f2f78", "gem", "#f4cf7a"),
    "s1quad": ("1Qa", "#7fb31c", "gem", "#fff6cf"),
    "s1quin": ("1Qi", "#75879a", "gem", "#fff6cf"),
    "s1sex": ("1Sx", "#7a1022", "gem", "#f4cf7a"),
}
INLAYS = {
    "plain": '<rect x="45.5" y="0.5" width="17" height="13.5" rx="2"/>',
    "twin": '<rect x="43" y="0.5" width="8" height="13.5" rx="1.5"/><rect x="57" y="0.5" width="8" height="13.5" rx="1.5"/>',
    "gem": '<path d="M54 0.8L62 7.4L54 14L46 7.4Z"/><circle cx="74.5" cy="9" r="2.6"/>',
}


def body(colour, inlay, inlay_colour):
    """A chip without its caption: the disc, seen a little from below, its edge inlays, and the face let into it."""
    light = colour in ("#eceae2", "#f0c32e")
    ring = "#3a2d08" if light else "#ffffff"
    defs = ('<defs><linearGradient id="rim" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.75"/><stop offset="0.4" stop-color="#fff" stop-opacity="0"/></linearGradient>'
            '<linearGradient id="let" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#000" stop-opacity="0.5"/><stop offset="0.5" stop-color="#000" stop-opacity="0"/>'
            '<stop offset="1" stop-color="#fff" stop-opacity="0.5"/></linearGradient></defs>')
    return (defs + circle(54, 55.5, 52.4, mixed(colour, "#000000", 0.55)) + circle(54, 53, 52.4, colour)
            + f'<g fill="{inlay_colour}" fill-opacity="0.94">{around(8, INLAYS[inlay], 54, 53)}</g>'
            + circle(54, 53, 38.5, mixed(colour, "#000000", 0.04 if light else 0.12)) + circle(54, 53, 52.4, "url(#round)")
            + circle(54, 53, 51.4, "none", stroke="url(#rim)", stroke_width=2) + circle(54, 53, 39.5, "none", stroke="url(#let)", stroke_width=2)
            + circle(54, 53, 35.5, "none", stroke=ring, stroke_opacity=0.6, stroke_width=2))


def chip(caption, colour, inlay, inlay_colour):
    ink = "#221c0e" if colour in ("#eceae2", "#f0c32e") else "#ffffff"
    size = {1: 46, 2: 42, 3: 32}[len(caption)]
    shade = "" if ink != "#ffffff" else text(54, 54.5 + size * 0.355, caption, size, "#000", letter_spacing=-1, opacity=0.35)
    return body(colour, inlay, inlay_colour) + shade + text(54, 53 + size * 0.355, caption, size, ink, letter_spacing=-1)


def token(colour, mark):
    return body(colour, "gem", "#f4cf7a") + mark


def pictures():
    for name, design in CHIPS.items():
        yield Picture(f"chips/{name}", SIZE, SIZE, chip(*design))
    yield Picture("chips/shadow", 132, 132, circle(66, 71, 53, "#000", opacity=0.5, filter="url(#blur4)"))
    yield Picture("chips/free", SIZE, SIZE, token("#c9962b", text(54, 63, "FREE", 26, "#fff")))
