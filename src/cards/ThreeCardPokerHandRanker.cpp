#include "cards/ThreeCardPokerHandRanker.h"

#include "cards/BestSubset.h"
#include "cards/ExchangeSort.h"

// In the order in which equal hands are preferred.
static constexpr std::array<Places<3>, 10> kThreeOfFive = {
    {{0, 1, 2}, {0, 1, 3}, {0, 1, 4}, {0, 2, 3}, {0, 2, 4}, {0, 3, 4}, {1, 2, 3}, {1, 2, 4}, {1, 3, 4}, {2, 3, 4}}};

CardHand& ThreeCardPokerHandRanker::CalculateHandRank(CardHand& originHand, bool isAceAlwaysLow) {
  originHand.HandRank = RankCards({originHand, CardHand::THREE_CARD_HAND_LIMIT}, isAceAlwaysLow);
  return originHand;
}

CardHand ThreeCardPokerHandRanker::CalculateHandRank(CardHand&& originHand, bool isAceAlwaysLow) {
  return std::move(CalculateHandRank(originHand, isAceAlwaysLow));
}

int ThreeCardPokerHandRanker::RankCards(const CardTally& cards, bool isAceAlwaysLow) {
  const bool isFlush = CheckIsFlush(cards), isStraight = CheckIsStraight(cards, isAceAlwaysLow);
  if (isFlush && isStraight) {
    const bool isRoyal = cards.Has(CardRankNumber::Ace) && cards.Has(CardRankNumber::King);
    // The ace counts 14 here even below a two.
    return (isRoyal ? ThreeCardHandRank::ROYAL_FLUSH_RANK : ThreeCardHandRank::STRAIGHT_FLUSH_RANK) + cards.Highest();
  }
  if (CheckThreeOfKind(cards)) return ThreeCardHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(cards);
  if (isFlush) return ThreeCardHandRank::FLUSH_RANK + cards.Highest();
  if (isStraight) return ThreeCardHandRank::STRAIGHT_RANK + GetStraightRank(cards);
  if (CheckOnePair(cards)) return ThreeCardHandRank::ONE_PAIR_RANK + GetOnePairRank(cards);
  return cards.Highest();
}

CardHand ThreeCardPokerHandRanker::CalculateHandRankFromListCardID(const std::vector<int>& listCardID) {
  if (listCardID.size() <= 3) return CalculateHandRank(CardHand(listCardID), false);
  if (listCardID.size() > 5) return CardHand(listCardID);
  return BestSubset(listCardID, kThreeOfFive, kThreeOfFive.size(),
                    [](const CardTally& cards) { return RankCards(cards, false); });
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
