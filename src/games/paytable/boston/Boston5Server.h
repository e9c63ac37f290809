// The rules engine of Boston 5: it deals, takes the stakes, and pays what Boston5Rules says. Requests that don't fit
// the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/paytable/boston/Boston5Rules.h"
#include "games/paytable/shared/RowServer.h"

namespace paytable {

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class Boston5View {
 public:
  virtual ~Boston5View() = default;

  virtual Task HandleStartGame(Boston5Deal deal, SideBetResult threeCard) = 0;
  virtual Task HandleBet(Boston5Result result) = 0;
  virtual Task HandleFold() = 0;
};

class Boston5Server : public RowServer {
 public:
  Boston5View* _view = nullptr;

  // The bonus bet is one more ante.
  bool RequestStartGame(const Decimal& ante, bool betBonus);
  // The raise, of two antes.
  bool RequestBet();
  bool RequestFold();

 private:
  Boston5Deal _deal;
  Decimal _ante;
};

}  // namespace paytable
