#include "cards/CardHandRanker.h"

#include <algorithm>

#include "cards/BestSubset.h"
#include "cards/ExchangeSort.h"

// In the order in which equal hands are preferred. The first ten hold both of the player's own cards.
static constexpr std::array<Places<5>, 21> kFiveOfSeven = {
    {{0, 1, 2, 3, 4}, {0, 1, 2, 3, 5}, {0, 1, 2, 3, 6}, {0, 1, 2, 4, 5}, {0, 1, 2, 4, 6}, {0, 1, 2, 5, 6},
     {0, 1, 3, 4, 5}, {0, 1, 3, 4, 6}, {0, 1, 3, 5, 6}, {0, 1, 4, 5, 6}, {0, 2, 3, 4, 5}, {0, 2, 3, 4, 6},
     {0, 2, 3, 5, 6}, {0, 2, 4, 5, 6}, {0, 3, 4, 5, 6}, {1, 2, 3, 4, 5}, {1, 2, 3, 4, 6}, {1, 2, 3, 5, 6},
     {1, 2, 4, 5, 6}, {1, 3, 4, 5, 6}, {2, 3, 4, 5, 6}}};
static constexpr size_t kWithBothOwnCards = 10;

// Rank indexes.
static constexpr int kAce = 0, kTen = 9, kJack = 10, kQueen = 11, kKing = 12;

// ---- Ranking

CardHand& CardHandRanker::CalculateHandRank(CardHand& originHand) {
  originHand.HandRank = RankCards(originHand);
  return originHand;
}

CardHand CardHandRanker::CalculateHandRank(CardHand&& originHand) {
  return std::move(CalculateHandRank(originHand));
}

int CardHandRanker::RankCards(const CardRow& cards) {
  const CardRow hand = cards.Sorted(CardHand::HAND_LIMIT);
  const bool isFlush = CheckIsFlush(hand), isStraight = CheckIsStraight(hand);
  if (hand.Rank(4) == kAce) return CardHandRank::FIVE_ACES_RANK;
  if (CheckRoyalFlush(hand, isFlush, isStraight)) return CardHandRank::ROYAL_FLUSH_RANK;
  // The ace counts 14 here even below a two.
  if (CheckStraightFlush(hand, isFlush, isStraight)) return CardHandRank::STRAIGHT_FLUSH_RANK + hand.HighestNumber();
  if (CheckFourOfKind(hand)) return CardHandRank::FOUR_OF_KIND_RANK + GetFourOfKindRank(hand);
  if (CheckFullHouse(hand)) return CardHandRank::FULL_HOUSE_RANK + GetFullHouseRank(hand);
  if (isFlush) return CardHandRank::FLUSH_RANK + hand.HighestNumber();
  if (isStraight) return CardHandRank::STRAIGHT_RANK + GetStraightRank(hand);
  if (CheckThreeOfKind(hand)) return CardHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(hand);
  if (CheckTwoPair(hand)) return CardHandRank::TWO_PAIR_RANK + GetTwoPairRank(hand);
  if (CheckOnePair(hand)) return CardHandRank::ONE_PAIR_RANK + GetOnePairRank(hand);
  return hand.HighestNumber();
}

PokerHandType CardHandRanker::FindHandTypeFromHand(const CardHand& hand) {
  static constexpr std::pair<int, PokerHandType> kLowestOf[] = {
      {CardHandRank::FIVE_ACES_RANK, PokerHandType::FiveAce},
      {CardHandRank::SUPER_ROYAL_FLUSH_RANK, PokerHandType::SuperRoyal},
      {CardHandRank::ROYAL_FLUSH_RANK, PokerHandType::RoyalFlush},
      {CardHandRank::STRAIGHT_FLUSH_RANK, PokerHandType::StraightFlush},
      {CardHandRank::FOUR_OF_KIND_RANK, PokerHandType::FourOfKind},
      {CardHandRank::FULL_HOUSE_RANK, PokerHandType::FullHouse},
      {CardHandRank::FLUSH_RANK, PokerHandType::Flush},
      {CardHandRank::STRAIGHT_RANK, PokerHandType::Straight},
      {CardHandRank::THREE_OF_KIND_RANK, PokerHandType::ThreeOfKind},
      {CardHandRank::TWO_PAIR_RANK, PokerHandType::TwoPair},
      {CardHandRank::ONE_PAIR_RANK, PokerHandType::OnePair}};
  for (const auto& [lowest, type] : kLowestOf)
    if (hand.HandRank >= lowest) return type;
  return PokerHandType::Highcard;
}

int CardHandRank::SimplifiedHandRank(const CardHand& hand) {
  const int category = CardUtils::GetBareHandRank(hand);
  return (category >= ONE_PAIR_RANK && category <= ROYAL_FLUSH_RANK) || category == SUPER_ROYAL_FLUSH_RANK ? category
                                                                                                           : 0;
}

// ---- The best of several hands

static CardHand FindBest(const std::vector<int>& ids, size_t subsetCount) {
  if (ids.size() <= 5) return CardHandRanker::CalculateHandRank(CardHand(ids));
  if (ids.size() > 7) return CardHand(ids);
  return BestSubset(ids, kFiveOfSeven, subsetCount, CardHandRanker::RankCards);
}

CardHand CardHandRanker::CalculateHandRankFromListCardID(const std::vector<int>& listCardID) {
  return FindBest(listCardID, kFiveOfSeven.size());
}

CardHand CardHandRanker::CalculateHandRankFromListCard(const CardList& listCard) {
  return CalculateHandRankFromListCardID(CardUtils::GetListCardIdFromCard(listCard));
}

CardHand CardHandRanker::CalculateHandRankAucklandVariant(const std::vector<int>& listCardID) {
  return FindBest(listCardID, kWithBothOwnCards);
}

CardHand CardHandRanker::FindHighestHandRankInListHandRank(std::vector<CardHand>& listHandRank) {
  CardHand none;
  CardHand* best = &none;
  for (CardHand& hand : listHandRank)
    if (hand.HandRank > best->HandRank ||
        (hand.HandRank == best->HandRank &&
         CardHandComparer::ComparePokerRank(hand, *best, false, false) == CardHandCompareResult::Win))
      best = &hand;
  return *best;
}

bool CardHandRanker::IsHaveHigherHandAfterAddNewCard(const std::vector<int>& cardID, int newCardID,
                                                     const std::vector<int>&) {
  std::vector<int> cards = cardID;
  cards.push_back(newCardID);
  return CalculateHandRankFromListCardID(cards).HandRank > CardHandRank::STRAIGHT_RANK;
}

// ---- The cards that make a hand

static CardList Pick(const CardHand& hand, std::initializer_list<int> places) {
  CardList cards;
  for (const int place : places) cards.push_back(hand.GetCardAtIndex(place));
  return cards;
}

static CardList PickNumber(const CardHand& hand, int number) {
  CardList cards;
  for (const CardPtr& card : hand._listCard)
    if (card->RankNumber() == number) cards.push_back(card);
  return cards;
}

CardList CardHandRanker::GetHighestCard(const CardHand& hand) {
  return hand._listCard.empty() ? CardList() : CardList{GetCardHighestRank(hand)};
}

CardList CardHandRanker::GetHighestPair(const CardHand& hand) {
  return PickNumber(hand, GetOnePairRank(hand));
}

CardList CardHandRanker::GetHighest2Pair(const CardHand& hand) {
  const CardRow row = hand;
  if (row.Rank(0) != row.Rank(1)) return Pick(hand, {1, 2, 3, 4});
  return row.Rank(2) == row.Rank(3) ? Pick(hand, {0, 1, 2, 3}) : Pick(hand, {0, 1, 3, 4});
}

CardList CardHandRanker::GetHighest3OfKind(const CardHand& hand) {
  return PickNumber(hand, GetThreeOfKindRank(hand));
}

CardList CardHandRanker::GetHighest4OfKind(const CardHand& hand) {
  const CardRow row = hand;
  return row.Rank(0) == row.Rank(1) ? Pick(hand, {0, 1, 2, 3}) : Pick(hand, {1, 2, 3, 4});
}

// Nothing when all cards make the hand.
static std::optional<CardList> PickHighest(const CardHand& sorted, int handRank) {
  switch (CardUtils::GetBareRank(handRank)) {
    case CardHandRank::HIGH_CARD_RANK:
      return CardHandRanker::GetHighestCard(sorted);
    case CardHandRank::ONE_PAIR_RANK:
      return CardHandRanker::GetHighestPair(sorted);
    case CardHandRank::TWO_PAIR_RANK:
      return CardHandRanker::GetHighest2Pair(sorted);
    case CardHandRank::THREE_OF_KIND_RANK:
      return CardHandRanker::GetHighest3OfKind(sorted);
    case CardHandRank::FOUR_OF_KIND_RANK:
      return CardHandRanker::GetHighest4OfKind(sorted);
    default:
      return std::nullopt;
  }
}

std::vector<int> CardHandRanker::GetHighestCards(const std::vector<int>& handCards, const CardHand& rank) {
  CardHand hand(handCards.size() == rank._listCard.size() ? handCards : rank.GetListCardID());
  SortHandRank(hand, true);
  return CardUtils::GetListCardIdFromCard(PickHighest(hand, rank.HandRank).value_or(hand._listCard));
}

CardList CardHandRanker::GetHighestCards(const CardList& handCards, const CardHand& rank) {
  CardHand hand(handCards);
  SortHandRank(hand, false);
  return PickHighest(hand, rank.HandRank).value_or(handCards);
}

// ---- Sorting

void CardHandRanker::SortHandRank(CardHand& hand, bool aceHigh) {
  CardList& cards = hand._listCard;
  ExchangeSort(cards, cards.size(), [&](const CardPtr& a, const CardPtr& b) {
    return aceHigh ? a->RankNumber() < b->RankNumber() : a->Rank() < b->Rank();
  });
}

void CardHandRanker::SortHandRank(std::vector<int>& listCard, bool aceHigh) {
  ExchangeSort(listCard, listCard.size(), [&](int a, int b) {
    return CardUtils::GetCardRankNumber(a, aceHigh, false) < CardUtils::GetCardRankNumber(b, aceHigh, false);
  });
}

void CardHandRanker::SortHandRankBackward(std::vector<int>& listCard) {
  ExchangeSort(listCard, listCard.size(), [](int a, int b) {
    return CardUtils::GetCardRankNumber(a, true, false) > CardUtils::GetCardRankNumber(b, true, false);
  });
}

// ---- The steps of ranking

bool CardHandRanker::CheckIsFlush(const CardRow& hand) {
  return hand.IsOneSuit(CardHand::HAND_LIMIT);
}

static bool IsAceToTen(const CardRow& hand) {
  return hand.HasRank(kKing) && hand.HasRank(kQueen) && hand.HasRank(kJack) && hand.HasRank(kTen);
}

static bool IsAceToFive(const CardRow& hand) {
  return hand.HasRank(1) && hand.HasRank(2) && hand.HasRank(3) && hand.HasRank(4);
}

bool CardHandRanker::CheckIsStraight(const CardRow& hand) {
  return hand.HasRank(kAce) ? IsAceToTen(hand) || IsAceToFive(hand) : hand.IsRun();
}

bool CardHandRanker::CheckRoyalFlush(const CardRow& hand, bool isFlush, bool isStraight) {
  return isFlush && isStraight && hand.HasRank(kAce) && hand.HasRank(kKing);
}

bool CardHandRanker::CheckStraightFlush(const CardRow&, bool isFlush, bool isStraight) {
  return isFlush && isStraight;
}

bool CardHandRanker::CheckFourOfKind(const CardRow& hand) {
  return hand.Rank(1) == hand.Rank(hand.Rank(0) == hand.Rank(1) ? 3 : 4);
}

int CardHandRanker::GetFourOfKindRank(const CardRow& hand) {
  return hand.Number(hand.Rank(0) == hand.Rank(1) ? 0 : 2);
}

bool CardHandRanker::CheckFullHouse(const CardRow& hand) {
  return hand.Rank(0) == hand.Rank(1) && hand.Rank(3) == hand.Rank(4) &&
         (hand.Rank(1) == hand.Rank(2)) != (hand.Rank(2) == hand.Rank(3));
}

int CardHandRanker::GetFullHouseRank(const CardRow& hand) {
  return hand.Number(hand.Rank(1) == hand.Rank(2) ? 0 : 2);
}

int CardHandRanker::GetStraightRank(const CardRow& hand) {
  if (hand.HasRank(kAce) && IsAceToTen(hand)) return CardRankNumber::Ace;
  if (hand.HasRank(kAce) && IsAceToFive(hand)) return CardRankNumber::Five;
  return hand.HighestNumber();
}

bool CardHandRanker::CheckThreeOfKind(const CardRow& hand) {
  for (int i = 0; i < 3; ++i)
    if (hand.Rank(i) == hand.Rank(i + 1) && hand.Rank(i) == hand.Rank(i + 2)) return true;
  return false;
}

int CardHandRanker::GetThreeOfKindRank(const CardRow& hand) {
  return hand.Number(2);
}

bool CardHandRanker::CheckTwoPair(const CardRow& hand) {
  const bool isPair01 = hand.Rank(0) == hand.Rank(1), isPair34 = hand.Rank(3) == hand.Rank(4);
  return (isPair01 && (isPair34 || hand.Rank(2) == hand.Rank(3))) || (isPair34 && hand.Rank(1) == hand.Rank(2));
}

int CardHandRanker::GetTwoPairRank(const CardRow& hand) {
  return std::max(hand.Number(1), hand.Number(3));
}

bool CardHandRanker::CheckOnePair(const CardRow& hand) {
  for (int i = 1; i < hand.Count(); ++i)
    if (hand.Rank(i) == hand.Rank(i - 1)) return true;
  return false;
}

bool CardHandRanker::CheckSuperRoyalFlush(const CardRow& hand) {
  return hand.HasRank(CardRankNumber::Nine - 1);
}

CardPtr CardHandRanker::GetCardHighestRank(const CardHand& hand) {
  return *std::max_element(hand._listCard.begin(), hand._listCard.end(),
                           [](const CardPtr& a, const CardPtr& b) { return a->RankNumber() < b->RankNumber(); });
}
