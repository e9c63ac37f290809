// What Red Dog counts beyond the common figures: how far the two cards of a won round lay apart, and three of a kind.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace red_dog {

class RedDogStats : public BaseStatReporter {
 public:
  static constexpr int kWidest = 4;
  std::array<StatCount, kWidest> _listSpreadCount{
      StatCount{this, "_spreadCount1", StatWrite::OnSave}, StatCount{this, "_spreadCount2", StatWrite::OnSave},
      StatCount{this, "_spreadCount3", StatWrite::OnSave}, StatCount{this, "_spreadCount4", StatWrite::OnSave}};
  StatCount _3cardMatch{this, "_3cardMatch", StatWrite::OnSave};

  // Wider spreads count as four; there is none below one.
  void ReportSpreadCount(int count) {
    if (count > 0) _listSpreadCount[std::min(count, kWidest) - 1].Add();
  }
  int GetSpreadCount(int spread) const {
    return spread < 1 ? 0 : _listSpreadCount[std::min(spread, kWidest) - 1].Get();
  }
  void Report3CardMatch() { _3cardMatch.Add(); }
  int Get3CardMatch() const { return _3cardMatch; }

  void AddRows(StatPage& page) const override {
    page.Share("Won spreads of 4+: ", GetSpreadCount(4));
    for (int spread = 3; spread > 0; --spread)
      page.Share("Won spreads of " + std::to_string(spread) + ": ", GetSpreadCount(spread));
    page.Share("Three of a kind: ", Get3CardMatch());
  }
};

}  // namespace red_dog
