#include "cards/HighCardFlushHandRanker.h"

#include <algorithm>

#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

using Ids = HighCardFlushHandRanker::Ids;

static constexpr CardSuit kSuits[] = {CardSuit::Clubs, CardSuit::Diamonds, CardSuit::Hearts, CardSuit::Spades};

static bool HasColor(CardSuit suit, int color) {
  const bool isRed = suit == CardSuit::Diamonds || suit == CardSuit::Hearts;
  return color == 1 ? isRed : color == 2 ? !isRed : true;
}

HighCardFlushCardHand HighCardFlushHandRanker::CalculateHandRank(const HighCardFlushCardHand& originHand, int color) {
  HighCardFlushCardHand hand(originHand._listCard);
  for (const CardSuit suit : kSuits) {
    if (!HasColor(suit, color)) continue;
    CardList flush = GetListOfSameSuit(suit, originHand._listCard);
    Ids best = CardUtils::GetListCardIdFromCard(hand.HighestFlush), ids = CardUtils::GetListCardIdFromCard(flush);
    if (CompareHand(best, ids) == CardHandCompareResult::Lose) hand.HighestFlush = std::move(flush);
  }
  return hand;
}

CardHandCompareResult HighCardFlushHandRanker::CompareHand(const HighCardFlushCardHand& hand0,
                                                           const HighCardFlushCardHand& hand1) {
  Ids ids0 = CardUtils::GetListCardIdFromCard(hand0.HighestFlush);
  Ids ids1 = CardUtils::GetListCardIdFromCard(hand1.HighestFlush);
  return CompareHand(ids0, ids1);
}

CardHandCompareResult HighCardFlushHandRanker::CompareHand(Ids& hand0, Ids& hand1) {
  if (hand0.size() != hand1.size())
    return hand0.size() > hand1.size() ? CardHandCompareResult::Win : CardHandCompareResult::Lose;
  SortHandRank(hand0);
  SortHandRank(hand1);
  const auto number = [](int id) { return CardUtils::GetCardRankNumber(id, true, false); };
  const auto [end0, end1] = std::mismatch(hand0.begin(), hand0.end(), hand1.begin(),
                                          [&](int id0, int id1) { return number(id0) == number(id1); });
  hand0.erase(hand0.begin(), end0);
  hand1.erase(hand1.begin(), end1);
  if (hand0.empty()) return CardHandCompareResult::Draw;
  return number(hand0.front()) > number(hand1.front()) ? CardHandCompareResult::Win : CardHandCompareResult::Lose;
}

void HighCardFlushHandRanker::SortHandRank(Ids& cards) {
  CardHandRanker::SortHandRankBackward(cards);
}

bool HighCardFlushHandRanker::IsNineHigh(const HighCardFlushCardHand& hand) {
  return CardUtils::GetMaxRank(CardUtils::GetListCardIdFromCard(hand.HighestFlush)) >= CardRankNumber::Nine;
}

CardList HighCardFlushHandRanker::GetListOfSameSuit(CardSuit suit, const CardList& cards) {
  CardList same;
  for (const CardPtr& card : cards)
    if (CardUtils::GetCardSuit(card->ID()) == suit) same.push_back(card);
  return same;
}

Ids HighCardFlushHandRanker::GetListOfSameSuit(CardSuit suit, const Ids& cards) {
  return CardUtils::GetListCardHaveSuit(cards, suit);
}

std::vector<Ids> HighCardFlushHandRanker::FindListFlush(const Ids& cards) {
  std::vector<Ids> groups;
  for (const CardSuit suit : kSuits) groups.push_back(GetListOfSameSuit(suit, cards));
  return groups;
}

// ---- Runs

Ids HighCardFlushHandRanker::CalculateStraightFlushHand(const HighCardFlushCardHand& originHand) {
  return CardUtils::FindListHighestStraight(originHand.GetListCardID(), true);
}

Ids HighCardFlushHandRanker::CalculateStraightFlushHand(const Ids& originHand) {
  Ids best;
  for (const CardSuit suit : {CardSuit::Spades, CardSuit::Hearts, CardSuit::Diamonds, CardSuit::Clubs}) {
    Ids run = FindHighestStraight(GetListOfSameSuit(suit, originHand), true);
    if (run.size() > best.size()) best = std::move(run);
  }
  return best;
}

Ids HighCardFlushHandRanker::FindHighestStraight(const Ids& listOriginCard, bool isMultiDeck) {
  if (listOriginCard.size() < 3) return {};
  Ids cards = listOriginCard;
  SortHandRank(cards);
  Ids high = FindSubStraight(cards, true, isMultiDeck);
  if (!CardUtils::IsAce(cards.front())) return high;
  std::rotate(cards.begin(), cards.begin() + 1, cards.end());
  Ids low = FindSubStraight(cards, false, isMultiDeck);
  return low.size() >= high.size() ? low : high;
}

// The run that starts with the card at `start`.
static Ids RunFrom(const Ids& hand, size_t start, bool isHighHand, bool isMultiDeck) {
  const auto number = [&](size_t place) { return CardUtils::GetCardRankNumber(hand[place], isHighHand, false); };
  Ids run = {hand[start]};
  for (size_t next = start + 1; next < hand.size(); ++next) {
    if (number(next - 1) == number(next) + 1) {
      run.push_back(hand[next]);
      continue;
    }
    // In a sorted list the only rank of the run that can come again is the one just taken.
    const bool isRepeated = run.size() > 1 && number(next - 1) == number(next);
    if (!isMultiDeck || !isRepeated) break;
  }
  return run;
}

Ids HighCardFlushHandRanker::FindSubStraight(const Ids& hand, bool isHighHand, bool isMultiDeck) {
  Ids best;
  for (size_t start = 0; start + 1 < hand.size(); ++start) {
    Ids run = RunFrom(hand, start, isHighHand, isMultiDeck);
    if (run.size() > std::max<size_t>(best.size(), 1)) best = std::move(run);
  }
  return best;
}

bool HighCardFlushHandRanker::HasCardRank(const Ids& cards, int rank) {
  return std::any_of(cards.begin(), cards.end(), [&](int id) { return id / 4 == rank; });
}
