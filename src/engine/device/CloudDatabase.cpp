#include "engine/device/CloudDatabase.h"

#include <charconv>
#include <cmath>

std::string CloudValue::Text() const {
  if (const std::string* text = As<std::string>()) return *text;
  if (const bool* yes = As<bool>()) return *yes ? "true" : "false";
  if (const int64_t* whole = As<int64_t>()) return std::to_string(*whole);
  if (const double* real = As<double>()) {
    char number[32];
    // Left to itself, to_chars writes 100000 as 1e+05, which no reader of whole numbers takes.
    const double size = std::abs(*real);
    const bool isPlain = size == 0 || (size >= 1e-5 && size < 1e15);
    const auto format = isPlain ? std::chars_format::fixed : std::chars_format::scientific;
    return {number, std::to_chars(number, std::end(number), *real, format).ptr};
  }
  return "";
}
