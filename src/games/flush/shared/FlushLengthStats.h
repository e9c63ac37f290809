// What the flush tables count beyond the common figures: how long the player's longest flush was.
#pragma once

#include "stats/records/BaseStatReporter.h"

namespace flush {

class FlushLengthStats : public BaseStatReporter {
 public:
  static constexpr int kShortest = 2, kLongest = 7;
  std::array<StatCount, kLongest - kShortest + 1> _listHighFlush{
      StatCount{this, "_highFlush2", StatWrite::WithRecord}, StatCount{this, "_highFlush3", StatWrite::WithRecord},
      StatCount{this, "_highFlush4", StatWrite::WithRecord}, StatCount{this, "_highFlush5", StatWrite::WithRecord},
      StatCount{this, "_highFlush6", StatWrite::WithRecord}, StatCount{this, "_highFlush7", StatWrite::WithRecord}};

  // Up to three cards count as three, more than seven as seven.
  void ReportHighFlush(int count) { _listHighFlush[std::clamp(count, 3, kLongest) - kShortest].Add(); }
  int GetFlushCount(int flush) const {
    return flush < kShortest || flush > kLongest ? 0 : _listHighFlush[flush - kShortest].Get();
  }

  void AddRows(StatPage& page) const override {
    static constexpr const char* kNames[] = {"7-card flush", "6-card flush", "5-card flush", "4-card flush",
                                             "3 or fewer"};
    page.base = 0;  // one game counts folded hands, the other doesn't
    for (const StatCount& count : _listHighFlush) page.base += count;
    for (int i = 0; i < 5; ++i) page.Share(kNames[i], GetFlushCount(kLongest - i));
  }
};

}  // namespace flush
