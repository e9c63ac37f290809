#!/usr/bin/env python3
"""Makes every sound of the game: tools/sounds.py OUT_DIR

Writes OUT_DIR/Sounds/**.ogg: the effects, and the music as music/track0 to track9. Does nothing when they are there and
these scripts haven't changed.
"""
import hashlib
import subprocess
import sys
import zlib
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import numpy as np

from sound import music
from sound.effects import EFFECTS, TAKES, WITH_TAKES
from sound.tone import RATE, finish, resample

MUSIC_LOUDNESS = -29  # over ten seconds


def write(sound, file, quality):
    """Encodes a sound. The file appears whole or not at all."""
    file.parent.mkdir(parents=True, exist_ok=True)
    fresh = file.with_suffix(".new")
    samples = (np.clip(sound, -1, 1) * 32767).astype("<i2").tobytes()
    channels = 1 if sound.ndim == 1 else 2
    encode = ["oggenc", "--quiet", "--raw", "--raw-bits=16", f"--raw-rate={RATE}", f"--raw-chan={channels}",
              f"--quality={quality}", "--serial=1", f"--output={fresh}", "-"]
    subprocess.run(encode, input=samples, check=True)
    fresh.replace(file)


def make(name, folder):
    if isinstance(name, int):
        write(finish(music.play(name), MUSIC_LOUDNESS, 10), folder / f"music/track{name}.ogg", -1)
        return
    effect, loudness = EFFECTS[name]
    for take, key in enumerate(TAKES if name in WITH_TAKES else TAKES[:1]):
        file = name + (str(take + 1) if take else "")
        random = np.random.default_rng(zlib.crc32(file.encode()))
        write(finish(resample(effect(random), key), loudness), folder / f"{file}.ogg", 2)


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    folder = Path(sys.argv[1]) / "Sounds"
    here = Path(__file__).parent
    scripts = [Path(__file__), *sorted((here / "sound").glob("*.py"))]
    state = hashlib.sha256(b"".join(script.read_bytes() for script in scripts)).hexdigest()
    stamp = folder / "made-from"
    if stamp.exists() and stamp.read_text() == state:
        return
    names = [*range(len(music.PIECES)), *EFFECTS]  # the longest first
    with ProcessPoolExecutor() as pool:
        list(pool.map(make, names, [folder] * len(names)))
    stamp.write_text(state)  # last, so that a run cut short is done again
    print(f"{len(names)} sounds made")


if __name__ == "__main__":
    main()
