/*
 * Turns amounts into short texts, typed or received texts into numbers, and a change of money into
 * steps for a label. The texts of amounts share one table of units, searched from the largest
 * down. ConvertMoneyNormal and ConvertToKM call each other, but their limits keep them from going
 * in circles. MoneyCount fixes its step and interval when it's made; after that, each Next moves
 * it on.
 */
#include "values/MoneyText.h"

#include <algorithm>
#include <charconv>
#include <cmath>

#include "values/GameSetting.h"

using namespace GameSetting;

namespace {

// A unit begins well above its own size: M starts at 100 million, so 5'000'000 is still counted as
// 5000 K.
struct Unit {
  Decimal from;
  Decimal size;
  const char* suffix;
};

// The blanks and their lack are meant.
constexpr Unit kUnits[] = {
    {Decimal::PowerOfTen(28), OneOctillion, " Oct"},    {Decimal::PowerOfTen(26), OneSeptillion, " Sep"},
    {Decimal::PowerOfTen(23), OneSextillion, "Sex"},    {Decimal::PowerOfTen(20), OneQuintillion, " Quin"},
    {Decimal::PowerOfTen(17), OneQuadrillion, " Quad"}, {Decimal::PowerOfTen(14), OneTrillion, "T"},
    {Decimal::PowerOfTen(11), OneBillion, "B"},         {Decimal::PowerOfTen(8), OneMillion, "M"},
    {Decimal::PowerOfTen(4), OneThousand, "K"},
};

const Unit* UnitOf(const Decimal& money) {
  // The first match wins, so the table must run from large to small.
  const auto unit = std::ranges::find_if(kUnits, [&](const Unit& one) { return money >= one.from; });
  return unit == std::end(kUnits) ? nullptr : unit;
}

// Large debts lose their sign.
Decimal Shown(const Decimal& money) {
  return money < -100'000'000 ? -money : money;
}

template <class T>
T ParseWhole(std::string_view text) {
  const auto isBlank = [](char c) { return c == ' ' || (c >= '\t' && c <= '\r'); };
  while (!text.empty() && isBlank(text.front())) text.remove_prefix(1);
  while (!text.empty() && isBlank(text.back())) text.remove_suffix(1);
  // from_chars takes a minus but no plus. The plus of "+-5" stays, so that it fails and gives 0.
  if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
  T value = 0;
  const char* const end = text.data() + text.size();
  const auto [read, error] = std::from_chars(text.data(), end, value);
  // Anything left over, as in "12a", or a number too large for T gives 0.
  return error == std::errc() && read == end ? value : 0;
}

}  // namespace

std::string Utility::ConvertMoneyNormal(const Decimal& money) {
  if (money > 99'999) return ConvertToKM(money);
  return RoundDecial(Shown(money), 0).ToText();
}

std::string Utility::ConvertToKM(const Decimal& gold, bool showDecimal) {
  const Decimal money = Shown(gold);
  const Unit* unit = UnitOf(money);
  // Without a unit the amount is below 10'000, so ConvertMoneyNormal can't call back here.
  if (!unit) return ConvertMoneyNormal(money);
  const Decimal count = money / unit->size;
  return (showDecimal ? count : RoundDecial(count, 1)).ToText() + unit->suffix;
}

std::string Utility::ConvertSum(const Decimal& money) {
  const Unit* unit = money > 99'999 ? UnitOf(money) : nullptr;
  const Decimal count = unit ? money / unit->size : money;
  // From 1000 units on the digit after the point goes: 1'234'567 becomes 1235K, but 123'456
  // becomes 123.5K.
  const Decimal told = RoundDecial(count, unit && count >= 1000 ? 0 : 1), whole = told.Truncate();
  return (told == whole ? whole : told).ToText() + (unit ? unit->suffix : "");
}

Decimal Utility::RoundDecial(const Decimal& input, int count) {
  return input.Round(count);
}

Decimal Utility::GetStepValue(const Decimal& maxValue, int factor) {
  return maxValue / factor;
}

float Utility::RoundFloat(float input, int count) {
  const float power = std::pow(10.0f, static_cast<float>(count));
  // With one digit, 2.57 becomes 2.5 and -2.57 becomes -2.5.
  return std::trunc(input * power) / power;
}

float Utility::GetRoundedValue(float value, float step) {
  return std::trunc(value / step) * step;
}

float Utility::ConvertToPercentString(float s1, float s2) {
  // 1 of 3 gives 333 after the cut, then 33.3. A zero total gives 0 instead of a division.
  return s2 == 0 ? 0 : std::trunc(s1 / s2 * 1000) / 10;
}

bool Utility::ParseBool(std::string_view text) {
  // Only the word itself counts, in capitals or not; "1" and a "true" with blanks around it are
  // false.
  return std::ranges::equal(text, std::string_view("true"), {},
                            [](char c) { return c >= 'A' && c <= 'Z' ? c + 32 : c; });
}

int Utility::ParseInt(std::string_view text) {
  return ParseWhole<int>(text);
}

int64_t Utility::ParseLong(std::string_view text) {
  return ParseWhole<int64_t>(text);
}

Decimal Utility::ParseDecimal(std::string_view text) {
  return Decimal::Parse(text).value_or(0);
}

MoneyCount::MoneyCount(const Decimal& start, const Decimal& end, float duration)
    : _value(start),
      _end(end),
      _duration(duration),
      _interval(std::min(duration, std::max(duration / 20, 0.05f))),
      _isRising(end > start) {
  constexpr Decimal kSmallest = Decimal::FromParts(0, 1, 1);
  // From 0 to 37.5 in 2 seconds, the interval is 0.1 and the step 1.875, rounded to 1.9. Rounding
  // may leave 0, so the lines below keep the count moving toward its end.
  _step = ((end - start) * Decimal(_interval / duration)).Round(1);
  if (_isRising) _step = std::max(_step, kSmallest);
  if (end < start) _step = std::min(_step, -kSmallest);
}

bool MoneyCount::Next() {
  if (!(_elapsed < _duration)) return false;
  _elapsed += _interval;
  _value += _step;
  // The rounded step can pass the end: in that example the twentieth amount would be 38, so the
  // count stops there.
  return _isRising ? _value <= _end : _value >= _end;
}
