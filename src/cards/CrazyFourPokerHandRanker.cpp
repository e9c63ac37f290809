/*
 * Turns four cards into one number, a category's base plus a rank, and finds the best four of five
 * or six cards by trying each choice of four. RankCards does the valuing on both paths:
 * CalculateHandRank4Card stores its result in HandRank, while the searches hand it to BestSubset
 * with a table of places. Nothing is kept between calls.
 */
#include "cards/CrazyFourPokerHandRanker.h"

#include "cards/BestSubset.h"

// In the order in which equal hands are preferred, and in which their cards are shown.
static constexpr std::array<Places<4>, 5> kFourOfFive = {
    {{0, 1, 2, 3}, {1, 2, 3, 4}, {0, 1, 2, 4}, {0, 1, 3, 4}, {0, 3, 2, 4}}};
// The first five rows are those of kFourOfFive, so among equal hands one without the sixth card
// wins over one that uses it.
static constexpr std::array<Places<4>, 15> kFourOfSix = {{{0, 1, 2, 3},
                                                          {1, 2, 3, 4},
                                                          {0, 1, 2, 4},
                                                          {0, 1, 3, 4},
                                                          {0, 3, 2, 4},
                                                          {2, 3, 4, 5},
                                                          {1, 2, 3, 5},
                                                          {1, 2, 4, 5},
                                                          {1, 4, 3, 5},
                                                          {0, 1, 2, 5},
                                                          {0, 1, 3, 5},
                                                          {0, 3, 2, 5},
                                                          {0, 1, 4, 5},
                                                          {0, 4, 2, 5},
                                                          {0, 4, 3, 5}}};

CardHand& CrazyFourPokerHandRanker::CalculateHandRank4Card(CardHand& originHand) {
  originHand.HandRank = RankCards(originHand);
  return originHand;
}

CardHand CrazyFourPokerHandRanker::CalculateHandRank4Card(CardHand&& originHand) {
  // The named parameter is an lvalue, so this calls the overload above, not itself. Without the
  // move, the reference it returns would be copied.
  return std::move(CalculateHandRank4Card(originHand));
}

// The first test that holds decides, so the order of the lines matters: three of a kind goes
// before a flush, and a flush before a straight.
int CrazyFourPokerHandRanker::RankCards(const CardTally& cards) {
  const bool isFlush = CheckIsFlush(cards), isStraight = CheckIsStraight(cards);
  if (CheckFourOfKind(cards)) return CrazyFourPokerHandRank::FOUR_OF_KIND + GetFourOfKindRank(cards);
  // The ace counts 14 here even below a two.
  if (isFlush && isStraight) return CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK + cards.Highest();
  if (CheckThreeOfKind(cards)) return CrazyFourPokerHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(cards);
  // Only the top card counts: A-9-5-2 and A-K-Q-3 of one suit both get FLUSH_RANK + 14.
  if (isFlush) return CrazyFourPokerHandRank::FLUSH_RANK + cards.Highest();
  if (isStraight) return CrazyFourPokerHandRank::STRAIGHT_RANK + GetStraightRank(cards);
  if (CheckTwoPair(cards)) return CrazyFourPokerHandRank::TWO_PAIR_RANK + GetTwoPairRank(cards);
  if (CheckOnePair(cards)) return CrazyFourPokerHandRank::ONE_PAIR_RANK + GetOnePairRank(cards);
  // No base is added: K-9-6-2 of mixed suits gives just 13.
  return cards.Highest();
}

CardHand CrazyFourPokerHandRanker::CalculateHand5Card(const std::vector<int>& listCardID) {
  return BestSubset(listCardID, kFourOfFive, kFourOfFive.size(), RankCards);
}

CardHand CrazyFourPokerHandRanker::CalculateHand6Card(const std::vector<int>& listCardID) {
  return BestSubset(listCardID, kFourOfSix, kFourOfSix.size(), RankCards);
}

CardHand CrazyFourPokerHandRanker::GetHigherHandFromListHand(std::vector<CardHand>& cardHands) {
  // Points into the caller's vector, which must not be empty. Only a loss moves it on, so a draw
  // keeps the earlier hand.
  CardHand* best = &cardHands.front();
  // The first one meets itself as well, which sorts it.
  for (CardHand& hand : cardHands)
    if (CardHandComparer::CompareCrazyFourPokerRank(*best, hand) == CardHandCompareResult::Lose) best = &hand;
  return *best;
}
