"""What the flush tables need: lines for the bets of a colour, and the card that is a button."""
from art.paint import *


def line_of(colour):
    return rect(1, 1, 398, 82, 41, colour) + rect(1, 1, 398, 82, 41, "url(#shine)", opacity=0.25)


def card_button():
    """White, with a golden rim and a thick lower edge."""
    return (rect(4, 12, 152, 146, 24, "#000", opacity=0.45, filter="url(#blur3)")
            + rect(2, 4, 156, 150, 22, mixed(GOLD, "#000000", 0.3)) + rect(2, 2, 156, 146, 22, GOLD) + rect(8, 8, 144, 134, 17, PAPER))


def pictures():
    yield Picture("table/line-red", 400, 84, line_of("#a81626"))
    yield Picture("table/line-black", 400, 84, line_of("#0a0f14"))
    yield Picture("ui/button-card", 160, 160, card_button(), (34, 34, 34, 34))
