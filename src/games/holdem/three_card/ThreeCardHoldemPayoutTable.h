// The pay table of Three Card Hold'em: the bet on the player's first two cards.
#pragma once

#include "table/panels/PayoutPanelController.h"

namespace three_card {

class ThreeCardHoldemPayoutTable : public PayoutPanelController {
 public:
  static ThreeCardHoldemPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<ThreeCardHoldemPayoutTable>(parent);
  }
  // `factor`: what the cards pay; 0 is the lost bet.
  PayoutTableItem* RowOf(int factor) const { return _pair.Of(factor); }

 private:
  PayoutGroup _pair{this,
                    "PAIR SUITED",
                    {{"A-K suited", 30, 30},
                     {"A-A", 20, 20},
                     {"K-K", 10, 10},
                     {"2-2 to Q-Q", 4, 4},
                     {"Two suited", 1, 1},
                     {"Other cards", 0, "lose"}}};
};

}  // namespace three_card
