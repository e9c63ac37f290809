// The letters of the game: how wide they are, and what they look like in any size.
#pragma once

#include <cstdint>
#include <vector>

// Symbols stands in for letters that the other two lack.
enum class Face : uint8_t { Bold, Black, Symbols };

class Fonts {
 public:
  // The face that really draws the letter.
  static Face For(Face wanted, char32_t letter);
  // In shares of the font size.
  static float Advance(Face face, char32_t letter);
  static float Kerning(Face face, char32_t left, char32_t right);
  static float CapHeight();
  static constexpr float kLineHeight = 1.2f;

  // How much of each pixel the letter covers. `left` and `top` lead from the pen to the first pixel, y downwards.
  struct Shape {
    int width = 0, height = 0, left = 0, top = 0;
    std::vector<uint8_t> cover;
  };
  // `pixels` is the font size; `shift` (0 to 1) moves the letter to the right by a part of a pixel. Capitals stand
  // on whole pixels and end on whole pixels, so that they look sharp in every size.
  static Shape Draw(Face face, char32_t letter, float pixels, float shift);
};
