// The pay table of Nine Card Fortune Flush. All rows go by the number of cards.
#pragma once

#include "table/panels/PayoutPanelController.h"

namespace flush {

class NineCardFortuneFlushPayoutTable : public PayoutPanelController {
 public:
  NineCardFortuneFlushPayoutTable();
  static NineCardFortuneFlushPayoutTable* Make(Object* parent) {
    return PayoutPanelController::Make<NineCardFortuneFlushPayoutTable>(parent);
  }

  PayoutTableItem* GetItemAnte(int length) const { return _nineCards.At(length); }
  PayoutTableItem* GetItemFirst3(int length) const { return _first3.At(length); }
  PayoutTableItem* GetItemPlayer6(int length) const { return _player6.At(length); }
  PayoutTableItem* GetItem9CardBonus(int length) const { return _bonus9.At(length); }

 private:
  PayoutGroup _nineCards, _first3, _player6, _bonus9;
};

}  // namespace flush
