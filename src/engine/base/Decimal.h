// An amount of money: exact decimal digits, a whole number of up to 96 bits with a point set `Scale()` digits from the
// right (0 to 28). Rounding is always half to even. A result too large for the type becomes `Max()` with its sign, a
// division by zero gives 0, and either is logged as an error.
#pragma once

#include <compare>
#include <concepts>
#include <cstdint>
#include <functional>
#include <iosfwd>
#include <optional>
#include <string>
#include <string_view>

class Decimal {
 public:
  static constexpr int kMaxScale = 28;

  constexpr Decimal() = default;
  template <std::integral T>
  requires(!std::same_as<T, bool>) constexpr Decimal(T value)
      : _low(value < 0 ? 0 - static_cast<uint64_t>(value) : static_cast<uint64_t>(value)), _negative(value < 0) {}
  // Keep 7 and 15 significant digits, so 0.35f is 0.35. What is no number becomes 0.
  explicit Decimal(float value);
  explicit Decimal(double value);

  // The number high * 2^64 + low with its point `scale` digits from the right.
  static constexpr Decimal FromParts(uint32_t high, uint64_t low, int scale, bool negative = false) {
    Decimal result;
    result._low = low;
    result._high = high;
    result._scale = static_cast<uint8_t>(scale);
    result._negative = negative && (high || low);
    return result;
  }
  // 10 to the power of 0 to 28.
  static constexpr Decimal PowerOfTen(int power) {
    uint64_t low = 1, high = 0;
    for (; power > 0; --power) {
      const uint64_t lower = (low & 0xFFFFFFFF) * 10;
      const uint64_t upper = (low >> 32) * 10 + (lower >> 32);
      low = upper << 32 | (lower & 0xFFFFFFFF);
      high = high * 10 + (upper >> 32);
    }
    return FromParts(static_cast<uint32_t>(high), low, 0);
  }
  static constexpr Decimal Max() { return FromParts(~0u, ~0ull, 0); }

  // Reads digits with an optional point, a sign before or after them, commas between them and blanks around them.
  // Nothing when the text is anything else or too large.
  static std::optional<Decimal> Parse(std::string_view text);
  // All digits that the scale carries, and no exponent: 150 with scale 2 is 150.00.
  std::string ToText() const;

  // Whole numbers are cut toward zero, and limited to the range of the type.
  int64_t ToLong() const;
  int ToInt() const;
  float ToFloat() const;
  double ToDouble() const;

  // The upper 32 and the lower 64 bits of all digits read as one whole number.
  constexpr uint32_t High() const { return _high; }
  constexpr uint64_t Low() const { return _low; }
  constexpr int Scale() const { return _scale; }
  // -1, 0 or 1.
  constexpr int Sign() const { return _high || _low ? (_negative ? -1 : 1) : 0; }
  constexpr Decimal Abs() const { return FromParts(_high, _low, _scale); }
  // The same value with at most `places` digits after the point.
  Decimal Round(int places = 0) const;
  // Without the digits after the point.
  Decimal Truncate() const;

  constexpr Decimal operator-() const { return FromParts(_high, _low, _scale, !_negative); }
  // Sums keep the larger scale and products add theirs. A quotient keeps the difference of the scales when it's exact
  // there; otherwise it has all the digits it needs or that fit, and no zeros at their end. A remainder has the sign of
  // the number that was divided.
  friend Decimal operator+(const Decimal& a, const Decimal& b);
  friend Decimal operator-(const Decimal& a, const Decimal& b) { return a + -b; }
  friend Decimal operator*(const Decimal& a, const Decimal& b);
  friend Decimal operator/(const Decimal& a, const Decimal& b);
  friend Decimal operator%(const Decimal& a, const Decimal& b);
  Decimal& operator+=(const Decimal& other) { return *this = *this + other; }
  Decimal& operator-=(const Decimal& other) { return *this = *this - other; }
  Decimal& operator*=(const Decimal& other) { return *this = *this * other; }
  Decimal& operator/=(const Decimal& other) { return *this = *this / other; }
  Decimal& operator%=(const Decimal& other) { return *this = *this % other; }

  // By value: 150 equals 150.00.
  friend std::weak_ordering operator<=>(const Decimal& a, const Decimal& b);
  friend bool operator==(const Decimal& a, const Decimal& b) { return (a <=> b) == 0; }

 private:
  uint64_t _low = 0;
  uint32_t _high = 0;
  uint8_t _scale = 0;
  bool _negative = false;
};

std::ostream& operator<<(std::ostream& out, const Decimal& value);

template <>
struct std::hash<Decimal> {
  size_t operator()(const Decimal& value) const;
};
