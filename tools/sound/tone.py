"""What every sound is made of: tones, noise, envelopes and the finish that they all get. Sounds are arrays at 44.1 kHz,
one column a side when they are stereo."""
import numpy as np

RATE = 44100


def clock(seconds):
    """The time of each sample."""
    return np.arange(int(seconds * RATE)) / RATE


def pitch(note):
    """The frequency of a key: 69 is the A at 440 Hz."""
    return 440 * 2 ** ((note - 69) / 12)


def partials(frequency, seconds, parts):
    """A struck sound from (multiple of the frequency, strength, seconds until it has faded to a third)."""
    t = clock(seconds)
    sound = np.zeros_like(t)
    for multiple, strength, fade in parts:
        if frequency * multiple < 12000:
            sound += strength * np.sin(2 * np.pi * frequency * multiple * t) * np.exp(-t / fade)
    return release(attack(sound, 0.002), 0.08)


def release(sound, seconds):
    """Dies away over its last moment, wherever it was cut."""
    count = min(len(sound), int(seconds * RATE))
    sound[len(sound) - count :] *= np.cos(np.linspace(0, np.pi / 2, count)) ** 2
    return sound


def attack(sound, seconds):
    """Rises softly over its first moment."""
    count = min(len(sound), int(seconds * RATE))
    sound[:count] *= np.sin(np.linspace(0, np.pi / 2, count)) ** 2
    return sound


def noise(seconds, low, high, random):
    """Noise between two frequencies, with soft edges."""
    count = int(seconds * RATE)
    spectrum = np.fft.rfft(random.standard_normal(count))
    frequency = np.fft.rfftfreq(count, 1 / RATE) + 1e-9
    spectrum *= 1 / (1 + (low / frequency) ** 4) / (1 + (frequency / high) ** 4)
    sound = np.fft.irfft(spectrum, count)
    return sound / np.abs(sound).max()


def swell(seconds, peak, sharpness=2):
    """An envelope from 0 over 1 to 0 again; `peak` is where it is highest, as a share of the time."""
    t = np.linspace(0, 1, int(seconds * RATE))
    return np.where(t < peak, t / peak, (1 - t) / (1 - peak)) ** sharpness


def place(parts, seconds=None):
    """One sound from (start in seconds, strength, sound)."""
    end = max(int(start * RATE) + len(sound) for start, _, sound in parts)
    whole = np.zeros(int(seconds * RATE) if seconds else end)
    for start, strength, sound in parts:
        begin = int(start * RATE)
        piece = sound[: len(whole) - begin]
        whole[begin : begin + len(piece)] += strength * piece
    return whole


def resample(sound, speed):
    """The same, so much quicker and higher."""
    return np.interp(np.arange(0, len(sound), speed), np.arange(len(sound)), sound) if speed != 1 else sound


def loudness(sound, seconds=0.1):
    """The strength of its loudest stretch of so many seconds, in decibels of full."""
    power = sound**2 if sound.ndim == 1 else (sound**2).mean(axis=1)
    stretch = int(seconds * RATE)
    sums = np.concatenate([[0], np.cumsum(power), np.full(stretch, power.sum())])
    return 10 * np.log10((sums[stretch:] - sums[:-stretch]).max() / stretch + 1e-12)


def finish(sound, decibels, seconds=0.1, peak=0.8):
    """Brings a sound to its loudness, keeps it off the limit, and lets it begin and end in silence."""
    sound = sound * 10 ** ((decibels - loudness(sound, seconds)) / 20)
    sound *= min(1, peak / np.abs(sound).max())
    fade = np.linspace(0, 1, int(0.005 * RATE))
    fade = fade if sound.ndim == 1 else fade[:, None]
    sound[: len(fade)] *= fade
    sound[-len(fade) :] *= fade[::-1]
    return np.concatenate([sound, np.zeros((441, *sound.shape[1:]))])  # an encoder blurs the end
