// What video poker counts beyond the common figures: every kind of hand that is paid.
#pragma once

#include "stats/records/HandTypeStats.h"

namespace paytable {

class VideoPokerStats : public HandTypeStats<StatWrite::OnSave> {
 public:
  StatCount _totalJacksOrBetter{this, "_totalJacksOrBetter", StatWrite::OnSave, StatReset::Kept};

  void ReportJacksOrBetter() { _totalJacksOrBetter.Add(); }
  int GetJacksOrBetterCount() const { return _totalJacksOrBetter; }

  void AddRows(StatPage& page) const override { AddHands(page, GetJacksOrBetterCount(), page.isEdition); }
};

}  // namespace paytable
