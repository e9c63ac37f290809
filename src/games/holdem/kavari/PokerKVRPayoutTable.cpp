#include "games/holdem/kavari/PokerKVRPayoutTable.h"

#include "cards/CardHandRank.h"

namespace kavari {

std::vector<PayoutGroup::Row> PokerKVRPayoutTable::BonusRows() {
  using enum PokerKVRBonusBetWinType;
  static constexpr std::pair<const char*, PokerKVRBonusBetWinType> kHands[] = {
      {"Both have A-A", PlayerAA_DealerAA},
      {"A-A", AA},
      {"A-K suited", AkSuited},
      {"A-Q, A-J suited", AqAjSuited},
      {"A-K unsuited", AkUnsuited},
      {"K-K, Q-Q, J-J", KKQQJJ},
      {"A-Q, A-J unsuited", AqAjUnsuited},
      {"2-2 to 10-10", Pair221010},
  };
  std::vector<PayoutGroup::Row> rows;
  for (const auto& [name, winType] : kHands) {
    rows.emplace_back(name, winType, KavariRules::GetBonusBetPayout(winType));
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
