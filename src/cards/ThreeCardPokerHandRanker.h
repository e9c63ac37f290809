// Ranks hands of three cards and finds the best three of four or five. The values are those of ThreeCardHandRank.
#pragma once

#include <vector>

#include "cards/CardHandRanker.h"

class ThreeCardPokerHandRanker : public HandSteps<3> {
 public:
  // Ranks the first three cards: sets HandRank and returns the same hand, its cards as they were.
  // With `isAceAlwaysLow` ace, king, queen is no straight.
  static CardHand& CalculateHandRank(CardHand& originHand, bool isAceAlwaysLow);
  static CardHand CalculateHandRank(CardHand&& originHand, bool isAceAlwaysLow);
  // The value alone, of three cards.
  static int RankCards(const CardTally& cards, bool isAceAlwaysLow);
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

  // A step of ranking, beside those of HandSteps.
  static bool CheckIsStraight(const CardTally& hand, bool isAceAlwaysLow) {
    const bool isAceHigh = hand.Has(CardRankNumber::Ace) && hand.Has(CardRankNumber::King);
    return HandSteps::CheckIsStraight(hand) && !(isAceAlwaysLow && isAceHigh);
  }
};
