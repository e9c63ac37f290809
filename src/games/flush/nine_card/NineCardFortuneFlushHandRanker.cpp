#include "games/flush/nine_card/NineCardFortuneFlushHandRanker.h"

#include <algorithm>

#include "cards/CardUtils.h"

namespace flush {

using Ranker = NineCardFortuneFlushHandRanker;

static std::vector<int> IdsOf(const CardList& cards) {
  return CardUtils::GetListCardIdFromCard(cards);
}

// The cards themselves, in the order of their ids.
static CardList Pick(const CardList& cards, const std::vector<int>& ids) {
  CardList picked;
  for (const int id : ids) picked.push_back(*std::ranges::find(cards, id, &Card::ID));
  return picked;
}

HighCardFlushCardHand Ranker::CalculateHandRank(const HighCardFlushCardHand& originHand) {
  constexpr int kAnyColour = 0;
  HighCardFlushCardHand hand = HighCardFlushHandRanker::CalculateHandRank(originHand, kAnyColour);
  const auto suits = FindListFlush(originHand.GetListCardID());
  if (std::ranges::count(suits, hand.HighestFlush.size(), &Ids::size) > 1) SortHandRank(hand.HighestFlush);
  return hand;
}

void Ranker::SortHandRank(CardList& cards) {
  std::ranges::stable_sort(cards, std::greater(), &Card::RankNumber);
}

bool Ranker::HasCardRank(const CardList& cards, int rank) {
  return HasCardRank(IdsOf(cards), rank);
}

CardList Ranker::CalculateStraightFlushHand(const HighCardFlushCardHand& originHand) {
  return Pick(originHand._listCard, CalculateStraightFlushHand(IdsOf(originHand._listCard)));
}

CardList Ranker::FindHighestStraight(const CardList& cards) {
  return Pick(cards, FindHighestStraight(IdsOf(cards), false));
}

CardList Ranker::FindSubStraight(const CardList& hand, bool isHighHand) {
  return Pick(hand, FindSubStraight(IdsOf(hand), isHighHand, false));
}

bool Ranker::CheckIsStraight(const CardList& hand) {
  enum { kAce, kTwo, kThree, kFour, kFive, kTen = 9, kJack, kQueen, kKing };
  const auto hasAll = [&](std::initializer_list<int> ranks) {
    return std::ranges::all_of(ranks, [&](int rank) { return HasCardRank(hand, rank); });
  };
  if (HasCardRank(hand, kAce)) return hasAll({kTen, kJack, kQueen, kKing}) || hasAll({kTwo, kThree, kFour, kFive});
  return std::ranges::adjacent_find(hand, [](const CardPtr& card, const CardPtr& next) {
           return next->Rank() != card->Rank() + 1;
         }) == hand.end();
}

}  // namespace flush
