#include "engine/base/Decimal.h"

#include <algorithm>
#include <array>
#include <boost/multiprecision/cpp_int.hpp>
#include <charconv>
#include <cmath>
#include <limits>
#include <ostream>

#include "engine/base/Log.h"

namespace {

// All digits of an amount as one whole number, with room for one digit more.
using Whole = unsigned __int128;

constexpr Whole kLimit = static_cast<Whole>(1) << 96;

Whole ToWhole(const Decimal& value) {
  return static_cast<Whole>(value.High()) << 64 | value.Low();
}

Decimal FromWhole(Whole digits, int scale, bool negative) {
  return Decimal::FromParts(static_cast<uint32_t>(digits >> 64), static_cast<uint64_t>(digits), scale, negative);
}

// Adds up to `count` zeros at the end, but stops when the digits don't fit an amount any more.
Whole WithZeros(Whole digits, int count) {
  for (; count > 0 && digits < kLimit; --count) digits *= 10;
  return digits;
}

// Wide enough for the product of two amounts.
using Wide = boost::multiprecision::uint256_t;

constexpr Wide kTooWide = Wide(1) << 96;

Wide TenTo(int power) {
  return boost::multiprecision::pow(Wide(10), static_cast<unsigned>(power));
}

// All digits of an amount as one whole number, with zeros added up to `scale` digits after the point.
Wide Digits(const Decimal& value, int scale) {
  return Wide(ToWhole(value)) * TenTo(scale - value.Scale());
}

// Rounds half to even until the value fits an amount and has at most `maxScale` digits after the point. `more` tells
// that the true value lies a little above `value`. Nothing when it doesn't fit at all.
std::optional<Decimal> Fit(Wide value, int scale, bool negative, bool more = false, int maxScale = Decimal::kMaxScale) {
  int dropped = 0;
  for (; scale > 0 && (scale > maxScale || value >= kTooWide); --scale) {
    more = more || dropped != 0;
    dropped = static_cast<int>(value % 10);
    value /= 10;
  }
  const bool isOdd = bit_test(value, 0);
  if (dropped > 5 || (dropped == 5 && (more || isOdd))) {
    // Rounding up may just have left the range.
    if (++value >= kTooWide && scale > 0) return Fit(value, scale, negative, false, maxScale);
  }
  if (value >= kTooWide) return {};
  return FromWhole(static_cast<Whole>(value), scale, negative);
}

Decimal FitOrMax(const Wide& value, int scale, bool negative, bool more = false) {
  if (const auto result = Fit(value, scale, negative, more)) return *result;
  Log::Error("An amount is too large and was limited");
  return negative ? -Decimal::Max() : Decimal::Max();
}

Decimal WithoutEndZeros(const Decimal& value) {
  Whole digits = ToWhole(value);
  int scale = value.Scale();
  for (; scale > 0 && digits % 10 == 0; --scale) digits /= 10;
  return FromWhole(digits, scale, value.Sign() < 0);
}

template <class Real>
Decimal FromReal(Real value, int digits) {
  if (std::isnan(value)) return 0;
  // The text is d.ddde+xx; the exponent moves the point.
  std::array<char, 40> text;
  const auto end = std::to_chars(text.begin(), text.end(), std::fabs(value), std::chars_format::scientific, digits - 1);
  const char* exponentStart = std::find(text.data(), end.ptr, 'e');
  if (exponentStart == end.ptr) return value < 0 ? -Decimal::Max() : Decimal::Max();
  int exponent = 0;
  std::from_chars(exponentStart + (exponentStart[1] == '+' ? 2 : 1), end.ptr, exponent);

  Wide whole = 0;
  for (const char* c = text.data(); c != exponentStart; ++c) {
    if (*c != '.') whole = whole * 10 + (*c - '0');
  }
  int scale = digits - 1 - exponent;
  if (scale < 0) {
    whole *= TenTo(std::min(-scale, 30));
    scale = 0;
  }
  return WithoutEndZeros(FitOrMax(whole, scale, value < 0));
}

template <class Real>
Real ToReal(const Decimal& value) {
  const std::string text = value.ToText();
  Real result = 0;
  std::from_chars(text.data(), text.data() + text.size(), result);
  return result;
}

}  // namespace

Decimal::Decimal(float value) : Decimal(FromReal(value, 7)) {}
Decimal::Decimal(double value) : Decimal(FromReal(value, 15)) {}

std::optional<Decimal> Decimal::Parse(std::string_view text) {
  const auto isBlank = [](char c) { return c == ' ' || (c >= '\t' && c <= '\r'); };
  while (!text.empty() && isBlank(text.front())) text.remove_prefix(1);
  while (!text.empty() && isBlank(text.back())) text.remove_suffix(1);
  char sign = 0;
  if (text.starts_with('-') || text.starts_with('+')) {
    sign = text.front();
    text.remove_prefix(1);
  } else if (text.ends_with('-') || text.ends_with('+')) {
    sign = text.back();
    text.remove_suffix(1);
  }

  Wide whole = 0;
  int scale = 0;
  bool hasDigits = false, hasPoint = false, more = false;
  for (const char c : text) {
    if (c == '.' && !hasPoint) {
      hasPoint = true;
    } else if (c == ',' && hasDigits && !hasPoint) {
      continue;
    } else if (c >= '0' && c <= '9') {
      hasDigits = true;
      // One digit more than an amount keeps is enough to round with.
      if (scale > kMaxScale) {
        more = more || c != '0';
        continue;
      }
      whole = whole * 10 + (c - '0');
      if (hasPoint) ++scale;
      if (!hasPoint && whole >= kTooWide) return {};
    } else {
      return {};
    }
  }
  if (!hasDigits) return {};
  return Fit(whole, scale, sign == '-', more);
}

std::string Decimal::ToText() const {
  std::string text;
  if (_high == 0) {
    text = std::to_string(_low);
  } else {
    for (Whole rest = ToWhole(*this); rest != 0; rest /= 10)
      text += static_cast<char>('0' + static_cast<int>(rest % 10));
    std::reverse(text.begin(), text.end());
  }
  if (_scale > 0) {
    if (text.size() <= _scale) text.insert(0, _scale + 1 - text.size(), '0');
    text.insert(text.size() - _scale, 1, '.');
  }
  return _negative ? "-" + text : text;
}

int64_t Decimal::ToLong() const {
  using Limits = std::numeric_limits<int64_t>;
  const Decimal whole = Truncate();
  if (whole._high || whole._low > static_cast<uint64_t>(Limits::max()))
    return _negative ? Limits::min() : Limits::max();
  const auto size = static_cast<int64_t>(whole._low);
  return _negative ? -size : size;
}

int Decimal::ToInt() const {
  using Limits = std::numeric_limits<int>;
  return static_cast<int>(std::clamp<int64_t>(ToLong(), Limits::min(), Limits::max()));
}

float Decimal::ToFloat() const {
  return ToReal<float>(*this);
}
double Decimal::ToDouble() const {
  return ToReal<double>(*this);
}

Decimal Decimal::Round(int places) const {
  places = std::max(places, 0);
  return _scale <= places ? *this : *Fit(ToWhole(*this), _scale, _negative, false, places);
}

Decimal Decimal::Truncate() const {
  if (_scale == 0) return *this;
  return FromWhole(ToWhole(*this) / ToWhole(PowerOfTen(_scale)), 0, _negative);
}

Decimal operator+(const Decimal& a, const Decimal& b) {
  const int scale = std::max(a._scale, b._scale);
  const Whole x = WithZeros(ToWhole(a), scale - a._scale);
  const Whole y = WithZeros(ToWhole(b), scale - b._scale);
  if (x < kLimit && y < kLimit) {
    if (a._negative != b._negative)
      return x < y ? FromWhole(y - x, scale, b._negative) : FromWhole(x - y, scale, a._negative);
    if (x + y < kLimit) return FromWhole(x + y, scale, a._negative);
  }
  // Too long for an amount: added in full, then rounded.
  const Wide left = Digits(a, scale), right = Digits(b, scale);
  if (a._negative == b._negative) return FitOrMax(left + right, scale, a._negative);
  return left < right ? FitOrMax(right - left, scale, b._negative) : FitOrMax(left - right, scale, a._negative);
}

Decimal operator*(const Decimal& a, const Decimal& b) {
  const int scale = a._scale + b._scale;
  const bool negative = a._negative != b._negative;
  if (a._high == 0 && b._high == 0 && scale <= Decimal::kMaxScale) {
    const Whole product = static_cast<Whole>(a._low) * b._low;
    if (product < kLimit) return FromWhole(product, scale, negative);
  }
  return FitOrMax(Wide(ToWhole(a)) * ToWhole(b), scale, negative);
}

Decimal operator/(const Decimal& a, const Decimal& b) {
  if (b.Sign() == 0) {
    Log::Error("An amount was divided by zero");
    return 0;
  }
  const bool negative = a._negative != b._negative;
  const Whole divisor = ToWhole(b);
  Whole quotient = ToWhole(a) / divisor;
  Whole rest = ToWhole(a) % divisor;
  const bool isExact = rest == 0;
  int scale = a._scale - b._scale;
  // Long division, digit by digit, up to one digit more than fits: that one is there to round with.
  while (quotient < kLimit && (scale < 0 || (rest != 0 && scale <= Decimal::kMaxScale))) {
    rest *= 10;
    quotient = quotient * 10 + rest / divisor;
    rest %= divisor;
    ++scale;
  }
  if (isExact && scale >= 0 && quotient < kLimit) return FromWhole(quotient, scale, negative);
  // A scale below 0 is left only by a quotient that is too large.
  const Decimal result = FitOrMax(quotient, std::max(scale, 0), negative, rest != 0);
  return isExact ? result : WithoutEndZeros(result);
}

Decimal operator%(const Decimal& a, const Decimal& b) {
  if (b.Sign() == 0) {
    Log::Error("An amount was divided by zero");
    return 0;
  }
  const int scale = std::max(a._scale, b._scale);
  // A divisor that outgrows the type is larger than the number it divides.
  const Whole divisor = WithZeros(ToWhole(b), scale - b._scale);
  Whole rest = ToWhole(a) % divisor;
  for (int i = a._scale; i < scale; ++i) rest = rest * 10 % divisor;
  return FromWhole(rest, scale, a._negative);
}

std::weak_ordering operator<=>(const Decimal& a, const Decimal& b) {
  if (a.Sign() != b.Sign()) return a.Sign() <=> b.Sign();
  // Only one of them gets zeros; if that takes it out of the type's range, it's the larger one anyhow.
  const Whole x = WithZeros(ToWhole(a), b._scale - a._scale);
  const Whole y = WithZeros(ToWhole(b), a._scale - b._scale);
  return a._negative ? y <=> x : x <=> y;
}

std::ostream& operator<<(std::ostream& out, const Decimal& value) {
  return out << value.ToText();
}

size_t std::hash<Decimal>::operator()(const Decimal& value) const {
  // Equal amounts can carry different zeros at their end.
  const Decimal plain = WithoutEndZeros(value);
  return std::hash<uint64_t>()(plain.Low() * 31 + plain.High()) * 31 + plain.Scale() * 2 + (plain.Sign() < 0);
}
