// The pay table of Kavari: the bonus bet, C5 and the six-card bonus.
#pragma once

#include "cards/CardHandRank.h"
#include "games/holdem/kavari/KavariRules.h"
#include "games/holdem/shared/HoleCardRows.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace kavari {

class PokerKVRPayoutTable : public SixCardBonusPayoutPanel {
 public:
  PokerKVRPayoutTable() : SixCardBonusPayoutPanel("C5", KavariRules::GetC5Payout) {}
  static PokerKVRPayoutTable* Make(Object* parent) { return PayoutPanelController::Make<PokerKVRPayoutTable>(parent); }

  PayoutTableItem* GetItem(HoleCardWinType winType) const { return _bonus.Of(winType); }
  PayoutTableItem* GetItemC5(int hand) const { return GetItemStandardPoker(hand, CardHandRank::THREE_OF_KIND_RANK); }

 private:
  PayoutGroup _bonus{this, "BONUS", HoleCardRows(), true};
};

}  // namespace kavari
