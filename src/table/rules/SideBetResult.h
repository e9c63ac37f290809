// What became of a side bet, whichever it is: engines pay its Credit, tables show the rest.
#pragma once

#include "cards/CardHand.h"
#include "engine/base/Decimal.h"

struct SideBetResult {
  // To 1; 0 when the bet is lost or wasn't made.
  int Payout = 0;
  Decimal BetMoney{};
  // The win without the stake.
  Decimal WinMoney{};
  // Despite its name the stake that comes back with the win; 0 when the bet is lost.
  Decimal LoseMoney{};
  // Of bets on a hand.
  CardHand Hand{};

  void Settle(const Decimal& bet, int payout) {
    BetMoney = bet;
    Payout = payout;
    if (payout < 1) return;
    WinMoney = bet * payout;
    LoseMoney = bet;
  }
  // What goes back to the bankroll.
  Decimal Credit() const { return WinMoney + LoseMoney; }
};

// With the kind of win that the bet knows.
template <class Type>
struct SideBetResultOf : SideBetResult {
  Type WinType{};
};
