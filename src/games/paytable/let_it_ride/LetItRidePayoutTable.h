// The pay table of Let It Ride, with its three side bets.
#pragma once

#include "games/paytable/let_it_ride/LetItRideRules.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"

namespace paytable {

class LetItRidePayoutTable : public ThreeCardBonusPayoutTable {
 public:
  LetItRidePayoutTable()
      : ThreeCardBonusPayoutTable("ALL BETS", LetItRideRules::GetPayOut, {{"10-10 or better", kTens, 1}}) {}
  static LetItRidePayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<LetItRidePayoutTable>(parent);
  }

  void ShowHightLight(const LetItRideResult& result) {
    MarkItem(GetItemStandardPoker(result.hand.HandRank, kTens), result.factor > 0);
  }
  // A lost bet has the last row.
  PayoutTableItem* GetItemFiveCard(int handRank) const {
    PayoutTableItem* item = _5CardBonusItem.At(handRank);
    return item ? item : _5CardBonusItem.Last();
  }

 private:
  static constexpr int kTens = 110;
  PayoutGroup _5CardBonusItem{this, "FIVE CARD", Rows(LetItRideRules::GetPayOutFiveCard)};
};

}  // namespace paytable
