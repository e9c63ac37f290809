// What Ultimate Texas Hold'em counts beyond the common figures: every kind of hand, folded ones too.
#pragma once

#include "stats/records/HandTypeStats.h"

namespace ultimate {

class UltimateStats : public HandTypeStats<StatWrite::AtOnce> {
 public:
  StatCount _totalOnePair{this, "_totalOnePair", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalHighCard{this, "_totalHighCard", StatWrite::AtOnce, StatReset::Kept};

  void ReportOnePair() { _totalOnePair.Add(); }
  void ReportHighCard() { _totalHighCard.Add(); }
  int GetOnePairCount() const { return _totalOnePair; }
  int GetHighCardCount() const { return _totalHighCard; }

  void AddRows(StatPage& page) const override {
    page.base = CountedHands() + GetOnePairCount() + GetHighCardCount();
    AddHands(page, GetOnePairCount(), true);
    if (!page.isEdition)
      page.Share(Utility::GetHandTypeString(PokerHandType::Highcard, ReporterType), GetHighCardCount());
  }
};

}  // namespace ultimate
