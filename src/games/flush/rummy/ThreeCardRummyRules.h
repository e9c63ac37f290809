// The rules of Three Card Rummy, as functions of cards and stakes alone: whoever has fewer points wins. The dealer
// needs twenty or fewer.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "table/rules/MainBet.h"
#include "table/rules/SideBetResult.h"

namespace flush {

enum class ThreeCardRummyBonusBetWinType { SuitedA23, Point0, Point16, Point7_10, Point11_12, Point13_30, Lose };

struct ThreeCardRummyStakes {
  Decimal ante{}, pairPlus{}, bonus{}, sixCard{};

  Decimal Total() const { return ante + pairPlus + bonus + sixCard; }
};

struct ThreeCardRummyDeal {
  std::vector<int> user, dealer;

  std::vector<int> SixCards() const;
};

struct ThreeCardRummyResult {
  int userPoint = 0, dealerPoint = 0;
  // Seen from the player.
  CardHandCompareResult compare = CardHandCompareResult::Draw;
  bool isDealerQualified = true;
  MainBet ante, raise;

  Decimal Credit() const { return ante.Credit() + raise.Credit(); }
};

class ThreeCardRummyRules {
 public:
  using Deal = ThreeCardRummyDeal;
  using BonusResult = SideBetResultOf<ThreeCardRummyBonusBetWinType>;

  static ThreeCardRummyResult Showdown(const Deal& deal, const Decimal& ante, bool isRaise);
  static SideBetResult PairPlus(const std::vector<int>& cards, const Decimal& bet);
  static BonusResult Bonus(const std::vector<int>& cards, const Decimal& bet);
  static PokerJackpotType JackpotHand(const Deal& deal);

  static int GetPayOutRaise(int points);
  static int GetPayOutPairPlus(int threeCardRank);
  static int GetPayOutBonus(ThreeCardRummyBonusBetWinType winType);
};

}  // namespace flush
