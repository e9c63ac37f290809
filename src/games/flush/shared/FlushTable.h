// What the flush tables have in common: the cards that make the player's longest suit or run light up and are named,
// and so do those of each bet on a length.
#pragma once

#include "games/flush/shared/FlushHands.h"
#include "table/scene/DealerTable.h"

namespace flush {

class FlushTable : public DealerTable {
 protected:
  // Other cards were dealt or lit: the player's hand is lit anew.
  void ForgetHand() { _lit.clear(); }
  // "5-card flush"
  static std::string NameOf(const Ids& making, const std::string& kind);

  // All other open cards of the player and the board get dark.
  Task ShowUserHand(Ids making, std::string name);
  // A bet that isn't settled now, or wasn't made, shows nothing.
  Task AnimLength(FlushBetResult result, BetShow show);

 private:
  // What is lit already, and among how many cards: it isn't lit again for the next bet.
  Ids _lit;
  size_t _among = 0;
};

}  // namespace flush
