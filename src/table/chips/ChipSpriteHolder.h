// The values that chips have, their pictures, and how an amount is shown in chips.
#pragma once

#include <span>
#include <vector>

#include "engine/base/Decimal.h"

struct ChipSpriteHolder {
  // The values that the tables bet with, in ascending order.
  static std::span<const Decimal> GetListBetAmount();
  // The picture of the chip of this value; of any other amount, that of the 1 chip.
  static const char* GetChipSprite(const Decimal& money);
  // The chips for an amount, rounded to whole units: the largest first, at most `limit`. What is left then isn't shown.
  static std::vector<Decimal> Split(const Decimal& money, std::span<const Decimal> values, size_t limit);
};
