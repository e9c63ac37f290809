"""The icons: white, 64 units, drawn with one round pen. A table of outlines; some have a filled part."""
from art.paint import *

PEN = 5


def ring(x, y, radius):
    """A circle as an outline."""
    return f"M{x - radius} {y}a{radius} {radius} 0 1 0 {2 * radius} 0a{radius} {radius} 0 1 0 {-2 * radius} 0"


def dots(*places, radius=3.4):
    return "".join(ring(x, y, radius) for x, y in places)


def gear(teeth=8, outer=24, inner=17.5):
    """A cog wheel: each tooth is as wide as the gap beside it."""
    corners = []
    for i in range(teeth):
        for turn, radius in ((-0.30, inner), (-0.19, outer), (0.19, outer), (0.30, inner)):
            angle = 2 * math.pi * (i + turn) / teeth
            corners.append(f"{32 + radius * math.sin(angle):.2f} {32 - radius * math.cos(angle):.2f}")
    return "M" + "L".join(corners) + "Z"



# name: (outline, filled part)
ICONS = {
    "menu": ("M11 17H53M11 32H53M11 47H53", ""),
    "star": (star(32, 34, 25, 11.5), ""),
    "rules": ("M32 17C26 12 17 11 8 12V49C17 48 26 49 32 54C38 49 47 48 56 49V12C47 11 38 12 32 17ZM32 17V53", ""),
    "paytable": ("M10 17Q10 11 16 11H48Q54 11 54 17V47Q54 53 48 53H16Q10 53 10 47ZM10 25H54M10 39H54M36 25V53", ""),
    "settings": (gear() + ring(32, 32, 7.5), ""),
    "close": ("M16 16L48 48M48 16L16 48", ""),
    "play": ("M20 12L51 32L20 52Z", "M20 12L51 32L20 52Z"),
    "pause": ("M21 14V50M27 14V50M21 14H27M21 50H27M37 14V50M43 14V50M37 14H43M37 50H43", "M21 14H27V50H21ZM37 14H43V50H37Z"),
    "plus": ("M32 12V52M12 32H52", ""),
    "minus": ("M12 32H52", ""),
    "info": (ring(32, 32, 23) + "M32 30V44", dots((32, 20))),
    "help": (ring(32, 32, 23) + "M25 26C25 21 28 19 32 19S39 21 39 26C39 31 32 31 32 37", dots((32, 45))),
    "chips": (ring(32, 32, 23) + ring(32, 32, 11) + "M32 9V16M32 48V55M9 32H16M48 32H55M15.7 15.7L20.7 20.7M43.3 43.3L48.3 48.3M48.3 15.7L43.3 20.7M20.7 43.3L15.7 48.3", ""),
    "speed": ("M13 49A24 24 0 1 1 51 49M32 36L44 23M32 14V18M10 36H14M50 36H54", dots((32, 36), radius=5)),
    "slot": ("M7 18Q7 12 13 12H39Q45 12 45 18V52H7ZM14 22H38V38H14ZM22 22V38M30 22V38M45 40H55V22", dots((55, 17), radius=5)),
    "stats": ("M9 55H55M16 46V35M32 46V12M48 46V24", ""),
    "more-games": ("M9 9H27V27H9ZM37 9H55V27H37ZM9 37H27V55H9ZM46 37V55M37 46H55", ""),
    "message": ("M8 17Q8 11 14 11H50Q56 11 56 17V39Q56 45 50 45H30L18 55V45H14Q8 45 8 39Z", dots((21, 28), (32, 28), (43, 28))),
    "mail": ("M7 19Q7 13 13 13H51Q57 13 57 19V45Q57 51 51 51H13Q7 51 7 45ZM9 17L32 35L55 17", ""),
    "user": (ring(32, 21, 12) + "M9 55C9 43 19 39 32 39S55 43 55 55Z", ""),
    "cards": ("M8 20L28 13L41 48L21 55ZM33 12L38 9H56V47H46", "M22 26C30 25 33 31 27 40C17 36 15 31 22 26Z"),
    "horse": ("M19 56C17 44 20 36 29 30L24 33C19 37 14 36 11 31L25 16L26 7L34 13C48 16 54 32 53 56Z", dots((29, 22), radius=3)),
    "trophy": ("M19 9H45V26C45 36 40 41 32 41S19 36 19 26ZM19 15H9C9 26 13 30 20 30M45 15H55C55 26 51 30 44 30M32 41V54M20 55H44", ""),
    "up": ("M32 53V12M14 29L32 11L50 29", ""),
    "down": ("M32 11V52M14 35L32 53L50 35", ""),
    "right": ("M22 11L43 32L22 53", ""),
    "eye": ("M7 32C14 20 22 15 32 15S50 20 57 32C50 44 42 49 32 49S14 44 7 32Z" + ring(32, 32, 8), ""),
    "shuffle": ("M8 19H17C32 19 32 45 47 45H55M8 45H17C21 45 24 43 26 40M38 24C40 21 43 19 47 19H55M48 11L56 19L48 27M48 37L56 45L48 53", ""),
    "lightning": ("M36 7L13 36H30L27 57L51 27H34Z", ""),
    "home": ("M9 30L32 10L55 30M15 26V54H49V26M26 54V38H38V54", ""),
    "bulb": ("M24 45C24 38 14 35 14 24A18 18 0 0 1 50 24C50 35 40 38 40 45ZM26 53H38", ""),
    "crown": ("M10 49L6 19L21 30L32 11L43 30L58 19L54 49Z", ""),
    "clock": (ring(32, 32, 23) + "M32 18V32L42 38", ""),
    "palm": ("M33 24C31 36 30 46 31 56M33 24C25 14 14 16 9 25M33 24C22 22 15 30 16 39M33 24C41 14 52 16 56 25M33 24C44 23 50 30 49 39M33 24C32 14 36 9 43 8M20 56H44", ""),
    "coin": (ring(32, 32, 24) + "M24 24H40V40H24Z", ""),
    "swords": ("M54 10L8 56M10 10L56 56M8 39L25 56M56 39L39 56", ""),
    "sun": (ring(32, 32, 11) + "M32 6V12M32 52V58M6 32H12M52 32H58M13.6 13.6L17.9 17.9M46.1 46.1L50.4 50.4M50.4 13.6L46.1 17.9M17.9 46.1L13.6 50.4", ""),
    "wheel": (ring(32, 32, 16) + ring(32, 32, 4) + "M32 7V28M32 36V57M7 32H28M36 32H57M14.3 14.3L29 29M35 35L49.7 49.7M49.7 14.3L35 29M29 35L14.3 49.7", ""),
    "heart": ("M32 55C14 40 8 31 8 22C8 8 26 6 32 19C38 6 56 8 56 22C56 31 50 40 32 55Z", "M32 55C14 40 8 31 8 22C8 8 26 6 32 19C38 6 56 8 56 22C56 31 50 40 32 55Z"),
    "paw": ("M32 32C23 32 15 42 17 49C19 56 27 52 32 52S45 56 47 49C49 42 41 32 32 32Z", "M32 32C23 32 15 42 17 49C19 56 27 52 32 52S45 56 47 49C49 42 41 32 32 32Z"
            + dots((12, 30), (24, 17), (40, 17), (52, 30), radius=6)),
    "up-down": ("M20 54V12M8 24L20 11L32 24M44 10V52M32 40L44 53L56 40", ""),
    "equal": ("M14 24H50M14 40H50", ""),
}


def pictures():
    for name, (outline, filled) in ICONS.items():
        yield Picture(f"icons/{name}", 64, 64, line(outline, "#fff", PEN) + path(filled, "#fff"))
