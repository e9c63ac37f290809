#include "table/panels/PokerPayOutPanelController.h"

namespace {
constexpr int kLoseHand = -1;
// The lowest value of each hand.
constexpr std::pair<const char*, int> kHands[] = {
    {"Royal flush", 900}, {"Straight flush", 801}, {"Four of a kind", 701},  {"Full house", 601},
    {"Flush", 501},       {"Straight", 401},       {"Three of a kind", 301}, {"Two pair", 201},
};
}  // namespace

std::vector<PayoutGroup::Row> PokerPayOutPanelController::Rows(PayOf payOf,
                                                               const std::vector<PayoutGroup::Row>& pairs) {
  std::vector<PayoutGroup::Row> rows;
  for (const auto& [name, lowest] : kHands) {
    if (payOf && payOf(lowest) > 0) rows.emplace_back(name, lowest, payOf(lowest));
  }
  rows.insert(rows.end(), pairs.begin(), pairs.end());
  if (!rows.empty()) rows.emplace_back("Lower hands", PayoutGroup::kLost, "lose");
  return rows;
}

PayoutTableItem* PokerPayOutPanelController::GetItemStandardPoker(int hand, int minHandAllow) const {
  return hand < minHandAllow || hand == kLoseHand ? _standard.Last() : _standard.At(hand);
}
