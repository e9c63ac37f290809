// Ranks poker hands of up to five cards, and finds the best five of six or seven.
// The values are those of CardHandRank. By custom the player's own two cards come first in a list.
#pragma once

#include <vector>

#include "cards/CardHand.h"
#include "cards/CardHandRank.h"
#include "cards/CardRow.h"
#include "cards/PokerHandType.h"

class CardHandRanker {
 public:
  // Ranks one to five cards: sets the hand's HandRank and returns the same hand, its cards as they were.
  static CardHand& CalculateHandRank(CardHand& originHand);
  static CardHand CalculateHandRank(CardHand&& originHand);
  // The value alone, of the first five cards in any order.
  static int RankCards(const CardRow& cards);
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

  // The steps of ranking. They read five cards sorted with the ace first, empty places filled with null cards.
  static bool CheckIsFlush(const CardRow& hand);
  static bool CheckIsStraight(const CardRow& hand);
  static bool CheckRoyalFlush(const CardRow& hand, bool isFlush, bool isStraight);
  static bool CheckStraightFlush(const CardRow& hand, bool isFlush, bool isStraight);
  static bool CheckFourOfKind(const CardRow& hand);
  static int GetFourOfKindRank(const CardRow& hand);
  static bool CheckFullHouse(const CardRow& hand);
  static int GetFullHouseRank(const CardRow& hand);
  static int GetStraightRank(const CardRow& hand);
  static bool CheckThreeOfKind(const CardRow& hand);
  static int GetThreeOfKindRank(const CardRow& hand);
  static bool CheckTwoPair(const CardRow& hand);
  static int GetTwoPairRank(const CardRow& hand);
  static bool CheckOnePair(const CardRow& hand);
  static int GetOnePairRank(const CardRow& hand) { return hand.PairNumber(); }
  static bool HasCardRank(const CardRow& hand, int rank) { return hand.HasRank(rank); }
  // Some card is a nine.
  static bool CheckSuperRoyalFlush(const CardRow& hand);
  // The first card of the highest rank number; the hand must hold a card.
  static CardPtr GetCardHighestRank(const CardHand& hand);
};
