// The pay table of Bonus Six.
#pragma once

#include "games/paytable/bonus_six/BonusSixRules.h"
#include "table/panels/PokerPayOutPanelController.h"

namespace paytable {

class BonusSixPayoutTable : public PokerPayOutPanelController {
 public:
  BonusSixPayoutTable()
      : PokerPayOutPanelController("ALL BETS", BonusSixRules::GetWinMoneMultilierFactor,
                                   {{"6-6 or better", kSixes, 1}}) {}
  static BonusSixPayoutTable* Make(Object* parent) { return PayoutPanelController::Make<BonusSixPayoutTable>(parent); }

  // The sixth card may have made another hand of it.
  void HightLight(int handRank) {
    _standard.Unmark();
    MarkItem(GetItemStandardPoker(handRank, kSixes), handRank >= kSixes);
  }

 private:
  static constexpr int kSixes = 106;
};

}  // namespace paytable
