// The pay table of High Card Flush, with the bets of the variant that is played.
#pragma once

#include "games/flush/high_card/HighCardFlushRules.h"
#include "table/panels/PayoutPanelController.h"

namespace flush {

class HighCardFlushPayoutTable : public PayoutPanelController {
 public:
  HighCardFlushPayoutTable();
  static HighCardFlushPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<HighCardFlushPayoutTable>(parent);
  }

  void ExecuteChangeVariant(HighCardflushVariant variant);
  void UpdatePayTable(int flushTable);

  // By the number of cards; the last row for hands that lose.
  PayoutTableItem* GetItemHighCardFlush(int length) const { return At(_flush, length); }
  PayoutTableItem* GetItemStraightFlush(int length) const { return At(_straightFlush, length); }
  PayoutTableItem* GetItemSecondChance(int length) const { return At(_secondChance, length); }
  PayoutTableItem* GetItemXtra(int length) const { return At(_xtra, length); }
  PayoutTableItem* GetItem(MisStudAllOrNothingWinType winType) const { return _allOrNothing.Of(winType); }
  PayoutTableItem* GetItemFlushRush(MisStudFlushRushWinType winType) const { return _flushRush.Of(winType); }
  PayoutTableItem* GetItemSameSuit(MisStudFlushRushWinType winType) const { return _sameSuit.Of(winType); }

 private:
  static PayoutTableItem* At(const PayoutGroup& group, int length) {
    PayoutTableItem* item = group.At(length);
    return item ? item : group.Last();
  }

  PayoutGroup _flushRush, _allOrNothing, _secondChance, _xtra, _flush, _straightFlush, _sameSuit;
};

}  // namespace flush
