// What Pai Gow Poker counts beyond the common figures: the rare hands of seven cards.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace pai_gow {

class PaiGowStats : public BaseStatReporterPoker {
 public:
  StatCount _totalNaturalSF{this, "_totalNaturalSF", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalWildSF{this, "_totalWildSF", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalRoyalFlushRM{this, "_totalRoyalFlushRM", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalFiveAces{this, "_totalFiveAces", StatWrite::AtOnce, StatReset::Kept};

  void ReportNaturalSF() { _totalNaturalSF.Add(); }
  void ReportWildSF() { _totalWildSF.Add(); }
  void ReportRoyalFlushRM() { _totalRoyalFlushRM.Add(); }
  void ReportFiveAces() { _totalFiveAces.Add(); }
  int GetNaturalSFCount() const { return _totalNaturalSF; }
  int GetWildSFCount() const { return _totalWildSF; }
  int GetRoyalFlushRMCount() const { return _totalRoyalFlushRM; }
  int GetFiveAcesCount() const { return _totalFiveAces; }

  void AddRows(StatPage& page) const override {
    page.Share("Natural 7 cards SF", GetNaturalSFCount());
    page.Share("Royal Flush RM", GetRoyalFlushRMCount());
    page.Share("Wild 7 cards SF", GetWildSFCount());
    page.Share("5 Aces", GetFiveAcesCount());
    page.Share("Royal Flush: ", GetRoyalFlushCount());
  }
};

}  // namespace pai_gow
