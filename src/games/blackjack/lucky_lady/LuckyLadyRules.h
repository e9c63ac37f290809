// The Lucky Lady bet: the player's first two cards make 20 with two ten-value cards, best of all two queens of hearts.
#pragma once

#include "games/blackjack/shared/rules/SideBets.h"

namespace blackjack::lucky_lady {

enum class LuckyLadyWinType { Q_HEART_DEALER_BJ, Q_HEART, MATCH_20, SUITED_20, UNSUITED_20, NONE };
inline constexpr std::array<int, 6> kPays = {1000, 125, 19, 9, 4, 0};

class LuckyLadyRules {
 public:
  static LuckyLadyWinType GetLuckyLadyWinType(int card0, int card1, bool isDealerBlackjack);
  static FamilyBetResult Settle(int card0, int card1, bool isDealerBlackjack, const Decimal& bet);
};

}  // namespace blackjack::lucky_lady
