// The rules of Hi-Lo: a right guess multiplies the stake, and the more cards were against it the more. The ace is the
// lowest card and the king the highest. The stake is a single-precision number, as the pays of long rows show.
#pragma once

#include "engine/base/Decimal.h"

namespace hi_lo {

struct HiLoRules {
  static constexpr int kLowest = 2, kHighest = 12;  // the cards that are guessed on: two to queen

  // 1 for an ace to 13 for a king.
  static int GetPointOfCard(int cardID) { return cardID / 4 + 1; }
  static bool CanPlayWithCard(int cardID);
  static float GetPayOutHigh(int cardPoint);
  static float GetPayOutLow(int cardPoint) { return GetPayOutHigh(kLowest + kHighest - cardPoint); }
  // What a stake is worth in chips: whole ones.
  static Decimal Whole(float stake);
};

}  // namespace hi_lo
