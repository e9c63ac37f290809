// Ranks hands by their longest group of one suit, and finds the longest runs of ranks.
#pragma once

#include <vector>

#include "cards/CardHandComparer.h"
#include "cards/HighCardFlushCardHand.h"

class HighCardFlushHandRanker {
 public:
  using Ids = std::vector<int>;

  // A new hand over the same cards with its HighestFlush. `color`: 1 only red suits, 2 only black ones, else all.
  static HighCardFlushCardHand CalculateHandRank(const HighCardFlushCardHand& originHand, int color);
  // The longer flush wins, then the higher cards.
  static CardHandCompareResult CompareHand(const HighCardFlushCardHand& hand0, const HighCardFlushCardHand& hand1);
  // The same on ids. Uses the lists up: cards that were equal are gone afterwards.
  static CardHandCompareResult CompareHand(Ids& hand0, Ids& hand1);
  // Highest first, in place.
  static void SortHandRank(Ids& cards);
  // The flush holds a nine or better.
  static bool IsNineHigh(const HighCardFlushCardHand& hand);

  static CardList GetListOfSameSuit(CardSuit suit, const CardList& cards);
  static Ids GetListOfSameSuit(CardSuit suit, const Ids& cards);
  // Clubs, diamonds, hearts and spades, empty ones too.
  static std::vector<Ids> FindListFlush(const Ids& cards);

  // The longest run within one suit: lowest card first for a hand, highest first for ids.
  static Ids CalculateStraightFlushHand(const HighCardFlushCardHand& originHand);
  static Ids CalculateStraightFlushHand(const Ids& originHand);
  // The longest run of at least two ranks, highest card first; with an ace low rather than high if both are as long.
  // `isMultiDeck` steps over repeated ranks.
  static Ids FindHighestStraight(const Ids& listOriginCard, bool isMultiDeck);
  // The same in a list sorted from high to low, with the ace as 14 or, unless `isHighHand`, as 1.
  static Ids FindSubStraight(const Ids& hand, bool isHighHand, bool isMultiDeck);
  // `rank` is a rank index, the ace 0.
  static bool HasCardRank(const Ids& cards, int rank);
};
