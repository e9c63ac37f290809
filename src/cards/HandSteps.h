// What a hand of `kSize` cards has. These are the steps of the rankers, each of which puts them in its own order.
// Keys are rank numbers.
#pragma once

#include <algorithm>

#include "cards/CardTally.h"

template <int kSize>
class HandSteps {
  using Ranks = CardTally::Ranks;

 public:
  static bool CheckIsFlush(const CardTally& hand) { return hand.Cards() == kSize && hand.IsOneSuit(); }
  // An ace stands above the king or below the two. A joker stands above the king.
  static bool CheckIsStraight(const CardTally& hand) {
    const Ranks ranks = hand.Held(1);
    const Ranks lowest = ranks & -ranks;
    return ranks && (ranks == lowest * kInARow<kSize> || ranks == kAceLow || ranks == kJokerHigh);
  }
  static bool CheckFourOfKind(const CardTally& hand) { return hand.Held(4); }
  static bool CheckFullHouse(const CardTally& hand) { return CheckThreeOfKind(hand) && CheckTwoPair(hand); }
  static bool CheckThreeOfKind(const CardTally& hand) { return hand.Held(3); }
  static bool CheckTwoPair(const CardTally& hand) { return std::popcount(hand.Held(2)) == 2; }
  static bool CheckOnePair(const CardTally& hand) { return hand.Held(2); }

  // 5 when the ace is low, whatever the size of the hand.
  static int GetStraightRank(const CardTally& hand) { return hand.Held(1) == kAceLow ? 5 : hand.Highest(); }
  static int GetFourOfKindRank(const CardTally& hand) { return CardTally::Highest(hand.Held(4)); }
  static int GetFullHouseRank(const CardTally& hand) { return GetThreeOfKindRank(hand); }
  static int GetThreeOfKindRank(const CardTally& hand) { return CardTally::Highest(hand.Held(3)); }
  static int GetTwoPairRank(const CardTally& hand) { return CardTally::Highest(hand.Held(2)); }
  static int GetOnePairRank(const CardTally& hand) { return CardTally::Highest(hand.Held(2)); }

  // `rank` is a rank index, the ace 0.
  static bool HasCardRank(const CardTally& hand, int rank) {
    return hand.Has(CardUtils::GetCardRankNumber(rank * 4, true, false));
  }
  // The first card of the highest rank number; the hand must hold a card.
  static CardPtr GetCardHighestRank(const CardHand& hand) {
    return *std::max_element(hand._listCard.begin(), hand._listCard.end(),
                             [](const CardPtr& a, const CardPtr& b) { return a->RankNumber() < b->RankNumber(); });
  }

 private:
  // Times the bit of the lowest rank it gives the bits of that many ranks.
  template <int kCards>
  static constexpr Ranks kInARow = ((Ranks(1) << 4 * kCards) - 1) / 0xF;
  static constexpr Ranks One(int number) { return Ranks(8) << 4 * number; }

  static constexpr Ranks kAceLow = One(CardRankNumber::Ace) | One(CardRankNumber::Two) * kInARow<kSize - 1>;
  static constexpr Ranks kJokerHigh = One(0) | One(CardRankNumber::King - kSize + 2) * kInARow<kSize - 1>;
};
