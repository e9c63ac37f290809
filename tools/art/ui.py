"""Buttons, plates, panels and switches. What can take any size is a nine-slice that fills its rectangle, shadow included."""
from art.paint import *

HAIRLINE = dict(stroke=GOLD, stroke_opacity=0.38, stroke_width=2)


def button(colour, light=None):
    """A pill of 112 high that stands on the cloth: a thick lower edge, a face lit from above, a fine bright rim."""
    top, foot = light or mixed(colour, "#ffffff", 0.24), mixed(colour, "#000000", 0.16)
    return (f'<defs><linearGradient id="face" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{top}"/><stop offset="0.55" stop-color="{colour}"/><stop offset="1" stop-color="{foot}"/></linearGradient>'
            '<linearGradient id="rim" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0.62"/><stop offset="0.35" stop-color="#fff" stop-opacity="0.12"/>'
            '<stop offset="1" stop-color="#fff" stop-opacity="0.05"/></linearGradient></defs>'
            + rect(7, 14, 146, 94, 47, "#000", opacity=0.5, filter="url(#blur3)")
            + rect(4, 4, 152, 101, 50, mixed(colour, "#000000", 0.52)) + rect(4, 4, 152, 93, 46.5, "url(#face)")
            + rect(5.25, 5.25, 149.5, 90.5, 45.25, "none", stroke="url(#rim)", stroke_width=2.5))


def slab(name, width, height, radius, fill, border=None, **more):
    """A flat nine-slice with round corners."""
    border = border or radius + 4
    across, down = min(border, width // 2 - 2), min(border, height // 2 - 1)
    inset = more.get("stroke_width", 0) / 2
    return Picture(name, width, height, rect(inset, inset, width - 2 * inset, height - 2 * inset, radius - inset, fill, **more),
                   (across, down, across, down))


def plate(name, width, height, radius):
    """Dark glass let into the table, with a golden rim that catches the light above."""
    border = min(radius + 4, height // 2 - 1)
    rim = (f'<defs><linearGradient id="edge" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{GOLD}" stop-opacity="0.75"/>'
           f'<stop offset="0.5" stop-color="{GOLD}" stop-opacity="0.38"/><stop offset="1" stop-color="{GOLD}" stop-opacity="0.22"/></linearGradient></defs>')
    return Picture(name, width, height, rim + rect(1, 1, width - 2, height - 2, radius - 1, INK, fill_opacity=0.78, stroke="url(#edge)", stroke_width=2),
                   (min(radius + 4, width // 2 - 2), border, min(radius + 4, width // 2 - 2), border))


def panel():
    """It gets darker downwards: the change lies in the middle, which stretches. The fine line within the golden rim bows
    inwards at the corners, as on the backs of the cards."""
    frame = "M9 34A25 25 0 0 0 34 9H78A25 25 0 0 0 103 34V78A25 25 0 0 0 78 103H34A25 25 0 0 0 9 78Z"
    pearls = "".join(circle(x, y, 2.6, GOLD, opacity=0.7) for x in (19, 93) for y in (19, 93))
    shade = ('<defs><linearGradient id="depth" gradientUnits="userSpaceOnUse" x1="0" y1="42" x2="0" y2="70"><stop offset="0" stop-color="#173528"/>'
             '<stop offset="1" stop-color="#0a1a13"/></linearGradient></defs>')
    return Picture("ui/panel", 112, 112, shade + rect(1.5, 1.5, 109, 109, 34.5, "url(#depth)", stroke="#c9a550", stroke_width=3)
                   + path(frame, stroke=GOLD, stroke_opacity=0.3, stroke_width=1.6) + pearls, (40, 40, 40, 40))


def tab():
    """The chosen one is a piece of brass, lit from above."""
    return Picture("ui/tab-on", 112, 76, '<defs><linearGradient id="brass" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f8e0a0"/><stop offset="0.5" stop-color="#e9c46a"/>'
                   '<stop offset="1" stop-color="#cf9f42"/></linearGradient></defs>' + rect(0, 0, 112, 76, 38, "#7d5a1c") + rect(0, 0, 112, 73, 36.5, "url(#brass)")
                   + rect(1.5, 1.5, 109, 70, 35, "none", stroke="#fff", stroke_opacity=0.35, stroke_width=2), (54, 37, 54, 37))


def row():
    """Let into the panel: its upper edge lies in the shade, its lower one catches the light."""
    return Picture("ui/row", 64, 64, '<defs><linearGradient id="let" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#000" stop-opacity="0.5"/><stop offset="0.4" stop-color="#000" stop-opacity="0.1"/>'
                   '<stop offset="0.7" stop-color="#fff" stop-opacity="0.02"/><stop offset="1" stop-color="#fff" stop-opacity="0.14"/></linearGradient></defs>'
                   + rect(0.75, 0.75, 62.5, 62.5, 17.25, "#000", fill_opacity=0.26, stroke="url(#let)", stroke_width=1.5), (22, 22, 22, 22))


def disc(size, rim=HAIRLINE):
    return circle(size / 2, size / 2, size / 2 - 1, INK, fill_opacity=0.66, **rim)


def box():
    return rect(2, 2, 52, 52, 14, INK, fill_opacity=0.6, stroke=GOLD, stroke_opacity=0.6, stroke_width=3)


def pictures():
    for name, colours in {"green": (GREEN,), "red": (RED,), "grey": (GREY,), "gold": ("#e2b049", "#f7dc93"), "blue": (BLUE,)}.items():
        yield Picture(f"ui/button-{name}", 160, 112, button(*colours), (56, 54, 56, 54))
    yield plate("ui/plate", 64, 64, 22)
    yield plate("ui/plate-round", 120, 84, 42)
    yield plate("ui/plate-picker", 164, 132, 66)
    yield panel()
    yield row()
    yield slab("ui/row-lit", 64, 64, 12, GREEN)
    yield tab()
    yield slab("ui/tab-off", 112, 76, 38, "#000", fill_opacity=0.32)
    yield slab("ui/field", 64, 64, 18, "#06100c", fill_opacity=0.6, **HAIRLINE)
    for name, fill, rim in (("label", INK, GOLD), ("label-red", "#8d1f2b", "#ff9a8f"), ("label-green", "#1f7a47", "#9fe0b8"), ("label-push", "#2b4f7c", "#a9cdf5"), ("label-gold", "#b07d1c", "#fff0bf")):
        yield slab(f"ui/{name}", 96, 58, 29, fill, fill_opacity=0.88, stroke=rim, stroke_opacity=0.5, stroke_width=2)
    yield slab("ui/white", 48, 48, 16, "#fff")
    yield Picture("ui/pixel", 4, 4, rect(0, 0, 4, 4, 0, "#fff"), scale=1)
    yield Picture("ui/circle", 128, 128, circle(64, 64, 63.5, "#fff"))
    yield Picture("ui/ring", 128, 128, circle(64, 64, 58, "none", stroke="#fff", stroke_width=10))
    yield Picture("ui/round-button", 96, 96, disc(96))
    yield Picture("ui/toggle-track", 112, 60, rect(0, 0, 112, 60, 30, "#fff") + rect(0, 0, 112, 60, 30, "url(#let)")
                  + '<defs><linearGradient id="let" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#000" stop-opacity="0.34"/><stop offset="0.35" stop-color="#000" stop-opacity="0"/></linearGradient></defs>')  # takes its colour in the game, where the knob slides
    yield Picture("ui/knob", 72, 72, circle(36, 39, 30, "#000", opacity=0.45, filter="url(#blur2)") + circle(36, 36, 30, CREAM)
                  + '<defs><linearGradient id="ivory" x1="0" y1="0" x2="0" y2="1"><stop offset="0.5" stop-color="#6b5526" stop-opacity="0"/><stop offset="1" stop-color="#6b5526" stop-opacity="0.3"/></linearGradient></defs>'
                  + circle(36, 36, 30, "url(#ivory)") + circle(36, 36, 29, "none", stroke="#fff", stroke_width=2))
    yield slab("ui/slider-track", 32, 12, 6, GREY)
    yield slab("ui/slider-fill", 32, 12, 6, GOLD)
    yield Picture("ui/check-empty", 56, 56, box())
    yield Picture("ui/check", 56, 56, box() + rect(2, 2, 52, 52, 14, GREEN) + line("M14 29L24 39L43 18", "#fff", 6))
    yield Picture("ui/badge", 44, 44, circle(22, 22, 20, RED, stroke=CREAM, stroke_width=3), (21, 21, 21, 21))
    yield Picture("ui/new", 84, 40, rect(2, 2, 80, 36, 18, RED, stroke=CREAM, stroke_width=3) + text(42, 28.5, "NEW", 23, "#fff", letter_spacing=1))
    yield Picture("ui/playing", 56, 56, circle(28, 28, 26, GREEN, stroke=CREAM, stroke_width=3) + path("M22 16L41 28L22 40Z", "#fff", stroke="#fff", stroke_width=3, stroke_linejoin="round"))
    yield Picture("ui/star", 64, 64, path(star(32, 34, 29, 13), "url(#gold)", stroke="#8d6518", stroke_width=2, stroke_linejoin="round"))
    yield Picture("ui/spinner", 96, 96, "".join(group(rect(-4.5, -44, 9, 22, 4.5, GOLD, opacity=round(0.12 + 0.88 * i / 11, 2)), x=48, y=48, turn=30 * i) for i in range(12)))
