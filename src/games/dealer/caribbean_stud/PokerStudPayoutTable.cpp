#include "games/dealer/caribbean_stud/PokerStudPayoutTable.h"

#include "cards/CardHandRank.h"

namespace dealer {

std::vector<PayoutGroup::Row> PokerStudPayoutTable::BetRows() {
  static constexpr std::pair<const char*, int> kHands[] = {
      {"Royal flush", CardHandRank::ROYAL_FLUSH_RANK},
      {"Straight flush", CardHandRank::STRAIGHT_FLUSH_RANK},
      {"Four of a kind", CardHandRank::FOUR_OF_KIND_RANK},
      {"Full house", CardHandRank::FULL_HOUSE_RANK},
      {"Flush", CardHandRank::FLUSH_RANK},
      {"Straight", CardHandRank::STRAIGHT_RANK},
      {"Three of a kind", CardHandRank::THREE_OF_KIND_RANK},
      {"Two pair", CardHandRank::TWO_PAIR_RANK},
      {"Pair or less", CardHandRank::HIGH_CARD_RANK},
  };
  std::vector<PayoutGroup::Row> rows;
  for (const auto& [name, lowest] : kHands)
    rows.emplace_back(name, lowest, PokerStudRules::GetWinMoneyFactorOfFlop(lowest));
  return rows;
}

PayoutTableItem* PokerStudPayoutTable::GetItemPowerPlay(const MainBet& bet) const {
  return _powerPlay.Of(bet.win > 0 ? Win : bet.win < 0 ? Lose : Push);
}

}  // namespace dealer
