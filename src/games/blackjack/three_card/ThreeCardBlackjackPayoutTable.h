// The pay table of the Ace Plus bet.
#pragma once

#include "games/blackjack/shared/AcePlusRows.h"
#include "table/panels/PayoutPanelController.h"

namespace blackjack::three_card {

class ThreeCardBlackjackPayoutTable : public PayoutPanelController {
 public:
  void ShowHightLight(ThreeCardBlackjackAcePlusWinType type) {
    HightlightItem(_acePlus.Of(type), type != ThreeCardBlackjackAcePlusWinType::No_Ace, true);
  }

 private:
  PayoutGroup _acePlus{this, "ACE PLUS", AcePlusRows()};
};

}  // namespace blackjack::three_card
