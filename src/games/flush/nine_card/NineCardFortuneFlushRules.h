// The rules of Nine Card Fortune Flush, as functions of cards and stakes alone. There is no dealer: of nine cards the
// longest suit counts, but only suits of the colour that the player has chosen.
#pragma once

#include "games/flush/shared/FlushHands.h"
#include "table/rules/MainBet.h"

namespace flush {

struct NineCardStakes {
  SuitColour colour = SuitColour::Red;
  Decimal ante{}, first3{}, player6{}, bonus9{};

  Decimal Total() const { return ante + first3 + player6 + bonus9; }
};

struct NineCardResult {
  static constexpr int kWin = 1, kPush = 0, kLoss = -1;

  Ids making;
  int factor = kLoss;
  // The raise is as large as the ante, and 0 after a fold.
  MainBet ante, raise;

  Decimal Credit() const { return ante.Credit() + raise.Credit(); }
};

class NineCardFortuneFlushRules {
 public:
  static constexpr int kCards = 9, kFirst = 3;

  static NineCardResult Settle(const Ids& cards, const NineCardStakes& stakes, bool isRaise);
  // On the first three cards, on the other six, and on all of them.
  static FlushBetResult First3(const Ids& cards, const NineCardStakes& stakes);
  static FlushBetResult Player6(const Ids& cards, const NineCardStakes& stakes);
  static FlushBetResult Bonus9(const Ids& cards, const NineCardStakes& stakes);

  // To 1, by the length of the suit.
  static int GetPayOutFirst3(int length);
  static int GetPayOutPlayer6(int length);
  static int GetPayOutBonus9(int length);
};

}  // namespace flush
