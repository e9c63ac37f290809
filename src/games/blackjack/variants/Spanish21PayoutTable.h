// The pay table of the nine variants: the family's bets and Ace Plus. Only those that the variant offers are shown.
#pragma once

#include "games/blackjack/shared/AcePlusRows.h"
#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "games/blackjack/shared/rules/HouseRules.h"

namespace blackjack::variants {

class Spanish21PayoutTable : public BlackjackPayoutPanelController {
 public:
  void ExecuteChangeVariant(BlackjackVariant variant);

 protected:
  PayoutTableItem* GetItemOtherSideBet(Spanish21BetingPhase bettingPhase, int winType) const override {
    return bettingPhase == Spanish21BetingPhase::AcePlus ? _acePlus.Of(winType) : nullptr;
  }

 private:
  PayoutGroup _acePlus{this, "ACE PLUS", AcePlusRows(), true};
};

}  // namespace blackjack::variants
