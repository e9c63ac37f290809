// The side bets that the poker tables share, as functions of cards, stake and pay tables alone. A lost or missing bet
// has a payout of 0; of a bet that wasn't made nothing else is set, so look at the stake first.
#pragma once

#include <vector>

#include "cards/CardHand.h"
#include "engine/base/Decimal.h"
#include "table/rules/PokerPayTables.h"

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

template <class Type>
struct PokerSideBetResult {
  int Payout = 0;
  CardHand Hand;
  // The win without the stake, and the stake that comes back with it.
  Decimal WinMoney, LoseMoney;
  Type WinType{};

  Decimal Credit() const { return WinMoney + LoseMoney; }
};

struct SixCardBonusResult : PokerSideBetResult<SixCardBonusWinType> {
  // The card that was added to the hand for this bet; -1 when there was none.
  int SixCardId = 0;
};

using ThreeCardBetResult = PokerSideBetResult<ThreeCardBonusWinType>;

// A side bet of a single table.
struct SideBetResult {
  int payOut = 0;
  Decimal betMoney, winMoney;
};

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
