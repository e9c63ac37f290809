// Amounts and numbers as the player reads them, how they are rounded, and how texts become numbers.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/base/Decimal.h"

namespace Utility {

// ---- texts of amounts
// Plain up to 99999, then short: 123456 is 123.5K.
std::string ConvertMoneyNormal(const Decimal& money);
// Short from 10000 on; with all its digits when `showDecimal`.
std::string ConvertToKM(const Decimal& gold, bool showDecimal = false);
// What a button takes, what lies on the cloth and what a win pays: with its half chip, and short from 100000 on, where
// it takes no more room than it must.
std::string ConvertSum(const Decimal& money);

// ---- rounding
// Half to even.
Decimal RoundDecial(const Decimal& input, int count);
// The step of a slider that has `factor` steps.
Decimal GetStepValue(const Decimal& maxValue, int factor);
// These cut toward zero: to `count` digits after the point, to whole steps.
float RoundFloat(float input, int count);
float GetRoundedValue(float value, float step);
// The share s1 / s2 in percent, cut to one digit after the point.
float ConvertToPercentString(float s1, float s2);

// ---- numbers from texts that the player typed or the cloud sent; 0 or false for what can't be read
bool ParseBool(std::string_view text);
int ParseInt(std::string_view text);
int64_t ParseLong(std::string_view text);
Decimal ParseDecimal(std::string_view text);

}  // namespace Utility

// The amounts that a label shows while it counts from one to another. The last one isn't among them.
//
//   for (MoneyCount count(start, end, duration); count.Next();) { show(count.Value()); wait for count.Interval(); }
class MoneyCount {
 public:
  MoneyCount(const Decimal& start, const Decimal& end, float duration);

  // Moves on to the next amount; false when there is none.
  bool Next();
  const Decimal& Value() const { return _value; }
  float Interval() const { return _interval; }

 private:
  Decimal _value, _end, _step;
  float _duration, _interval, _elapsed = 0;
  bool _isRising;
};
