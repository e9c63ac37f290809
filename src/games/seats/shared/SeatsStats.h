// The record of a game against computer players, which counts folds and royal flushes apart from its results.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace seats {

class SeatsStats : public BaseStatReporterPoker {
 public:
  void AddRows(StatPage& page) const override {
    page.Share(page.isEdition ? "Fold: " : "Folded: ", GetFold());
    page.Share("Royal Flush: ", GetRoyalFlushCount());
    AddMoreRows(page);
    if (page.isEdition) page.Money("Biggest Win: ", GetBiggestWin());
  }

 protected:
  virtual void AddMoreRows(StatPage&) const {}
};

}  // namespace seats
