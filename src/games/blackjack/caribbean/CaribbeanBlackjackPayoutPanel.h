// The pay table of the poker bet.
#pragma once

#include "cards/CardHandRank.h"
#include "games/blackjack/caribbean/CaribbeanRound.h"
#include "table/panels/PayoutPanelController.h"

namespace blackjack::caribbean {

class CaribbeanBlackjackPayoutPanel : public PayoutPanelController {
 public:
  void HightLight(const FamilyBetResult& bet);
  void ScrollToPoker() { ScrollToItem(_poker.At(CardHandRank::ROYAL_FLUSH_RANK)); }

 private:
  PayoutGroup _poker{this,
                     "POKER",
                     {{"Royal flush", 900, 250},
                      {"Straight flush", 800, 150},
                      {"Four of a kind", 700, 50},
                      {"Full house", 600, 25},
                      {"Flush", 500, 7},
                      {"Straight", 400, 4},
                      {"Three of a kind", 300, 3},
                      {"Two pair", 200, 2},
                      {"Pair, 10 to A", 110, 1},
                      {"Pair, 2 to 9", 101, "push"},
                      {"Lower hands", PayoutGroup::kLost, "lose"}}};
};

}  // namespace blackjack::caribbean
