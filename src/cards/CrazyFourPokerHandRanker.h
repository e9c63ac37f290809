// Ranks hands of four cards and finds the best four of five. The values are those of CrazyFourPokerHandRank.
#pragma once

#include <vector>

#include "cards/CardHandRanker.h"

class CrazyFourPokerHandRanker {
 public:
  // Sets HandRank and returns the same hand, its cards as they were.
  static CardHand& CalculateHandRank4Card(CardHand& originHand);
  static CardHand CalculateHandRank4Card(CardHand&& originHand);
  // The value alone, of the first four cards in any order.
  static int RankCards(const CardRow& cards);
  // The best four of the first five cards, the first of those that draw.
  static CardHand CalculateHand5Card(const std::vector<int>& listCardID);
  // The best of at least one ranked hand, the first one on a draw. Comparing may sort them, see CardHandComparer.
  static CardHand GetHigherHandFromListHand(std::vector<CardHand>& cardHands);

  // Sorts the cards in place, the ace first.
  static void SortHandRank(CardHand& hand) { CardHandRanker::SortHandRank(hand, false); }

  // The steps of ranking. They read four sorted cards.
  static bool CheckIsFlush(const CardRow& hand);
  static bool CheckIsStraight(const CardRow& hand);
  static bool CheckFourOfKind(const CardRow& hand);
  static int GetFourOfKindRank(const CardRow& hand);
  static bool CheckThreeOfKind(const CardRow& hand);
  static int GetThreeOfKindRank(const CardRow& hand);
  static int GetStraightRank(const CardRow& hand);
  static bool CheckTwoPair(const CardRow& hand);
  static int GetTwoPairRank(const CardRow& hand);
  static bool CheckOnePair(const CardRow& hand) { return CardHandRanker::CheckOnePair(hand); }
  static int GetOnePairRank(const CardRow& hand) { return hand.PairNumber(); }
  static bool HasCardRank(const CardRow& hand, int rank) { return hand.HasRank(rank); }
  static CardPtr GetCardHighestRank(const CardHand& hand) { return CardHandRanker::GetCardHighestRank(hand); }
};
