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
    page.Share("Seven cards, natural", GetNaturalSFCount());
    page.Share("Royal match", GetRoyalFlushRMCount());
    page.Share("Seven cards, wild", GetWildSFCount());
    page.Share("Five aces", GetFiveAcesCount());
    page.Share("Royal flush", GetRoyalFlushCount());
  }
};

}  // namespace pai_gow
