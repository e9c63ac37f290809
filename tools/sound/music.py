"""Ten quiet pieces of lounge jazz, each composed by rules from a list of chords and a seed.

A piece is a chord a bar (or two, with a comma), written in C and moved to its key. The left hand takes the voicing
nearest to the last one, the bass leads from root to root, and the tune repeats the rhythm of its first phrase.
It begins and ends in silence on its home chord, so it can be played once or again and again.
"""
from dataclasses import dataclass

import numpy as np

from .tone import RATE, attack, clock, noise, partials, pitch, swell

ROOTS = {"C": 0, "Db": 1, "D": 2, "Eb": 3, "E": 4, "F": 5, "Gb": 6, "G": 7, "Ab": 8, "A": 9, "Bb": 10, "B": 11}
COLOURS = {  # what is played above the bass
    "maj7": (4, 7, 11, 14), "6": (4, 7, 9, 14), "m7": (3, 7, 10, 14), "m6": (3, 7, 9, 14),
    "7": (4, 9, 10, 14), "7b9": (4, 7, 10, 13), "m7b5": (3, 6, 10, 12),
}
MAJOR = (0, 2, 4, 5, 7, 9, 11)


@dataclass
class Piece:
    feel: str  # swing, bossa, ballad or waltz
    key: int  # semitones above C
    speed: int  # beats a minute
    lead: str
    chords: str


PIECES = (
    Piece("swing", 5, 96, "vibes",
          "Cmaj7 Am7 Dm7 G7 Em7 A7b9 Dm7 G7 Gm7 C7 Fmaj7 Bb7 Em7,A7b9 Dm7,G7 C6 C6"),
    Piece("bossa", 0, 126, "guitar",
          "Cmaj7 Cmaj7 Dm7 G7 Em7 A7 Dm7 G7 Fmaj7 Fm6 Em7 A7b9 Dm7 G7 Cmaj7 A7 Dm7 Db7 Dm7 G7 C6 C6"),
    Piece("ballad", 7, 66, "vibes", "Cmaj7 Am7,D7 Dm7 G7 Em7 A7b9 Fmaj7,Fm6 Cmaj7 Dm7 G7b9 C6 C6"),
    Piece("swing", 0, 112, "piano",
          "C6 A7 Dm7 G7 C6 A7 Dm7 G7 C7 C7 Fmaj7 Fm6 Em7 A7 Dm7 G7 C6 A7 Dm7,G7 C6 C6"),
    Piece("ballad", 5, 72, "piano", "Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 Em7,A7 Dm7 G7 Am7 D7 Dm7,G7 C6 C6"),
    Piece("waltz", 7, 108, "vibes",
          "Cmaj7 Am7 Dm7 G7 Em7 Am7 Dm7 G7 Fmaj7 Fm6 Em7 A7b9 Dm7 G7 Em7 A7b9 Dm7 G7 Cmaj7 Am7 Dm7 G7 C6 C6"),
    Piece("swing", 0, 88, "guitar",
          "Am7 Dm7 Am7 Am7 Dm7 Dm7 Am7 Am7 Bm7b5 E7b9 Am7 Dm7 Bm7b5,E7b9 Am6 Am6"),
    Piece("bossa", 5, 116, "vibes",
          "Am7 Am7 Bm7b5 E7b9 Am7 Am7 Gm7 C7 Fmaj7 Fmaj7 Bm7b5 E7b9 Am7 Dm7 Bm7b5 E7b9 Am7 D7 Bm7b5 E7b9 Am6 Am6"),
    Piece("waltz", 0, 92, "guitar",
          "Cmaj7 Fmaj7 Em7 A7 Dm7 G7 Cmaj7 C7 Fmaj7 Fm6 Em7 A7b9 Dm7 G7 Em7 A7b9 Dm7 G7 C6 C6"),
    Piece("ballad", 5, 60, "guitar", "Cmaj7 Em7,A7b9 Dm7 Fm6 Em7 Am7 Dm7 G7b9 Cmaj7,Am7 Dm7,G7 C6"),
)

# Within a bar, in beats: when the chord sounds and for how long; when the drums play, and which.
COMPING = {
    "swing": (((0, 1.4), (2.5, 1)), ((1, 0.6), (2.5, 1.4)), ((0.0, 1.4),), ((1.5, 1.2), (3, 0.6))),
    "bossa": (((0, 1), (1.5, 0.9), (3, 0.9)), ((0.5, 0.9), (2, 0.9), (3.5, 0.5)), ((0, 1), (1.5, 1.8))),
    "ballad": (((0, 3.8),), ((0, 1.8), (2, 1.8))),
    "waltz": (((1, 0.8), (2, 0.8)), ((1, 1.8),), ((0, 0.8), (1.5, 1.2))),
}
DRUMS = {
    "swing": ((0, "sweep"), (1, "tap"), (2, "sweep"), (3, "tap"), (1.5, "ride"), (3.5, "ride"), (0, "ride"), (2, "ride")),
    "bossa": tuple((i / 2, "shaker") for i in range(8)) + ((0, "rim"), (1.5, "rim"), (3, "rim"), (0, "kick"), (2, "kick")),
    "ballad": ((0, "sweep"), (1, "tap"), (2, "sweep"), (3, "tap")),
    "waltz": ((0, "sweep"), (1, "tap"), (2, "tap"), (0, "ride"), (1.5, "ride")),
}
# Rhythms of two bars, as (start, length) in beats.
PHRASES = (
    ((1, 0.5), (1.5, 1), (2.5, 0.5), (3, 1.5), (5, 0.5), (5.5, 1.8)),
    ((0.5, 0.5), (1, 0.5), (1.5, 2), (4.5, 0.5), (5, 2)),
    ((2, 0.5), (2.5, 0.5), (3, 0.5), (3.5, 2.5)),
    ((0, 1.5), (1.5, 1.5), (4, 0.5), (4.5, 1.5), (6, 1.5)),
)


# ---- instruments

def piano(note, seconds):
    """An electric piano: a soft fork with a short chime."""
    f, t = pitch(note), clock(seconds + 0.25)
    fork = np.sin(2 * np.pi * f * t + 0.9 * np.exp(-t / 0.35) * np.sin(2 * np.pi * f * t))
    chime = 0.08 * np.exp(-t / 0.06) * np.sin(2 * np.pi * f * 6 * t)
    return damped((fork + chime) * np.exp(-t / 1.3) * (1 + 0.12 * np.sin(2 * np.pi * 4.6 * t)), seconds)


def vibes(note, seconds):
    sound = partials(pitch(note), seconds + 0.9, ((1, 1, 0.9), (4, 0.14, 0.12), (10, 0.03, 0.03)))
    return damped(sound * (1 + 0.15 * np.sin(2 * np.pi * 5.2 * clock(seconds + 0.9)[: len(sound)])), seconds + 0.5)


def guitar(note, seconds):
    """A nylon string, plucked a third along its length."""
    strings = [(n, np.sin(np.pi * n * 0.3) / n**1.5, 0.9 / n**0.8) for n in range(1, 9)]
    return damped(partials(pitch(note), seconds + 0.3, strings), seconds)


def bass(note, seconds):
    return damped(partials(pitch(note), seconds + 0.15, ((1, 1, 0.7), (2, 0.35, 0.35), (3, 0.12, 0.15))), seconds)


def damped(sound, seconds):
    """Let go after `seconds`."""
    held = int(seconds * RATE)
    sound[held:] *= np.exp(-np.arange(len(sound) - held) / (0.06 * RATE))
    sound[-200:] *= np.linspace(1, 0, 200)
    return attack(sound, 0.004)


INSTRUMENTS = {"piano": piano, "vibes": vibes, "guitar": guitar}


def drum(kind, random):
    if kind == "sweep":
        return 0.35 * noise(0.5, 900, 4200, random) * swell(0.5, 0.4)
    if kind == "tap":
        return 0.50 * noise(0.16, 700, 3800, random) * np.exp(-clock(0.16) / 0.035)
    if kind == "ride":
        return 0.16 * noise(0.3, 3500, 7500, random) * np.exp(-clock(0.3) / 0.08)
    if kind == "shaker":
        return 0.10 * noise(0.09, 2800, 7000, random) * swell(0.09, 0.35)
    if kind == "rim":
        return 0.12 * partials(780, 0.1, ((1, 1, 0.02), (2.3, 0.4, 0.01)))
    return 0.22 * partials(58, 0.3, ((1, 1, 0.09), (1.6, 0.3, 0.03)))


# ---- composing

CHORUSES = 3

def read_chords(piece):
    """Each chord as (root, notes above it), bar by bar."""
    bars = []
    names = piece.chords.split()
    form = len(names) - (2 if names[-2] == names[-1] else 1)
    for bar in names[:form] * CHORUSES + names[form:]:
        chords = []
        for name in bar.split(","):
            letters = 2 if name[1:2] == "b" else 1
            chords.append(((ROOTS[name[:letters]] + piece.key) % 12, COLOURS[name[letters:]]))
        bars.append(chords)
    return bars, form


def nearest(pitches, last):
    """The notes with these names whose hand moves least from `last`."""
    names = sorted({p % 12 for p in pitches})
    best = None
    for turn in range(len(names)):
        order = names[turn:] + [n + 12 for n in names[:turn]]
        for octave in (48, 60):
            notes = [n + octave for n in order]
            if notes[0] < 52 or notes[-1] > 69 or notes[-1] - notes[-2] == 1:
                continue
            distance = sum(abs(a - b) for a, b in zip(notes, last))
            if best is None or distance < best[0]:
                best = (distance, notes)
    return best[1] if best else last


def scale_of(piece, root, colour):
    """The chord's own notes and those of the key that don't rub against them."""
    chord = {(root + step) % 12 for step in colour} | {root}
    key = {(piece.key + step) % 12 for step in MAJOR}
    return chord | {n for n in key if not ({(n + 1) % 12, (n - 1) % 12} & chord)}


def compose(piece, random):
    """Notes as (beat, length, instrument, key, strength, place from left to right)."""
    beats = 3 if piece.feel == "waltz" else 4
    (bars, form), notes = read_chords(piece), []
    last, tune = [55, 59, 62, 66], 76
    for number, bar in enumerate(bars):
        if number % form == 0:  # each time round has its own tune, the middle one on the piano
            phrase, climb = PHRASES[random.integers(len(PHRASES))], random.integers(-2, 3, 8)
            other, other_climb = PHRASES[random.integers(len(PHRASES))], random.integers(-2, 3, 8)
        first, is_end = number * beats, number == len(bars) - 1
        share = beats / len(bar)
        following = bars[number + 1][0][0] if not is_end else bar[0][0]
        patterns = COMPING[piece.feel]
        pattern = patterns[random.integers(len(patterns))]
        for place, (root, colour) in enumerate(bar):
            last = nearest([root + step for step in colour], last)
            begin = first + place * share
            hits = [(0, beats)] if is_end else [(at - place * share, length) for at, length in pattern
                                                if place * share <= at < (place + 1) * share] or [(0, 0.8 * share)]
            for at, length in hits:
                for i, note in enumerate(last):
                    notes.append((begin + at + 0.015 * i, length, "piano", note, 0.10, 0.38))
            low = 37 + (root - 1) % 12
            target = bar[place + 1][0] if place + 1 < len(bar) else following
            notes += [(begin + at, length, "bass", note, 0.24, 0.5)
                      for at, length, note in bass_line(piece.feel, share, low, colour, target, is_end, random)]

        # The tune rests in every fourth pair of bars and plays its second thought in the third.
        pair, half = divmod(number, 2)
        if half == 0 and pair % 4 != 3 and number < len(bars) - 2:
            rhythm, steps = (other, other_climb) if pair % 4 == 2 else (phrase, climb)
            for i, (at, length) in enumerate(rhythm):
                if at >= 2 * beats:
                    continue
                chords = bars[number + int(at // beats)]
                root, colour = chords[min(len(chords) - 1, int(at % beats / beats * len(chords)))]
                chord = {(root + step) % 12 for step in colour}
                names = chord if length >= 1 else scale_of(piece, root, colour)
                names = {n for n in names if (n - 1) % 12 not in heard(bars, first + at, length, beats)} or chord
                wished = tune + 2 * int(steps[i % len(steps)]) + round((76 - tune) / 4)
                tune = min((n for n in range(67, 87) if n % 12 in names), key=lambda n: abs(n - wished))
                lead = "piano" if number // form == 1 else piece.lead
                notes.append((first + at, length, lead, tune, 0.24 + 0.04 * (at % 1 == 0), 0.62))
    return notes, len(bars) * beats


def heard(bars, start, length, beats):
    """The names of all notes above the bass from `start` on: a tune a half step over one of them hurts."""
    names = set()
    for step in np.arange(start, start + length, 0.25):
        bar = bars[min(len(bars) - 1, int(step // beats))]
        root, colour = bar[int(step % beats / beats * len(bar))]
        names |= {(root + n) % 12 for n in colour}
    return names


def bass_line(feel, beats, low, colour, target, is_end, random):
    """(start, length, key) for one chord."""
    if is_end:
        return [(0, beats, low)]
    fifth = low + (6 if 6 in colour else 7)
    goal = min((target + 12 * octave for octave in (2, 3, 4)), key=lambda n: abs(n - low))
    step_in = goal + (1 if random.random() < 0.5 else -1)
    if feel == "swing" and beats == 4:
        return [(0, 0.9, low), (1, 0.9, low + colour[0] % 12), (2, 0.9, fifth), (3, 0.9, step_in)]
    if feel == "swing":
        return [(0, 0.9, low), (1, 0.9, step_in)]
    if feel == "bossa" and beats == 4:
        return [(0, 1.4, low), (1.5, 0.4, fifth), (2, 1.4, fifth), (3.5, 0.4, low)]
    if feel == "ballad" and beats == 4:
        return [(0, 2.4, low), (3, 0.9, fifth)]
    return [(0, 0.95 * beats, low)]


# ---- playing

def swung(beat, feel):
    """The second half of a beat comes late in swing."""
    whole, part = divmod(beat, 1)
    late = 0.64 if feel in ("swing", "waltz") else 0.5
    return whole + (part * late / 0.5 if part < 0.5 else late + (part - 0.5) * (1 - late) / 0.5)


def room(sound, random):
    """A small room around the players."""
    seconds = 1.1
    wet = np.zeros_like(sound)
    size = len(sound) + int(seconds * RATE)
    for side in (0, 1):
        answer = noise(seconds, 200, 3000, random) * np.exp(-clock(seconds) / 0.25)
        answer /= np.sqrt((answer**2).sum())
        both = np.fft.rfft(sound[:, side], size) * np.fft.rfft(answer, size)
        wet[:, side] = np.fft.irfft(both, size)[: len(sound)]
    return sound + 0.16 * wet


def play(number):
    """The piece with this number, as stereo sound."""
    piece, random = PIECES[number], np.random.default_rng(100 + number)
    notes, beats = compose(piece, random)
    beat = 60 / piece.speed
    sound = np.zeros((int((beats * beat + 3) * RATE), 2))

    def put(start, strength, side, tone):
        begin = int((0.05 + swung(start, piece.feel) * beat) * RATE)
        part = strength * tone[: len(sound) - begin]
        sound[begin : begin + len(part), 0] += part * np.cos(side * np.pi / 2)
        sound[begin : begin + len(part), 1] += part * np.sin(side * np.pi / 2)

    for start, length, name, note, strength, side in notes:
        instrument = bass if name == "bass" else INSTRUMENTS[name]
        put(start, strength * random.uniform(0.88, 1.08), side, instrument(note, length * beat))
    bar = 3 if piece.feel == "waltz" else 4
    kit = {kind: [drum(kind, random) for _ in range(3)] for _, kind in DRUMS[piece.feel]}
    for first in range(0, beats - 2 * bar + 1, bar):
        for at, kind in DRUMS[piece.feel]:
            put(first + at, random.uniform(0.75, 1.05), 0.55, kit[kind][random.integers(3)])
    sound = room(sound, random)
    fade = int(2.5 * RATE)
    sound[-fade:] *= np.linspace(1, 0, fade)[:, None] ** 1.5
    # The pause between two tracks begins where nothing can be heard any more.
    heard = np.nonzero(np.abs(sound).max(axis=1) > 0.004 * np.abs(sound).max())[0][-1]
    return sound[: heard + int(0.1 * RATE)]
