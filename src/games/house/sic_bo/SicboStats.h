// What Sic Bo counts: throws and sums of money, for a throw is neither won nor lost.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace sic_bo {

class SicboStats : public BaseStatReporter {
 public:
  StatAmount _biggestBet{this, "_biggestBet", StatWrite::OnSave, StatReset::Kept};

  void ReportBiggestBet(const Decimal& betAmount) { _biggestBet.KeepLarger(betAmount); }
  const Decimal& GetBiggestBet() const { return _biggestBet; }

  void AddRows(StatPage& page) const override {
    page.rows.clear();
    page.Number("Hands: ", GetRound());
    page.Money("Biggest bet: ", GetBiggestBet());
    page.Money("Biggest win: ", GetBiggestWin());
  }
};

}  // namespace sic_bo
