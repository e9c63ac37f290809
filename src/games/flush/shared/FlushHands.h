// What the flush games look for in a hand: its longest suit. And what a bet on it brings.
#pragma once

#include "cards/FlushRush.h"
#include "cards/HighCardFlushHandRanker.h"
#include "table/rules/SideBetResult.h"

namespace flush {

using Ids = std::vector<int>;

enum class SuitColour { All, Red, Black };

// The cards of the longest suit; of two suits as long as each other the one with the higher cards.
inline Ids HighestFlush(const Ids& cards, SuitColour colour = SuitColour::All) {
  const HighCardFlushCardHand hand(cards, false);
  return CardUtils::GetListCardIdFromCard(
      HighCardFlushHandRanker::CalculateHandRank(hand, static_cast<int>(colour)).HighestFlush);
}

inline int Length(const Ids& cards) {
  return static_cast<int>(cards.size());
}

inline Ids Join(Ids cards, const Ids& more, size_t count = SIZE_MAX) {
  cards.insert(cards.end(), more.begin(), more.begin() + static_cast<ptrdiff_t>(std::min(count, more.size())));
  return cards;
}

// A bet on the length of a flush or of a run. `BetMoney` is 0 when it wasn't made, or isn't settled yet.
struct FlushBetResult : SideBetResult {
  // The cards that it looked at.
  Ids making{};
  // Where the length isn't all: Same Suit.
  MisStudFlushRushWinType winType = MisStudFlushRushWinType::Lose;

  static FlushBetResult Of(Ids making, const Decimal& bet, int payout) {
    FlushBetResult result;
    result.making = std::move(making);
    if (bet > 0) result.Settle(bet, payout);
    return result;
  }
};

}  // namespace flush
