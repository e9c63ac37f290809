#include "engine/device/CloudDatabase.h"

#include <charconv>

std::string CloudValue::Text() const {
  if (const std::string* text = As<std::string>()) return *text;
  if (const bool* yes = As<bool>()) return *yes ? "true" : "false";
  if (const int64_t* whole = As<int64_t>()) return std::to_string(*whole);
  if (const double* real = As<double>()) {
    char number[32];
    return {number, std::to_chars(number, std::end(number), *real).ptr};
  }
  return "";
}
