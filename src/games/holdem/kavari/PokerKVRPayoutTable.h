// The pay table of Kavari: the bonus bet, C5 and the six-card bonus.
#pragma once

#include "games/holdem/kavari/KavariRules.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace kavari {

class PokerKVRPayoutTable : public SixCardBonusPayoutPanel {
 public:
  PokerKVRPayoutTable() : SixCardBonusPayoutPanel("C5", KavariRules::GetC5Payout) {}
  static PokerKVRPayoutTable* Make(Object* parent) { return PayoutPanelController::Make<PokerKVRPayoutTable>(parent); }

  // A lost bet has the lowest row.
  PayoutTableItem* GetItem(PokerKVRBonusBetWinType winType) const { return _bonus.Of(winType); }
  void ShowHightLightBonusBet(PokerKVRBonusBetWinType winType);
  // The mark of the six-card bonus may stay.
  void ShowHightLightC5Bet(const CardHand& hand, bool isWin);

 private:
  static std::vector<PayoutGroup::Row> BonusRows();
  PayoutGroup _bonus{this, "BONUS", BonusRows(), true};
};

}  // namespace kavari
