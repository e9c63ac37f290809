#!/usr/bin/env python3
"""Draws every picture of the game and bakes it: tools/art.py OUT_DIR

Makes OUT_DIR/art/**.png and OUT_DIR/art/index.txt with one line a picture:
    name width height left top right bottom [over]
in canvas units; the four are the borders that a nine-slice keeps, 0 0 0 0 for a plain picture. The game lays `over`, a
picture that several have in common, over this one.
The drawings behind the PNGs are kept in OUT_DIR/drawings: a picture whose drawing is unchanged isn't baked again.
"""
import os
import subprocess
import sys
from concurrent.futures import ThreadPoolExecutor
from importlib import import_module
from pathlib import Path

# Each script of the folder that has pictures.
SCRIPTS = [import_module(f"art.{script.stem}") for script in sorted((Path(__file__).parent / "art").glob("*.py"))]
FAMILIES = [script for script in SCRIPTS if hasattr(script, "pictures")]


def bake(picture, out):
    """Bakes one picture if its drawing has changed; says whether it had to."""
    png, drawing = out / "art" / f"{picture.name}.png", out / "drawings" / f"{picture.name}.svg"
    svg = picture.svg()
    if png.exists() and drawing.exists() and drawing.read_text() == svg:
        return False
    png.parent.mkdir(parents=True, exist_ok=True)
    drawing.parent.mkdir(parents=True, exist_ok=True)
    fresh = png.with_suffix(".new")
    subprocess.run(["rsvg-convert", "--output", fresh], input=svg.encode(), check=True)
    fresh.replace(png)
    drawing.write_text(svg)  # last, so that a bake cut short is done again
    return True


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    out = Path(sys.argv[1])
    pictures = [picture for family in FAMILIES for picture in family.pictures()]
    with ThreadPoolExecutor(os.cpu_count()) as pool:
        baked = sum(pool.map(lambda picture: bake(picture, out), pictures))
    lines = [" ".join(map(str, (p.name, p.width, p.height, *p.borders, p.over))).rstrip() for p in sorted(pictures, key=lambda p: p.name)]
    (out / "art" / "index.txt").write_text("\n".join(lines) + "\n")
    print(f"{len(pictures)} pictures, {baked} baked")


if __name__ == "__main__":
    main()
