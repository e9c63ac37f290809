#include "cards/CardHandComparer.h"

#include <algorithm>

#include "cards/CardHandRanker.h"

template <class Value>
static CardHandCompareResult Compare(Value value0, Value value1) {
  if (value0 == value1) return CardHandCompareResult::Draw;
  return value0 > value1 ? CardHandCompareResult::Win : CardHandCompareResult::Lose;
}

bool CardHandComparer::IsRoyal(int handRank) {
  const int category = CardUtils::GetBareRank(handRank);
  return category == CardHandRank::ROYAL_FLUSH_RANK || category == CardHandRank::SUPER_ROYAL_FLUSH_RANK;
}

bool CardHandComparer::Is1234SecondHighestStraight(const CardHand& hand) {
  return hand.HandRank == CardHandRank::STRAIGHT_RANK + 5;
}

CardHandCompareResult CardHandComparer::ComparePokerRank(CardHand& rank0, CardHand& rank1, bool isThreeCard,
                                                         bool is12345SecondHighestStraight) {
  const int category = CardUtils::GetBareHandRank(rank0);
  if (category != CardUtils::GetBareHandRank(rank1)) return Compare(rank0.HandRank, rank1.HandRank);
  if (IsRoyal(category)) return CardHandCompareResult::Draw;

  if (is12345SecondHighestStraight && category == CardHandRank::STRAIGHT_RANK) {
    const bool isLow0 = Is1234SecondHighestStraight(rank0), isLow1 = Is1234SecondHighestStraight(rank1);
    const int aceHigh = CardHandRank::STRAIGHT_RANK + CardRankNumber::Ace;
    if (isLow0 && isLow1) return CardHandCompareResult::Draw;
    if (isLow0) return rank1.HandRank == aceHigh ? CardHandCompareResult::Lose : CardHandCompareResult::Win;
    if (isLow1 && rank0.HandRank != aceHigh) return CardHandCompareResult::Lose;
  }
  return CompareResultByRankIndex(rank0, rank1, isThreeCard);
}

CardHandCompareResult CardHandComparer::CompareResultByRankIndex(CardHand& rank0, CardHand& rank1, bool) {
  if (rank0.HandRank != rank1.HandRank) return Compare(rank0.HandRank, rank1.HandRank);
  if (WillSort(rank0.HandRank)) return CompareHighestCardSameRank(rank0, rank1);
  return CompareSameValue(rank0.HandRank, rank0, rank1);
}

CardHandCompareResult CardHandComparer::CompareCrazyFourPokerRank(CardHand& rank0, CardHand& rank1) {
  return CompareResultByRankIndex(rank0, rank1, false);
}

CardHand& CardHandComparer::GetHigherHand(CardHand& rank0, CardHand& rank1, CardHandCompareResult& result,
                                          bool isThreeCard) {
  result = ComparePokerRank(rank0, rank1, isThreeCard, false);
  return result == CardHandCompareResult::Lose ? rank1 : rank0;
}

static int NumberOf(const CardPtr& card) {
  return CardUtils::GetCardRankNumber(card->ID(), true, false);
}

CardHandCompareResult CardHandComparer::CompareSameValue(int handRank, const CardTally& cards0,
                                                         const CardTally& cards1) {
  if (WillSort(handRank)) return Compare(cards0.FromTop(), cards1.FromTop());
  const int key = CardUtils::GetSubRank(handRank);
  const CardTally rest0 = cards0.Without(key), rest1 = cards1.Without(key);
  if (CardUtils::GetBareRank(handRank) != CardHandRank::TWO_PAIR_RANK) return Compare(rest0.FromTop(), rest1.FromTop());
  // The lower pair and then the card beside it.
  const int value0 = CardHandRanker::RankCards(rest0), value1 = CardHandRanker::RankCards(rest1);
  return value0 == value1 ? CompareSameValue(value0, rest0, rest1) : Compare(value0, value1);
}

CardHandCompareResult CardHandComparer::CompareHandRankPair(const CardHand& rank0, const CardHand& rank1) {
  return Compare(CardTally(rank0).FromTop(), CardTally(rank1).FromTop());
}

CardHandCompareResult CardHandComparer::CompareHighestCardSameRank(CardHand& hand0, CardHand& hand1) {
  CardHandRanker::SortHandRank(hand0, true);
  CardHandRanker::SortHandRank(hand1, true);
  const CardList &cards0 = hand0._listCard, &cards1 = hand1._listCard;
  for (size_t i = 1; i <= std::min(cards0.size(), cards1.size()); ++i) {
    const int number0 = NumberOf(cards0[cards0.size() - i]), number1 = NumberOf(cards1[cards1.size() - i]);
    if (number0 != number1) return Compare(number0, number1);
  }
  return CardHandCompareResult::Draw;
}

// The hand keeps those of its first `count` cards that have another rank number.
static void KeepOthers(CardHand& hand, size_t count, int cardRankNumber) {
  hand._listCard.resize(std::min(count, hand._listCard.size()));
  std::erase_if(hand._listCard, [&](const CardPtr& card) { return NumberOf(card) == cardRankNumber; });
}

void CardHandComparer::RemoveDuplicateCard(CardHand& rank0, CardHand& rank1, int cardRankNumber) {
  for (CardHand* hand : {&rank0, &rank1}) KeepOthers(*hand, hand->_listCard.size(), cardRankNumber);
}

void CardHandComparer::RemoveDuplicateHighestCard(CardHand& rank0, CardHand& rank1) {
  const size_t count = rank0._listCard.size();
  const int highest = CardUtils::GetMaxRank(rank0.GetListCardID());
  KeepOthers(rank0, count, highest);
  KeepOthers(rank1, count, highest);
}
