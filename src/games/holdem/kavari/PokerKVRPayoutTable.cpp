#include "games/holdem/kavari/PokerKVRPayoutTable.h"

#include "cards/CardHandRank.h"

namespace kavari {

std::vector<PayoutGroup::Row> PokerKVRPayoutTable::BonusRows() {
  std::vector<PayoutGroup::Row> rows;
  for (const auto& [name, winType] : HoleCardBonus::Rows()) {
    rows.emplace_back(name, winType, HoleCardBonus::Payout(winType));
  }
  return rows;
}

void PokerKVRPayoutTable::ShowHightLightBonusBet(PokerKVRBonusBetWinType winType) {
  HightlightItem(GetItem(winType), winType != PokerKVRBonusBetWinType::Loss, true);
}

void PokerKVRPayoutTable::ShowHightLightC5Bet(const CardHand& hand, bool isWin) {
  MarkItem(GetItemStandardPoker(hand.HandRank, CardHandRank::THREE_OF_KIND_RANK), isWin);
}

}  // namespace kavari
