/*
 * Gives hands their values, finds the best five of six or seven cards, and picks out the cards
 * that make a ranked hand. Values come from RankCards, which needs only a tally, so the search
 * through subsets can use the same function. Picking goes the other way: the value's category
 * chooses a picker, and the pickers that go by place rely on a hand sorted before, with equal
 * ranks side by side.
 */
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
// With places 0 and 1 fixed, three of the other five are left to choose, which makes ten rows, up
// to {0, 1, 4, 5, 6}.
static constexpr size_t kWithBothOwnCards = 10;

// ---- Ranking

CardHand& CardHandRanker::CalculateHandRank(CardHand& originHand) {
  // Cards past HAND_LIMIT stay in the hand but don't count towards its value.
  originHand.HandRank = RankCards({originHand, CardHand::HAND_LIMIT});
  return originHand;
}

CardHand CardHandRanker::CalculateHandRank(CardHand&& originHand) {
  // The named parameter is an lvalue, so this calls the overload above and not itself. That one
  // returns a reference, so without the move the hand would be copied.
  return std::move(CalculateHandRank(originHand));
}

int CardHandRanker::RankCards(const CardTally& cards) {
  // Without a pair only straights, flushes and high cards are possible. They end here, so the
  // tests below can rely on a pair.
  if (!CheckOnePair(cards)) {
    const bool isFlush = CheckIsFlush(cards), isStraight = CheckIsStraight(cards);
    // Has to come before the straight flush, whose test a royal flush passes too.
    if (CheckRoyalFlush(cards, isFlush, isStraight)) return CardHandRank::ROYAL_FLUSH_RANK;
    // The ace counts 14 here even below a two.
    if (CheckStraightFlush(cards, isFlush, isStraight)) return CardHandRank::STRAIGHT_FLUSH_RANK + cards.Highest();
    if (isFlush) return CardHandRank::FLUSH_RANK + cards.Highest();
    if (isStraight) return CardHandRank::STRAIGHT_RANK + GetStraightRank(cards);
    return cards.Highest();
  }
  if (CheckFourOfKind(cards)) {
    // Five cards of one rank leave no room for another, so an ace among them means that all five
    // are aces. Five kings go on as four of a kind.
    const bool isFiveAces = cards.Held(5) && cards.Has(CardRankNumber::Ace);
    return isFiveAces ? CardHandRank::FIVE_ACES_RANK : CardHandRank::FOUR_OF_KIND_RANK + GetFourOfKindRank(cards);
  }
  // The tests run from the highest category down: a full house also holds three of a kind and a
  // pair, and would be ranked too low if they were asked first.
  if (CheckFullHouse(cards)) return CardHandRank::FULL_HOUSE_RANK + GetFullHouseRank(cards);
  // From several decks.
  if (CheckIsFlush(cards)) return CardHandRank::FLUSH_RANK + cards.Highest();
  if (CheckThreeOfKind(cards)) return CardHandRank::THREE_OF_KIND_RANK + GetThreeOfKindRank(cards);
  if (CheckTwoPair(cards)) return CardHandRank::TWO_PAIR_RANK + GetTwoPairRank(cards);
  return CardHandRank::ONE_PAIR_RANK + GetOnePairRank(cards);
}

PokerHandType CardHandRanker::FindHandTypeFromHand(const CardHand& hand) {
  // The first bound that the value reaches decides, so the entries must stay in falling order. 713
  // misses 800 and reaches 700, four of a kind; 14 reaches none and is a high card.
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
  // The places in the table end at 6, so it can't choose from eight cards.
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
  // Stands in until a hand beats it, and is the result for an empty list.
  CardHand none;
  CardHand* best = &none;
  // Equal values need the full comparison, and only a win replaces the best, so the earlier of two
  // drawn hands stays.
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
  // A straight is worth 400 plus its rank number, so it lies above the bare 400. `cardID` may have
  // six cards at most, because FindBest ranks no list of eight.
  return CalculateHandRankFromListCardID(cards).HandRank > CardHandRank::STRAIGHT_RANK;
}

// ---- The cards that make a hand

static CardList Pick(const CardHand& hand, std::initializer_list<int> places) {
  CardList cards;
  for (const int place : places) cards.push_back(hand.GetCardAtIndex(place));
  return cards;
}

// Goes by number and not by place, so unlike Pick it needs no sorted hand.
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
  const auto isPair = [&](int place) {
    return hand.GetCardAtIndex(place)->Rank() == hand.GetCardAtIndex(place + 1)->Rank();
  };
  // The odd card stands first, last or in the middle. 4 7 7 K K has no pair at place 0, 7 7 K K A
  // has pairs at 0 and 2, and 7 7 9 K K leaves out place 2.
  if (!isPair(0)) return Pick(hand, {1, 2, 3, 4});
  return isPair(2) ? Pick(hand, {0, 1, 2, 3}) : Pick(hand, {0, 1, 3, 4});
}

CardList CardHandRanker::GetHighest3OfKind(const CardHand& hand) {
  return PickNumber(hand, GetThreeOfKindRank(hand));
}

// With several decks there are five.
CardList CardHandRanker::GetHighest4OfKind(const CardHand& hand) {
  if (CardUtils::IsSameRank(hand.GetListCardID())) return hand._listCard;
  // The odd card is either first or last, so the first two cards tell which: 9 9 9 9 K against 4 9
  // 9 9 9.
  return hand.GetCardAtIndex(0)->Rank() == hand.GetCardAtIndex(1)->Rank() ? Pick(hand, {0, 1, 2, 3})
                                                                          : Pick(hand, {1, 2, 3, 4});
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
  // The value belongs to the cards in `rank`. When seven cards are given and five were ranked, the
  // pickers must see those five, or their places would point at the wrong cards.
  CardHand hand(handCards.size() == rank._listCard.size() ? handCards : rank.GetListCardID());
  SortHandRank(hand, true);
  return CardUtils::GetListCardIdFromCard(PickHighest(hand, rank.HandRank).value_or(hand._listCard));
}

CardList CardHandRanker::GetHighestCards(const CardList& handCards, const CardHand& rank) {
  CardHand hand(handCards);
  SortHandRank(hand, false);
  // Only the copy was sorted, so the fallback still has the caller's order.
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
