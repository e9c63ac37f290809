// What the rules engines share whose rounds are played with one deal: all cards are drawn at once, and turned as the
// player bets on.
#pragma once

#include "table/rules/BaseGameServerPoker.h"

namespace paytable {

class RowServer : public BaseGameServerPoker {
 public:
  // In the order of the deal; those not yet turned, too.
  const Ids& GetListCurrentCard() const { return _listCurrentCard; }

 protected:
  // Begins a round: takes the stakes and draws so many cards from a fresh shoe. While another one runs, without an
  // ante or without cover nothing changes and the answer is false.
  bool DealRow(const Decimal& ante, const Decimal& total, int cards);

  Ids _listCurrentCard;
  bool _isRunning = false;
};

}  // namespace paytable
