"""The short sounds of the tables: cards, chips, dice, reels, buttons and results."""
import numpy as np

from .tone import RATE, noise, partials, pitch, place, swell

WOOD = ((1, 1, 0.03), (2.76, 0.3, 0.012), (5.4, 0.1, 0.006))
CLAY = ((1, 1, 0.018), (1.83, 0.6, 0.014), (2.71, 0.3, 0.01))
COIN = ((1, 1, 0.12), (1.51, 0.5, 0.09), (2.63, 0.25, 0.05))
BAR = ((1, 1, 0.45), (4, 0.22, 0.09), (9.2, 0.05, 0.03))
BELL = ((1, 1, 0.7), (2, 0.35, 0.4), (3.01, 0.15, 0.2), (4.2, 0.08, 0.1))


def struck(kind, note, seconds):
    return partials(pitch(note), seconds, kind)


def melody(kind, notes, seconds=1.0):
    """Notes from (start, key, strength)."""
    return place([(start, strength, struck(kind, note, seconds)) for start, note, strength in notes])


def slide(seconds, low, high, peak, random):
    return noise(seconds, low, high, random) * swell(seconds, peak)


def button(random):
    return place([(0, 1, struck(WOOD, 89, 0.12)), (0, 0.3, slide(0.02, 1500, 6000, 0.2, random))])


def key(random):
    return place([(0, 1, slide(0.03, 900, 3200, 0.15, random)), (0.004, 0.5, struck(WOOD, 76, 0.05))])


def tick(random):
    return place([(0, 1, struck(WOOD, 72, 0.05)), (0, 0.2, slide(0.015, 900, 2600, 0.2, random))])


def deal(random):
    return place([(0, 1, slide(0.12, 2000, 8000, 0.7, random)), (0.09, 0.9, slide(0.05, 700, 4500, 0.1, random))])


def card_slide(random):
    return slide(0.26, 1500, 6500, 0.45, random)


def flip(random):
    return place([(0, 0.7, slide(0.06, 2400, 9000, 0.7, random)), (0.05, 1, slide(0.05, 1100, 6500, 0.08, random))])


def chips(random):
    clinks = ((0, 1, 96), (0.055, 0.7, 98.3), (0.095, 0.4, 95.2))
    return place([(start, strength, struck(CLAY, note, 0.12)) for start, strength, note in clinks])


def coin(random):
    return melody(COIN, [(0, 93, 1)], 0.14)


def gold(random):
    notes = (88, 91, 86, 93, 90, 95)
    return melody(COIN, [(0.055 * i + random.uniform(0, 0.012), note, 1 - 0.1 * i) for i, note in enumerate(notes)], 0.4)


def till(random):
    drawer = place([(0, 0.5, slide(0.12, 400, 2400, 0.3, random)), (0.1, 0.8, struck(WOOD, 60, 0.1))])
    return place([(0, 0.7, drawer), (0.16, 1, melody(BELL, [(0, 84, 0.7), (0, 91, 0.5), (0.09, 88, 0.5)], 1.0))])


def cheer(random):
    return melody(BAR, [(0.11 * i, note, 0.8) for i, note in enumerate((72, 76, 79, 84, 79, 84, 88))], 0.9)


def fanfare(random):
    chords = ((0, (67, 72, 76)), (0.16, (67, 72, 76)), (0.32, (72, 76, 79)), (0.6, (72, 79, 84)))
    return melody(BELL, [(start, note, 0.5) for start, notes in chords for note in notes], 1.2)


def start(random):
    riffle = place([(i * 0.016, 0.35, slide(0.03, 800, 3600, 0.2, random)) for i in range(18)])
    return place([(0, 0.6, riffle), (0.34, 1, melody(BAR, [(0, 67, 0.7), (0.1, 72, 0.8), (0.2, 76, 0.9)], 1.0))])


def turn(random):
    return melody(BAR, [(0, 79, 0.8), (0.14, 84, 1)], 0.9)


def win(random):
    rise = [(0.085 * i, note, 0.75) for i, note in enumerate((72, 76, 79, 84))]
    return melody(BAR, rise + [(0.36, 88, 0.6), (0.36, 91, 0.5), (0.36, 84, 0.5)], 1.2)


def lose(random):
    return melody(BAR, [(0, 76, 0.8), (0.16, 72, 0.9)], 0.7)


def draw(random):
    return melody(BAR, [(0, 72, 0.9), (0.18, 72, 0.7)], 0.7)


def ding(random):
    return struck(BELL, 86, 1.4)


def shake(random):
    """Three dice in a wooden cup."""
    times = np.sort(random.uniform(0, 1.05, 40))
    hits = [(at, random.uniform(0.3, 1), struck(WOOD, random.uniform(80, 92), 0.08)) for at in times]
    sound = place(hits)
    return sound * (0.6 + 0.4 * np.sin(2 * np.pi * 4.5 / RATE * np.arange(len(sound))))


def bling(random):
    notes = (84, 88, 91, 96, 91, 96, 100)
    return melody(BELL, [(0.07 * i, note, 0.6) for i, note in enumerate(notes)], 0.9)


def reel(random):
    """One reel: it ticks as its symbols pass, the slower the nearer it comes to its end, and stops with a knock."""
    seconds, symbols = 3.5, 98
    way = np.arange(1, symbols) / symbols
    passed = seconds / 2 * np.where(way < 0.5, np.sqrt(1 - (1 - 2 * way) ** 2), 2 - np.sqrt(1 - (2 * way - 1) ** 2))
    hits, last = [], 0.0
    for at in passed:
        if at - last > 0.045:
            hits.append((at, 0.5, struck(WOOD, random.uniform(69, 75), 0.06)))
            last = at
    hum = noise(seconds, 120, 420, random) * swell(seconds, 0.5, 0.7)
    return place([*hits, (seconds, 1.4, struck(WOOD, 58, 0.12)), (0, 0.12, hum)])


# The file of each sound, how it's made, and how loud it is in decibels: those heard all the time are the quietest.
EFFECTS = {
    "button_tap": (button, -18),
    "typing/typing1": (key, -34),
    "typing/typing2": (tick, -32),
    "Genera_DealCard": (deal, -29),
    "cardSlide": (card_slide, -29),
    "CARD_FLIP": (flip, -28),
    "CHIP_MOVE": (chips, -29),
    "coin": (coin, -29),
    "receive_gold": (gold, -13),
    "ka-ching": (till, -18),
    "KID_WIN": (cheer, -18),
    "NO_NAME_WIN": (fanfare, -18),
    "startGame": (start, -22),
    "General_MyTurn": (turn, -23),
    "win": (win, -18),
    "lose": (lose, -25),
    "DRAW": (draw, -24),
    "Ding": (ding, -20),
    "Sicbo/shaking": (shake, -22),
    "SlotMachine/SlotMachine_Bling": (bling, -22),
    "SlotMachine/SlotMachine_Spin": (reel, -24),
}

# What is heard again and again has several takes, each at a slightly other pitch.
WITH_TAKES = ("CHIP_MOVE", "coin", "receive_gold", "Genera_DealCard")
TAKES = (1, 1.04, 0.965)
