// What became of a stake against the dealer: it's won, lost, or comes back.
#pragma once

#include "engine/base/Decimal.h"

struct MainBet {
  Decimal stake{};
  // Without the stake; below 0 when that is lost.
  Decimal win{};

  // `factor` is to 1: with 0 the stake comes back, with -1 it's lost.
  static MainBet Settled(const Decimal& stake, const Decimal& factor) { return {stake, stake * factor}; }
  // What goes back to the bankroll.
  Decimal Credit() const { return win < 0 ? Decimal(0) : stake + win; }
};
