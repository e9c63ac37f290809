// The pay table of Caribbean Stud: the bet by the player's hand, Power Play and the six-card bonus.
#pragma once

#include "cards/CardHandRank.h"
#include "games/dealer/caribbean_stud/PokerStudRules.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace dealer {

class PokerStudPayoutTable : public SixCardBonusPayoutPanel {
 public:
  PokerStudPayoutTable() : SixCardBonusPayoutPanel("", nullptr) {}
  static PokerStudPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<PokerStudPayoutTable>(parent);
  }

  PayoutTableItem* GetItemBet(const CardHand& hand) const { return _bet.At(hand.HandRank); }
  PayoutTableItem* GetItemPowerPlay(const MainBet& bet) const {
    return _powerPlay.Of(bet.win > 0 ? Win : bet.win < 0 ? Lose : Push);
  }

 private:
  enum PowerPlay { Win, Push, Lose };

  // The last one comes first.
  PayoutGroup _powerPlay{this,
                         "POWER PLAY",
                         {{"You beat a pair", Win, PokerStudRules::kPowerPlayPay},
                          {"Tied with a pair", Push, "push"},
                          {"Anything else", Lose, "lose"}},
                         true};
  PayoutGroup _bet{this, "BET",
                   PayoutGroup::Priced({{"Royal flush", CardHandRank::ROYAL_FLUSH_RANK},
                                        {"Straight flush", CardHandRank::STRAIGHT_FLUSH_RANK},
                                        {"Four of a kind", CardHandRank::FOUR_OF_KIND_RANK},
                                        {"Full house", CardHandRank::FULL_HOUSE_RANK},
                                        {"Flush", CardHandRank::FLUSH_RANK},
                                        {"Straight", CardHandRank::STRAIGHT_RANK},
                                        {"Three of a kind", CardHandRank::THREE_OF_KIND_RANK},
                                        {"Two pair", CardHandRank::TWO_PAIR_RANK},
                                        {"Pair or less", CardHandRank::HIGH_CARD_RANK}},
                                       PokerStudRules::GetWinMoneyFactorOfFlop),
                   true};
};

}  // namespace dealer
