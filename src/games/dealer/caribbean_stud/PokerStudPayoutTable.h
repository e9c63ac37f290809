// The pay table of Caribbean Stud: the bet by the player's hand, Power Play and the six-card bonus.
#pragma once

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
  PayoutTableItem* GetItemPowerPlay(const MainBet& bet) const;

 private:
  enum PowerPlay { Win, Push, Lose };
  static std::vector<PayoutGroup::Row> BetRows();

  // The last one comes first.
  PayoutGroup _powerPlay{this,
                         "POWER PLAY",
                         {{"Pair beaten", Win, PokerStudRules::kPowerPlayPay},
                          {"Tied with a pair", Push, "push"},
                          {"Anything else", Lose, "lose"}},
                         true};
  PayoutGroup _bet{this, "BET", BetRows(), true};
};

}  // namespace dealer
