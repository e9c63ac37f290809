// What Hi-Lo counts beyond the common figures: the longest row of wins.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace hi_lo {

class HighLowStats : public BaseStatReporter {
 public:
  StatCount _highestStreak{this, "_highestStreak", StatWrite::WithRecord, StatReset::Kept};

  // The length of the current row of wins.
  void ReportHighestStreak(int streak) { _highestStreak.KeepLarger(streak); }
  int GetHighestStreak() const { return _highestStreak; }

  void AddRows(StatPage& page) const override { page.Number("Longest streak: ", GetHighestStreak()); }
};

}  // namespace hi_lo
