// The pay table of Three Card Rummy: the raise and the bonus by points, Pair Plus and the six-card bonus by hands.
#pragma once

#include "games/flush/rummy/ThreeCardRummyRules.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace flush {

class ThreeCardRummyPayoutTable : public SixCardBonusPayoutPanel {
 public:
  ThreeCardRummyPayoutTable();
  static ThreeCardRummyPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<ThreeCardRummyPayoutTable>(parent);
  }

  PayoutTableItem* GetItemRaise(int points) const { return _raise.Of(ThreeCardRummyRules::GetPayOutRaise(points)); }
  PayoutTableItem* GetItemBonus(ThreeCardRummyBonusBetWinType winType) const { return _bonus.Of(winType); }
  PayoutTableItem* GetItemThreeCardPairPlus(int hand) const {
    PayoutTableItem* item = _pairPlus.At(hand);
    return item ? item : _pairPlus.Last();
  }

 private:
  PayoutGroup _pairPlus, _bonus, _raise;
};

}  // namespace flush
