// Three cards against the dealer's three: each side counts its best two or all of them. The player folds, or raises by
// the ante. Three Card Blackjack plays this, and so does one of the nine variants.
#pragma once

#include "games/blackjack/shared/rules/SideBets.h"

namespace blackjack {

struct ThreeCardResult {
  ThreeCardBlackjackHandRank user, dealer;
  BlackjackResult result = BlackjackResult::LOSE;
  bool isRaise = false, isDealerQualified = false;
  // Without the stakes.
  Decimal anteWinMoney{}, playWinMoney{};
  // What goes back to the bankroll, stakes included.
  Decimal credit{};
};

class ThreeCardRules {
 public:
  using Ids = std::vector<int>;

  // The cards that count are in `listHighestCard`.
  static ThreeCardBlackjackHandRank GetHandRank(const Ids& listCard);
  static ThreeCardResult Settle(const Ids& userCards, const Ids& dealerCards, const Decimal& ante, bool isRaise);
};

}  // namespace blackjack
