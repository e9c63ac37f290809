#include "games/pai_gow/PaigowHands.h"

#include <algorithm>

#include "cards/CardHandRank.h"
#include "cards/CardHandRanker.h"

namespace pai_gow {

static constexpr int kJoker = CardRankNumber::Joker;

bool Worth::Beats(const Worth& other) const {
  if (rank != other.rank) return rank > other.rank;
  return !CardHandComparer::IsRoyal(rank) &&
         CardHandComparer::CompareSameValue(rank, cards, other.cards) == CardHandCompareResult::Win;
}

// Of cards without a joker.
static Worth BestOf(const Ids& cards) {
  const int counted = std::min(5, static_cast<int>(cards.size()));
  Worth best;
  for (unsigned chosen = 0; chosen < 1u << cards.size(); ++chosen) {
    if (std::popcount(chosen) != counted) continue;
    CardTally tally;
    for (size_t i = 0; i < cards.size(); ++i) {
      if (chosen >> i & 1) tally.Add(cards[i]);
    }
    if (const Worth worth{CardHandRanker::RankCards(tally), tally}; worth.Beats(best)) best = worth;
  }
  return best;
}

// Straights, flushes and both are what the joker may complete with any card.
static bool IsOrderedHand(int rank) {
  const int category = CardUtils::GetBareRank(rank);
  return category == CardHandRank::STRAIGHT_RANK || category == CardHandRank::FLUSH_RANK ||
         category == CardHandRank::STRAIGHT_FLUSH_RANK || category == CardHandRank::ROYAL_FLUSH_RANK;
}

// Whether it's the fifth of a suit or of a row. No other card does more for a hand than an ace.
static bool MayComplete(int id, const Ids& cards) {
  const auto isSuited = [=](int card) { return card != kJoker && card % 4 == id % 4; };
  if (std::ranges::count_if(cards, isSuited) >= 4) return true;
  unsigned ranks = 1u << id / 4 | (id < 4) << 13;  // the ace at both ends
  for (const int card : cards) {
    if (card != kJoker) ranks |= 1u << card / 4 | (card < 4) << 13;
  }
  return ranks & ranks >> 1 & ranks >> 2 & ranks >> 3 & ranks >> 4;
}

// In a straight any suit will do: it takes that of its neighbour.
static int InSuitOfNeighbour(int id, const Ids& cards) {
  for (const int step : {-1, 1}) {
    for (const int card : cards) {
      const int rank = CardUtils::GetCardRankNumber(id, true, false) + step;
      const int suited = id / 4 * 4 + card % 4;
      if (CardUtils::GetCardRankNumber(card, true, false) == rank && !CardUtils::HasCardID(suited, cards))
        return suited;
    }
  }
  return id;
}

int PaigowHands::JokerCard(const Ids& cards) {
  Ids played = cards;
  const auto joker = std::ranges::find(played, kJoker);
  if (joker == played.end()) return -1;

  int best = 0;
  while (best < 4 && CardUtils::HasCardID(best, cards)) ++best;
  best %= 4;  // the fifth ace
  if (cards.size() < 5) return best;
  *joker = best;
  Worth worth = BestOf(played);
  for (int id = 0; id < kJoker; ++id) {
    if (CardUtils::HasCardID(id, cards) || !MayComplete(id, cards)) continue;
    *joker = id;
    const Worth other = BestOf(played);
    if (!IsOrderedHand(other.rank) || !other.Beats(worth)) continue;
    worth = other;
    best = id;
  }
  return CardUtils::GetBareRank(worth.rank) == CardHandRank::STRAIGHT_RANK ? InSuitOfNeighbour(best, cards) : best;
}

Ids PaigowHands::TransformJoker(const Ids& cards) {
  Ids played = cards;
  std::ranges::replace(played, kJoker, JokerCard(cards));
  return played;
}

CardHand PaigowHands::Rank(const Ids& cards, bool isWheelHigh) {
  CardHand hand = CardHandRanker::CalculateHandRankFromListCardID(TransformJoker(cards));
  const bool makesSix = hand.HandRank == CardHandRank::STRAIGHT_RANK + CardRankNumber::Six;
  if (!isWheelHigh || !makesSix || cards.size() != 5 || !CardUtils::HasJokerRank(cards)) return hand;
  Ids wheel = cards;
  std::ranges::replace(wheel, kJoker, 0);
  const CardHand asAce = CardHandRanker::CalculateHandRankFromListCardID(wheel);
  return CardHandComparer::Is1234SecondHighestStraight(asAce) ? asAce : hand;
}

Worth PaigowHands::WorthOf(const Ids& cards) {
  return BestOf(CardUtils::HasJokerRank(cards) ? TransformJoker(cards) : cards);
}

Ids PaigowHands::MakingCards(const Ids& cards) {
  const CardHand hand = Rank(cards);
  Ids making = CardHandRanker::GetHighestCards(hand.GetListCardID(), hand);
  // A fifth ace has the id of another one.
  const auto joker = std::ranges::find(making, JokerCard(cards));
  if (joker != making.end()) *joker = kJoker;
  return making;
}

bool PaigowHands::IsQualified(const Worth& back, const Worth& front) {
  const bool areSingles = back.rank == front.rank && back.rank < CardHandRank::ONE_PAIR_RANK;
  if (!areSingles) return back.Beats(front);
  // Only as many cards count as both have.
  return back.cards.Without(back.rank).Highest() > front.cards.Without(front.rank).Highest();
}

bool PaigowHands::IsSevenCardStraightFlush(const Ids& cards) {
  Ids suited = cards;
  std::erase(suited, kJoker);
  if (cards.size() != 7 || !CardUtils::IsSameSuit(suited)) return false;
  const auto isWithinSeven = [&](bool aceHigh) {
    const auto [low, high] =
        std::ranges::minmax(suited, {}, [=](int card) { return CardUtils::GetCardRankNumber(card, aceHigh, false); });
    return CardUtils::GetCardRankNumber(high, aceHigh, false) - CardUtils::GetCardRankNumber(low, aceHigh, false) < 7;
  };
  return isWithinSeven(true) || isWithinSeven(false);
}

}  // namespace pai_gow
