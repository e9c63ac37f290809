// Ranks hands of four cards and finds the best four of five or six. The values are those of CrazyFourPokerHandRank.
#pragma once

#include <vector>

#include "cards/CardHandRanker.h"

class CrazyFourPokerHandRanker : public HandSteps<4> {
 public:
  // Sets HandRank and returns the same hand, its cards as they were.
  static CardHand& CalculateHandRank4Card(CardHand& originHand);
  static CardHand CalculateHandRank4Card(CardHand&& originHand);
  // The value alone, of four cards.
  static int RankCards(const CardTally& cards);
  // The best four of the first five cards, the first of those that draw.
  static CardHand CalculateHand5Card(const std::vector<int>& listCardID);
  static CardHand CalculateHand6Card(const std::vector<int>& listCardID);
  // The best of at least one ranked hand, the first one on a draw. Comparing may sort them, see CardHandComparer.
  static CardHand GetHigherHandFromListHand(std::vector<CardHand>& cardHands);

  // Sorts the cards in place, the ace first.
  static void SortHandRank(CardHand& hand) { CardHandRanker::SortHandRank(hand, false); }
};
