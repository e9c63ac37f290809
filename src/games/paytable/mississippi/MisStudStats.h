// What Mississippi Stud tells beyond the common figures: its royal flushes.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace paytable {

class MisStudStats : public BaseStatReporterPoker {
 public:
  void AddRows(StatPage& page) const override {
    page.base = GetRound() - GetFold();
    page.Share("Royal flush: ", GetRoyalFlushCount());
  }
};

}  // namespace paytable
