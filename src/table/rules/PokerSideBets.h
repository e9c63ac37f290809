// The side bets that the poker tables share, as functions of cards, stake and pay tables alone. Of a bet that wasn't
// made nothing is set, so look at the stake before the kind of win.
#pragma once

#include <vector>

#include "table/rules/PokerPayTables.h"
#include "table/rules/SideBetResult.h"

enum class SixCardBonusWinType {
  SuperRoyalFlush,
  RoyalFlush,
  StraightFlush,
  FullHouse,
  FourOfKind,
  Flush,
  Straight,
  ThreeOfKind,
  None,
};

enum class ThreeCardBonusWinType { MiniRoyal, StraightFlush, ThreeOfKind, Straight, Flush, Pair, None };

struct SixCardBonusResult : SideBetResultOf<SixCardBonusWinType> {
  // The card that was added to the hand for this bet; -1 when there was none.
  int SixCardId = 0;
};

using ThreeCardBetResult = SideBetResultOf<ThreeCardBonusWinType>;

class PokerSideBets {
 public:
  using Ids = std::vector<int>;

  // The best five of six cards.
  static SixCardBonusResult SixCard(const Ids& cards, const Decimal& bet, const PokerPayTables& pays);
  static ThreeCardBetResult ThreeCard(const Ids& cards, const Decimal& bet, const PokerPayTables& pays);

  // A royal flush beside the nine of its suit is worth 1900, and the nine joins the hand.
  static CardHand GetSixCardBonusHandRank(const Ids& cards);
  static SixCardBonusWinType GetSixCardBonusWinType(const CardHand& userHand);
  static ThreeCardBonusWinType GetThreeCardBonusWinType(const CardHand& userHand);
};
