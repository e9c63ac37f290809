// The record of a game against computer players, which counts folds and royal flushes apart from its results.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace seats {

class SeatsStats : public BaseStatReporterPoker {
 public:
  void AddRows(StatPage& page) const override {
    page.Share("Folds: ", GetFold());
    page.Share("Royal flush: ", GetRoyalFlushCount());
    AddMoreRows(page);
  }

 protected:
  virtual void AddMoreRows(StatPage&) const {}
};

}  // namespace seats
