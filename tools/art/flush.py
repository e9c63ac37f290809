"""What the flush tables need: lines for the bets of a colour, and the card that is a button."""
from art.paint import *


def line_of(colour):
    """Lacquer with a golden edge, as the jackpot has."""
    return (f'<defs><linearGradient id="lacquer" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="{mixed(colour, "#ffffff", 0.08)}"/>'
            f'<stop offset="1" stop-color="{mixed(colour, "#000000", 0.45)}"/></linearGradient></defs>'
            + rect(2, 2, 396, 80, 40, "url(#lacquer)", stroke=GOLD, stroke_opacity=0.6, stroke_width=2))


def card_button():
    """White, with a golden rim and a thick lower edge."""
    return (rect(4, 12, 152, 146, 24, "#000", opacity=0.45, filter="url(#blur3)")
            + rect(2, 4, 156, 150, 22, mixed(GOLD, "#000000", 0.3)) + rect(2, 2, 156, 146, 22, GOLD) + rect(8, 8, 144, 134, 17, PAPER))


def pictures():
    yield Picture("table/line-red", 400, 84, line_of("#a81626"))
    yield Picture("table/line-black", 400, 84, line_of("#0a0f14"))
    yield Picture("ui/button-card", 160, 160, card_button(), (34, 34, 34, 34))
