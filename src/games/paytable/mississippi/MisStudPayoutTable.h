// The pay table of Mississippi Stud, in both variants, with its side bets.
#pragma once

#include "games/paytable/mississippi/MisStudRules.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"

namespace paytable {

class MisStudPayoutTable : public ThreeCardBonusPayoutTable {
 public:
  MisStudPayoutTable();
  static MisStudPayoutTable* Make(Object* parent) { return PayoutPanelController::Make<MisStudPayoutTable>(parent); }

  void ExecuteChangeVariant(MisStudGameVariant variant);
  void HightLight(const MisStudResult& result);
  void ShowHightLightAllOrNothing(MisStudAllOrNothingWinType winType);
  void ScrollToAllOrNothing() { ScrollToItem(_allOrNothing.Last()); }

 private:
  PayoutGroup _flushRush, _allOrNothing;
};

}  // namespace paytable
