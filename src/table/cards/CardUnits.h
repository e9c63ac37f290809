// Distances on the table that go by the size of a card, such as the step of a pile, are counted in card units.
#pragma once

inline constexpr float kCardUnit = 10.5f;  // in canvas units
