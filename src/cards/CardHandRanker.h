// Ranks poker hands of up to five cards, and finds the best five of six or seven.
// The values are those of CardHandRank. By custom the player's own two cards come first in a list.
#pragma once

#include <vector>

#include "cards/CardHand.h"
#include "cards/CardHandRank.h"
#include "cards/HandSteps.h"
#include "cards/PokerHandType.h"

class CardHandRanker : public HandSteps<5> {
 public:
  // Ranks one to five cards: sets the hand's HandRank and returns the same hand, its cards as they were.
  static CardHand& CalculateHandRank(CardHand& originHand);
  static CardHand CalculateHandRank(CardHand&& originHand);
  // The value alone, of up to five cards.
  static int RankCards(const CardTally& cards);
  static PokerHandType FindHandTypeFromHand(const CardHand& hand);

  // The best hand of up to seven cards. Up to five are ranked as they are, eight or more not at all.
  // Of hands that draw, the first counts: subsets come in the order of their places in the list. The five
  // cards keep the order of the list, or are sorted by rank number where a comparison of equal values has done so.
  static CardHand CalculateHandRankFromListCardID(const std::vector<int>& listCardID);
  static CardHand CalculateHandRankFromListCard(const CardList& listCard);
  // Only hands that hold both of the first two cards compete.
  static CardHand CalculateHandRankAucklandVariant(const std::vector<int>& listCardID);
  // The best of ranked hands, the first one on a draw. Comparing may sort them, see CardHandComparer.
  static CardHand FindHighestHandRankInListHandRank(std::vector<CardHand>& listHandRank);
  // With the new card the hand is at least a straight.
  static bool IsHaveHigherHandAfterAddNewCard(const std::vector<int>& cardID, int newCardID,
                                              const std::vector<int>& listCardLeft);

  // The cards that make a ranked hand: the highest card, the pair, both pairs, the three or the four; all cards of any
  // other hand. Ids come back lowest first, the ace last, and out of `rank` when it has fewer cards than `handCards`.
  static std::vector<int> GetHighestCards(const std::vector<int>& handCards, const CardHand& rank);
  // The caller's own cards, the ace first; all of them in the caller's order when all make the hand.
  static CardList GetHighestCards(const CardList& handCards, const CardHand& rank);
  // What these pick from, a sorted hand.
  static CardList GetHighestCard(const CardHand& hand);
  static CardList GetHighestPair(const CardHand& hand);
  static CardList GetHighest2Pair(const CardHand& hand);
  static CardList GetHighest3OfKind(const CardHand& hand);
  static CardList GetHighest4OfKind(const CardHand& hand);

  // Sorting in place, lowest first: by rank number with `aceHigh`, else the ace before the two.
  static void SortHandRank(CardHand& hand, bool aceHigh);
  static void SortHandRank(std::vector<int>& listCard, bool aceHigh);
  // Highest first, the ace high.
  static void SortHandRankBackward(std::vector<int>& listCard);

  // More steps of ranking, beside those of HandSteps.
  static bool CheckRoyalFlush(const CardTally& hand, bool isFlush, bool isStraight) {
    return isFlush && isStraight && hand.Has(CardRankNumber::Ace) && hand.Has(CardRankNumber::King);
  }
  static bool CheckStraightFlush(const CardTally&, bool isFlush, bool isStraight) { return isFlush && isStraight; }
  // Some card is a nine.
  static bool CheckSuperRoyalFlush(const CardTally& hand) { return hand.Has(CardRankNumber::Nine); }
};
