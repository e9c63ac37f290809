// Ranks hands of Nine Card Fortune Flush by their highest flush, whatever its colour, and finds runs among cards as it
// does among ids. Of a run that isn't there nothing comes back.
// No table asks it: that of Nine Card ranks by HighestFlush.
#pragma once

#include "cards/HighCardFlushHandRanker.h"

namespace flush {

class NineCardFortuneFlushHandRanker : public HighCardFlushHandRanker {
 public:
  // Several suits of one length are compared, and then the highest lies sorted.
  static HighCardFlushCardHand CalculateHandRank(const HighCardFlushCardHand& originHand);

  using HighCardFlushHandRanker::SortHandRank;
  static void SortHandRank(CardList& cards);
  using HighCardFlushHandRanker::HasCardRank;
  static bool HasCardRank(const CardList& cards, int rank);

  // ---- runs, highest card first
  using HighCardFlushHandRanker::CalculateStraightFlushHand;
  static CardList CalculateStraightFlushHand(const HighCardFlushCardHand& originHand);
  // Of sorted cards.
  using HighCardFlushHandRanker::FindHighestStraight;
  static CardList FindHighestStraight(const CardList& cards);
  using HighCardFlushHandRanker::FindSubStraight;
  static CardList FindSubStraight(const CardList& hand, bool isHighHand);
  // With an ace: four cards that reach it from below or above. Without one: each card follows the one before it.
  static bool CheckIsStraight(const CardList& hand);
};

}  // namespace flush
