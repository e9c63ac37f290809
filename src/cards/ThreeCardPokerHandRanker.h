// Ranks hands of three cards and finds the best three of four or five. The values are those of ThreeCardHandRank.
#pragma once

#include <vector>

#include "cards/CardHandRanker.h"

class ThreeCardPokerHandRanker {
 public:
  // Ranks the first three cards: sets HandRank and returns the same hand, its cards as they were.
  // With `isAceAlwaysLow` ace, king, queen is no straight.
  static CardHand& CalculateHandRank(CardHand& originHand, bool isAceAlwaysLow);
  static CardHand CalculateHandRank(CardHand&& originHand, bool isAceAlwaysLow);
  // The value alone, of the first three cards in any order.
  static int RankCards(const CardRow& cards, bool isAceAlwaysLow);
  // The best three of up to five cards, the first of those that draw. Six or more cards are not ranked.
  static CardHand CalculateHandRankFromListCardID(const std::vector<int>& listCardID);
  // The best of ranked hands, the first one on a draw. Comparing may sort them, see CardHandComparer.
  static CardHand FindHighestHandRankInListHandRank(std::vector<CardHand>& listHandRank) {
    return CardHandRanker::FindHighestHandRankInListHandRank(listHandRank);
  }

  // The caller's own cards that make a ranked hand: the highest one, the pair or the three, else all as they are.
  static CardList GetHighestCards(const CardList& handCards, const CardHand& rank);
  static CardList GetHighestCard(const CardHand& hand) { return CardHandRanker::GetHighestCard(hand); }
  static CardList GetHighestPair(const CardHand& hand) { return CardHandRanker::GetHighestPair(hand); }
  static CardList GetHighest3OfKind(const CardHand& hand) { return CardHandRanker::GetHighest3OfKind(hand); }

  // Sorts the first three cards in place, the ace first.
  static void SortHandRank(CardHand& hand);

  // The steps of ranking. They read the first three cards, sorted.
  static bool CheckIsFlush(const CardRow& hand);
  static bool CheckIsStraight(const CardRow& hand, bool isAceAlwaysLow);
  static bool CheckThreeOfKind(const CardRow& hand);
  static int GetThreeOfKindRank(const CardRow& hand);
  static int GetStraightRank(const CardRow& hand);
  static bool CheckOnePair(const CardRow& hand);
  static int GetOnePairRank(const CardRow& hand) { return hand.PairNumber(); }
  static bool HasCardRank(const CardRow& hand, int rank);
  static CardPtr GetCardHighestRank(const CardHand& hand) { return CardHandRanker::GetCardHighestRank(hand); }
};
