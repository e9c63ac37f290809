// What Casino War counts beyond the common figures: ties, and wars that the player gave up.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace war {

class CasinoWarStats : public BaseStatReporterPoker {
 public:
  StatCount _totalTie{this, "_totalTie", StatWrite::OnSave, StatReset::Kept};
  StatCount _totalSurrender{this, "_totalSurrender", StatWrite::OnSave, StatReset::Kept};

  void ReportTie() { _totalTie.Add(); }
  void ReportSurrender() { _totalSurrender.Add(); }
  int GetTieCount() const { return _totalTie; }
  int GetSurrenderCount() const { return _totalSurrender; }

  void AddRows(StatPage& page) const override {
    page.Share("Surrender: ", GetSurrenderCount());
    page.Share("Tie: ", GetTieCount());
  }
};

}  // namespace war
