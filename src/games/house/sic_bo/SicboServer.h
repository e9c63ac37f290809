// The rules engine of Sic Bo: it takes the stakes of all fields, throws the dice, and pays when the table has shown
// them. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/sic_bo/SicboRules.h"
#include "table/rules/BaseGameServer.h"

namespace sic_bo {

// What the engine tells its table; it runs the task and doesn't wait for its end.
class SicboView {
 public:
  virtual ~SicboView() = default;
  virtual Task AnimResult(Dice dice) = 0;
};

class SicboServer : public BaseGameServer {
 public:
  SicboView* _view = nullptr;

  // A stake for each kind of bet, 0 where there's none.
  bool RequestStartGame(const std::vector<Decimal>& stakes);
  // Pays; returns the sum.
  Decimal RequestPay();

  bool CanUndoDeal() const override { return false; }
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  bool _isPlaying = false;
  std::vector<Decimal> _stakes;
  Dice _dice{};
};

}  // namespace sic_bo
