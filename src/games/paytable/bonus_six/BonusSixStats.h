// What Bonus Six counts beyond the common figures: insured rounds and royal flushes.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace paytable {

class BonusSixStats : public BaseStatReporterPoker {
 public:
  StatCount _insurranceCount{this, "_insurranceCount", StatWrite::WithRecord, StatReset::Kept};

  void ReportInsurrance() { _insurranceCount.Add(); }
  int GetInsurrance() const { return _insurranceCount; }

  void AddRows(StatPage& page) const override {
    page.base = GetRound() - GetFold();
    page.Share("Insurance: ", GetInsurrance());
    page.Share("Royal flush: ", GetRoyalFlushCount());
  }
};

}  // namespace paytable
