#include "cards/ThreeCardPokerHandRanker.h"

#include "cards/BestSubset.h"
#include "cards/ExchangeSort.h"

// In the order in which equal hands are preferred.
static constexpr std::array<Places<3>, 10> kThreeOfFive = {
    {{0, 1, 2}, {0, 1, 3}, {0, 1, 4}, {0, 2, 3}, {0, 2, 4}, {0, 3, 4}, {1, 2, 3}, {1, 2, 4}, {1, 3, 4}, {2, 3, 4}}};

// Rank indexes.
static constexpr int kAce = 0, kTwo = 1, kThree = 2, kQueen = 11, kKing = 12;

CardHand& ThreeCardPokerHandRanker::CalculateHandRank(CardHand& originHand, bool isAceAlwaysLow) {
  originHand.HandRank = RankCards(originHand, isAceAlwaysLow);
  return originHand;
}

CardHand ThreeCardPokerHandRanker::CalculateHandRank(CardHand&& originHand, bool isAceAlwaysLow) {
  return std::move(CalculateHandRank(originHand, isAceAlwaysLow));
}

int ThreeCardPokerHandRanker::RankCards(const CardRow& cards, bool isAceAlwaysLow) {
  const CardRow hand = cards.Sorted(CardHand::THREE_CARD_HAND_LIMIT);
  const bool isFlush = CheckIsFlush(hand), isStraight = CheckIsStraight(hand, isAceAlwaysLow);
  const int highest = hand.HighestNumber();
  if (isFlush && isStraight) {
    const bool isRoyal = HasCardRank(hand, kAce) && HasCardRank(hand, kKing);
    return (isRoyal ? ThreeCardHandRank::ROYAL_FLUSH_RANK : ThreeCardHandRank::STRAIGHT_FLUSH_RANK) + highest;
  }
  if (CheckThreeOfKind(hand)) return ThreeCardHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(hand);
  if (isFlush) return ThreeCardHandRank::FLUSH_RANK + highest;
  if (isStraight) return ThreeCardHandRank::STRAIGHT_RANK + GetStraightRank(hand);
  if (CheckOnePair(hand)) return ThreeCardHandRank::ONE_PAIR_RANK + GetOnePairRank(hand);
  return highest;
}

CardHand ThreeCardPokerHandRanker::CalculateHandRankFromListCardID(const std::vector<int>& listCardID) {
  if (listCardID.size() <= 3) return CalculateHandRank(CardHand(listCardID), false);
  if (listCardID.size() > 5) return CardHand(listCardID);
  return BestSubset(listCardID, kThreeOfFive, kThreeOfFive.size(),
                    [](const CardRow& cards) { return RankCards(cards, false); });
}

// ---- The cards that make a hand

CardList ThreeCardPokerHandRanker::GetHighestCards(const CardList& handCards, const CardHand& rank) {
  CardHand hand(handCards);
  SortHandRank(hand);
  switch (CardUtils::GetBareHandRank(rank)) {
    case ThreeCardHandRank::HIGH_CARD_RANK:
      return GetHighestCard(hand);
    case ThreeCardHandRank::ONE_PAIR_RANK:
      return GetHighestPair(hand);
    case ThreeCardHandRank::THREE_OF_KIND_RANK:
      return GetHighest3OfKind(hand);
    default:
      return handCards;
  }
}

void ThreeCardPokerHandRanker::SortHandRank(CardHand& hand) {
  const size_t count = std::min<size_t>(hand._listCard.size(), CardHand::THREE_CARD_HAND_LIMIT);
  ExchangeSort(hand._listCard, count, [](const CardPtr& a, const CardPtr& b) { return a->Rank() < b->Rank(); });
}

// ---- The steps of ranking

bool ThreeCardPokerHandRanker::CheckIsFlush(const CardRow& hand) {
  return hand.IsOneSuit(3);
}

bool ThreeCardPokerHandRanker::CheckIsStraight(const CardRow& hand, bool isAceAlwaysLow) {
  if (!HasCardRank(hand, kAce)) return hand.Rank(1) == hand.Rank(0) + 1 && hand.Rank(2) == hand.Rank(1) + 1;
  return (!isAceAlwaysLow && HasCardRank(hand, kKing) && HasCardRank(hand, kQueen)) ||
         (HasCardRank(hand, kTwo) && HasCardRank(hand, kThree));
}

bool ThreeCardPokerHandRanker::CheckThreeOfKind(const CardRow& hand) {
  return hand.Rank(0) == hand.Rank(1) && hand.Rank(1) == hand.Rank(2);
}

int ThreeCardPokerHandRanker::GetThreeOfKindRank(const CardRow& hand) {
  return hand.Number(2);
}

int ThreeCardPokerHandRanker::GetStraightRank(const CardRow& hand) {
  const bool isAceLow = HasCardRank(hand, kAce) && HasCardRank(hand, kTwo);
  return isAceLow ? CardRankNumber::Five : hand.HighestNumber();
}

bool ThreeCardPokerHandRanker::CheckOnePair(const CardRow& hand) {
  return hand.Rank(0) == hand.Rank(1) || hand.Rank(1) == hand.Rank(2) || hand.Rank(0) == hand.Rank(2);
}

bool ThreeCardPokerHandRanker::HasCardRank(const CardRow& hand, int rank) {
  return hand.Rank(0) == rank || hand.Rank(1) == rank || hand.Rank(2) == rank;
}
