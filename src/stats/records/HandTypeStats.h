// A record that counts every kind of poker hand. The games differ in when the counts are written.
#pragma once

#include "cards/HandText.h"
#include "stats/records/BaseStatReporter.h"

// Counts the poker hands from two pairs up to the straight flush, beside the royal flushes of its
// base, and turns them into rows of a statistics page. The figures enrol with the record as
// they're constructed, so loading, saving and resetting in the base reach them. A derived record
// sets the base of its page, for which CountedHands can serve, and then calls AddHands.
template <StatWrite kWrite>
class HandTypeStats : public BaseStatReporterPoker {
 public:
  // These outlive a reset that clears the rounds, so a hand can have more counts than there are
  // rounds.
  StatCount _totalStraightFlush{this, "_totalStraightFlush", kWrite, StatReset::Kept};
  StatCount _totalFourOfKind{this, "_totalFourOfKind", kWrite, StatReset::Kept};
  StatCount _totalFullHouse{this, "_totalFullHouse", kWrite, StatReset::Kept};
  StatCount _totalFlush{this, "_totalFlush", kWrite, StatReset::Kept};
  StatCount _totalStraight{this, "_totalStraight", kWrite, StatReset::Kept};
  StatCount _totalThreeOfKind{this, "_totalThreeOfKind", kWrite, StatReset::Kept};
  StatCount _totalTwoPair{this, "_totalTwoPair", kWrite, StatReset::Kept};

  void ReportStraightFlush() { _totalStraightFlush.Add(); }
  void ReportFourOfKind() { _totalFourOfKind.Add(); }
  void ReportFullHouse() { _totalFullHouse.Add(); }
  void ReportFlush() { _totalFlush.Add(); }
  void ReportStraight() { _totalStraight.Add(); }
  void ReportThreeOfKind() { _totalThreeOfKind.Add(); }
  void ReportTwoPair() { _totalTwoPair.Add(); }
  int GetStraightFlushCount() const { return _totalStraightFlush; }
  int GetFourOfKindCount() const { return _totalFourOfKind; }
  int GetFullHouseCount() const { return _totalFullHouse; }
  int GetFlushCount() const { return _totalFlush; }
  int GetStraightCount() const { return _totalStraight; }
  int GetThreeOfKindCount() const { return _totalThreeOfKind; }
  int GetTwoPairCount() const { return _totalTwoPair; }

 protected:
  // From two pairs up.
  int64_t CountedHands() const {
    // Eight counts may each stand at the limit of an int, so their sum needs 64 bits.
    int64_t hands = 0;
    // A braced list needs one type throughout: Get() gives an int, where the bare StatCount would
    // not match.
    for (const int count :
         {GetRoyalFlushCount(), _totalStraightFlush.Get(), _totalFourOfKind.Get(), _totalFullHouse.Get(),
          _totalFlush.Get(), _totalStraight.Get(), _totalThreeOfKind.Get(), _totalTwoPair.Get()})
      hands += count;
    return hands;
  }
  // One pair has no count here, so the caller brings it. Set page.base before the call, because
  // Share takes the whole from it at once.
  void AddHands(StatPage& page, int onePair, bool isHighestFirst) const {
    using enum PokerHandType;
    std::vector<std::pair<PokerHandType, int>> hands = {{RoyalFlush, GetRoyalFlushCount()},
                                                        {StraightFlush, _totalStraightFlush},
                                                        {FourOfKind, _totalFourOfKind},
                                                        {FullHouse, _totalFullHouse},
                                                        {Flush, _totalFlush},
                                                        {Straight, _totalStraight},
                                                        {ThreeOfKind, _totalThreeOfKind},
                                                        {TwoPair, _totalTwoPair},
                                                        {OnePair, onePair}};
    if (!isHighestFirst) std::ranges::reverse(hands);
    // With a base of 200, a count of 3 shows 1.5 percent; with a base of 10, a count of 12 raises
    // the whole to 12.
    for (const auto& [hand, count] : hands) page.Share(Utility::GetHandTypeString(hand, ReporterType), count);
  }
};
