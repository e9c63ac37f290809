#include "games/house/sic_bo/SicboRules.h"

#include <algorithm>

namespace sic_bo {

using enum SicboBetSlotType;

static bool IsIn(SicboBetSlotType slot, SicboBetSlotType first, SicboBetSlotType last) {
  return slot >= first && slot <= last;
}

static int Number(SicboBetSlotType slot, SicboBetSlotType first) {
  return static_cast<int>(slot) - static_cast<int>(first);
}

SicboRules::Meaning SicboRules::GetMeaning(SicboBetSlotType slot) {
  if (IsIn(slot, TRIPLE_1, TRIPLE_6)) return {Number(slot, TRIPLE_1) + 1};
  if (IsIn(slot, DOUBLE_1, DOUBLE_6)) return {Number(slot, DOUBLE_1) + 1};
  if (IsIn(slot, TOTAL_4, TOTAL_17)) return {Number(slot, TOTAL_4) + 4};
  if (IsIn(slot, DICE_1, DICE_6)) return {Number(slot, DICE_1) + 1};
  if (!IsIn(slot, COMB_1_2, COMB_5_6)) return {};
  int first = 1, index = Number(slot, COMB_1_2);
  for (; index >= 6 - first; ++first) index -= 6 - first;
  return {first, first + 1 + index};
}

int SicboRules::GetPay(SicboBetSlotType slot) {
  if (IsIn(slot, TRIPLE_1, TRIPLE_6)) return 180;
  if (slot == TRIPLE_ANY) return 31;
  if (IsIn(slot, DOUBLE_1, DOUBLE_6)) return 11;
  if (IsIn(slot, COMB_1_2, COMB_5_6)) return 6;
  if (!IsIn(slot, TOTAL_4, TOTAL_17)) return 1;
  static constexpr int kTotals[] = {62, 31, 18, 12, 8, 7, 6};  // 4 to 10; 17 to 11 pay the same
  const int total = GetMeaning(slot).first;
  return kTotals[std::min(total, 21 - total) - 4];
}

int SicboRules::GetWinFactor(SicboBetSlotType slot, const Dice& dice) {
  const int total = dice[0] + dice[1] + dice[2];
  const auto count = [&](int value) { return static_cast<int>(std::ranges::count(dice, value)); };
  const auto [first, second] = GetMeaning(slot);
  const auto pay = [slot](bool isWon) { return isWon ? GetPay(slot) : 0; };
  if (slot == BIG) return pay(total >= 11 && total <= 17);
  if (slot == SMALL) return pay(total >= 4 && total <= 10);
  if (slot == ODD) return pay(total % 2 == 1);
  if (slot == EVEN) return pay(total % 2 == 0);
  if (slot == TRIPLE_ANY) return pay(count(dice[0]) == 3);
  if (IsIn(slot, TRIPLE_1, TRIPLE_6)) return pay(count(first) == 3);
  if (IsIn(slot, DOUBLE_1, DOUBLE_6)) return pay(count(first) >= 2);
  if (IsIn(slot, TOTAL_4, TOTAL_17)) return pay(total == first);
  if (IsIn(slot, COMB_1_2, COMB_5_6)) return pay(count(first) && count(second));
  static constexpr int kSingle[] = {0, 1, 2, 12};  // by how many dice show it
  return IsIn(slot, DICE_1, DICE_6) ? kSingle[count(first)] : 0;
}

Decimal SicboRules::Credit(const std::vector<Decimal>& stakes, const Dice& dice) {
  Decimal credit;
  for (size_t i = 0; i < stakes.size(); ++i) {
    const int factor = GetWinFactor(static_cast<SicboBetSlotType>(i), dice);
    if (factor > 0) credit += stakes[i] * (factor + 1);
  }
  return credit;
}

std::vector<SicboBetSlotType> SicboRules::GetListBetSlotWinFromDices(const Dice& dice) {
  std::vector<SicboBetSlotType> wins;
  for (int i = 0; i < kBets; ++i) {
    const auto slot = static_cast<SicboBetSlotType>(i);
    if (GetWinFactor(slot, dice)) wins.push_back(slot);
  }
  return wins;
}

}  // namespace sic_bo
