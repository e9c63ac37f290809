// The rules of Poker War, as functions of cards and stakes alone. One card against the better of the dealer's two; the
// player may double the ante unseen, and may buy another card for an ante before. A bought card's price comes back with
// a win or a tie.
#pragma once

#include "cards/CardHandComparer.h"
#include "table/rules/MainBet.h"
#include "table/rules/SideBetResult.h"

namespace dealer {

enum class PokerWarAction { Stand, Raise, Trade };
enum class PokerWarPerfectMatchType { PerfectBothCard, BothCard, PerfectOneCard, OneCard, NoMatch };

using PerfectMatchResult = SideBetResultOf<PokerWarPerfectMatchType>;

struct PokerWarStakes {
  Decimal ante{}, perfectMatch{};
  // One more ante each.
  bool isRaise = false, isTrade = false;

  // What the deal takes.
  Decimal Total() const { return ante + perfectMatch; }
};

struct PokerWarDeal {
  int user = 0;
  int dealer[2] = {};
};

struct PokerWarResult {
  // Seen from the player.
  CardHandCompareResult compare = CardHandCompareResult::Draw;
  // The dealer's card that counts: the second one, when both are worth the same.
  int dealerCard = 0;
  MainBet ante, raise, trade;
  PerfectMatchResult perfectMatch;

  Decimal Credit() const { return ante.Credit() + raise.Credit() + trade.Credit() + perfectMatch.Credit(); }
};

class PokerWarRules {
 public:
  static PokerWarResult Showdown(const PokerWarDeal& deal, const PokerWarStakes& stakes);
  static PokerWarPerfectMatchType GetPerfectMatchType(const PokerWarDeal& deal);
  static int GetPerfectMatchPayout(PokerWarPerfectMatchType type);
};

}  // namespace dealer
