#include "cards/CrazyFourPokerHandRanker.h"

#include "cards/BestSubset.h"

static constexpr int kCards = 4;
// In the order in which equal hands are preferred, and in which their cards are shown.
static constexpr std::array<Places<4>, 5> kFourOfFive = {
    {{0, 1, 2, 3}, {1, 2, 3, 4}, {0, 1, 2, 4}, {0, 1, 3, 4}, {0, 3, 2, 4}}};

// Rank indexes.
static constexpr int kAce = 0, kTwo = 1, kJack = 10, kQueen = 11, kKing = 12;

CardHand& CrazyFourPokerHandRanker::CalculateHandRank4Card(CardHand& originHand) {
  originHand.HandRank = RankCards(originHand);
  return originHand;
}

CardHand CrazyFourPokerHandRanker::CalculateHandRank4Card(CardHand&& originHand) {
  return std::move(CalculateHandRank4Card(originHand));
}

int CrazyFourPokerHandRanker::RankCards(const CardRow& cards) {
  const CardRow hand = cards.Sorted(kCards);
  const bool isFlush = CheckIsFlush(hand), isStraight = CheckIsStraight(hand);
  if (CheckFourOfKind(hand)) return CrazyFourPokerHandRank::FOUR_OF_KIND + GetFourOfKindRank(hand);
  // The ace counts 14 here even below a two.
  if (isFlush && isStraight) return CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK + hand.HighestNumber();
  if (CheckThreeOfKind(hand)) return CrazyFourPokerHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(hand);
  if (isFlush) return CrazyFourPokerHandRank::FLUSH_RANK + hand.HighestNumber();
  if (isStraight) return CrazyFourPokerHandRank::STRAIGHT_RANK + GetStraightRank(hand);
  if (CheckTwoPair(hand)) return CrazyFourPokerHandRank::TWO_PAIR_RANK + GetTwoPairRank(hand);
  if (CheckOnePair(hand)) return CrazyFourPokerHandRank::ONE_PAIR_RANK + GetOnePairRank(hand);
  return hand.HighestNumber();
}

CardHand CrazyFourPokerHandRanker::CalculateHand5Card(const std::vector<int>& listCardID) {
  return BestSubset(listCardID, kFourOfFive, kFourOfFive.size(), RankCards);
}

CardHand CrazyFourPokerHandRanker::GetHigherHandFromListHand(std::vector<CardHand>& cardHands) {
  CardHand* best = &cardHands.front();
  // The first one meets itself as well, which sorts it.
  for (CardHand& hand : cardHands)
    if (CardHandComparer::CompareCrazyFourPokerRank(*best, hand) == CardHandCompareResult::Lose) best = &hand;
  return *best;
}

// ---- The steps of ranking

bool CrazyFourPokerHandRanker::CheckIsFlush(const CardRow& hand) {
  return hand.IsOneSuit(kCards);
}

bool CrazyFourPokerHandRanker::CheckIsStraight(const CardRow& hand) {
  if (!hand.HasRank(kAce)) return hand.IsRun();
  return (hand.HasRank(kKing) && hand.HasRank(kQueen) && hand.HasRank(kJack)) ||
         (hand.HasRank(kTwo) && hand.HasRank(2) && hand.HasRank(3));
}

bool CrazyFourPokerHandRanker::CheckFourOfKind(const CardRow& hand) {
  return hand.Rank(0) == hand.Rank(1) && hand.Rank(1) == hand.Rank(3);
}

int CrazyFourPokerHandRanker::GetFourOfKindRank(const CardRow& hand) {
  return hand.Number(0);
}

bool CrazyFourPokerHandRanker::CheckThreeOfKind(const CardRow& hand) {
  return hand.Rank(1) == hand.Rank(2) && (hand.Rank(0) == hand.Rank(1) || hand.Rank(2) == hand.Rank(3));
}

int CrazyFourPokerHandRanker::GetThreeOfKindRank(const CardRow& hand) {
  return hand.Number(2);
}

int CrazyFourPokerHandRanker::GetStraightRank(const CardRow& hand) {
  return hand.HasRank(kAce) && hand.HasRank(kTwo) ? CardRankNumber::Five : hand.HighestNumber();
}

bool CrazyFourPokerHandRanker::CheckTwoPair(const CardRow& hand) {
  return hand.Rank(0) == hand.Rank(1) && hand.Rank(2) == hand.Rank(3);
}

int CrazyFourPokerHandRanker::GetTwoPairRank(const CardRow& hand) {
  return std::max(hand.Number(1), hand.Number(3));
}
