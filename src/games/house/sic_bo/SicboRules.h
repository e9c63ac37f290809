// The rules of Sic Bo: 52 bets on a throw of three dice.
#pragma once

#include <array>
#include <vector>

#include "engine/base/Decimal.h"

namespace sic_bo {

// The numbers are part of the player's stored bets.
enum class SicboBetSlotType {
  BIG,
  SMALL,
  ODD,
  EVEN,
  TRIPLE_1,
  TRIPLE_6 = TRIPLE_1 + 5,
  TRIPLE_ANY,
  DOUBLE_1,
  DOUBLE_6 = DOUBLE_1 + 5,
  TOTAL_4,
  TOTAL_17 = TOTAL_4 + 13,
  COMB_1_2,
  COMB_5_6 = COMB_1_2 + 14,
  DICE_1,
  DICE_6 = DICE_1 + 5,
  NONE
};

using Dice = std::array<int, 3>;

struct SicboRules {
  static constexpr int kBets = static_cast<int>(SicboBetSlotType::NONE);

  // The dice or the number that a bet is on: 0 where it has none.
  struct Meaning {
    int first = 0, second = 0;
  };
  static Meaning GetMeaning(SicboBetSlotType slot);

  // The win for each chip staked; 0 when the bet loses.
  static int GetWinFactor(SicboBetSlotType slot, const Dice& dice);
  // The same without a throw. A single dice pays more when it falls twice or three times.
  static int GetPay(SicboBetSlotType slot);
  // What comes back of these stakes, one for each kind of bet.
  static Decimal Credit(const std::vector<Decimal>& stakes, const Dice& dice);
  // In the order of the table.
  static std::vector<SicboBetSlotType> GetListBetSlotWinFromDices(const Dice& dice);
};

}  // namespace sic_bo
