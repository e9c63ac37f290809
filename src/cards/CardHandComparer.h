// Decides which of two ranked hands is better.
// Comparing equal values sorts the cards of both hands, lowest rank first, except for one pair, two pair and three of a
// kind. That order is what a table then shows.
#pragma once

#include "cards/CardHand.h"
#include "cards/CardTally.h"

// Seen from the first hand.
enum class CardHandCompareResult { Win, Lose, Draw };

class CardHandComparer {
 public:
  // `isThreeCard` changes nothing. With `is12345SecondHighestStraight` ace to five comes right below ace to ten.
  static CardHandCompareResult ComparePokerRank(CardHand& rank0, CardHand& rank1, bool isThreeCard,
                                                bool is12345SecondHighestStraight);
  // By value, then by the other cards.
  static CardHandCompareResult CompareResultByRankIndex(CardHand& rank0, CardHand& rank1, bool isThreeCard);
  // For hands of four cards.
  static CardHandCompareResult CompareCrazyFourPokerRank(CardHand& rank0, CardHand& rank1);
  // The better hand, the first one on a draw.
  static CardHand& GetHigherHand(CardHand& rank0, CardHand& rank1, CardHandCompareResult& result, bool isThreeCard);
  // The hand is the plain straight from ace to five.
  static bool Is1234SecondHighestStraight(const CardHand& hand);

  // Card by card from the top. A hand that runs out of cards loses to one that still has a real card.
  static CardHandCompareResult CompareHandRankPair(const CardHand& rank0, const CardHand& rank1);
  // The same, but once a hand has run out of cards it's a draw. Sorts both hands.
  static CardHandCompareResult CompareHighestCardSameRank(CardHand& hand0, CardHand& hand1);

  // ---- For rankers, which compare cards before there is a hand.
  // What decides between two hands of one value. Sorts nothing.
  static CardHandCompareResult CompareSameValue(int handRank, const CardTally& cards0, const CardTally& cards1);
  // Two hands of this value draw, whatever their cards.
  static bool IsRoyal(int handRank);
  // Comparing two hands of this value sorts them.
  static bool WillSort(int handRank) { return handRank < 100 || handRank >= 400; }

  // Each hand loses its cards of that rank number, or of the highest one that the first hand has.
  static void RemoveDuplicateCard(CardHand& rank0, CardHand& rank1, int cardRankNumber);
  static void RemoveDuplicateHighestCard(CardHand& rank0, CardHand& rank1);
};
