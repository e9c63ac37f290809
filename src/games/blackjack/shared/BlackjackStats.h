// What the blackjack tables count beyond the common figures.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace blackjack {

class BlackjackStats : public BaseStatReporter {
 public:
  StatCount _totalBlackjack{this, "_totalBlackjack", StatWrite::OnSave};
  StatCount _totalBusted{this, "_totalBusted", StatWrite::OnSave};
  StatCount _totalSurrender{this, "_totalSurrender", StatWrite::OnSave};

  void ReportBlackjack() { _totalBlackjack.Add(); }
  void ReportBusted() { _totalBusted.Add(); }
  void ReportSurrender() { _totalSurrender.Add(); }
  int GetBlackjackCount() const { return _totalBlackjack; }
  int GetBusted() const { return _totalBusted; }
  int GetSurrenderCount() const { return _totalSurrender; }

  void AddRows(StatPage& page) const override {
    page.Share("Blackjack: ", GetBlackjackCount());
    if (ReporterType != GameType::CARIBBEAN_BLACKJACK) page.Share("Surrender: ", GetSurrenderCount());
    page.Share("Busted: ", GetBusted());
  }
};

}  // namespace blackjack
