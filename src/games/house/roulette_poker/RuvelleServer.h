// The rules engine of Roulette Poker: it takes the stakes of all fields, deals five cards, and pays when the table has
// shown them. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/roulette_poker/RuvelleRules.h"
#include "table/rules/BaseGameServer.h"

namespace roulette_poker {

// What the engine tells its table; it runs the task and doesn't wait for its end.
class RuvelleView {
 public:
  virtual ~RuvelleView() = default;
  virtual Task HandleEndGame(std::vector<int> cards) = 0;
};

class RuvelleServer : public BaseGameServer {
 public:
  RuvelleView* _view = nullptr;

  // A stake for each field, 0 where there's none.
  bool RequestStartGame(const std::vector<Decimal>& stakes);
  // Pays; returns the sum.
  Decimal RequestPay();

  PokerJackpotType GetPokerJackpotType() const override;
  bool CanUndoDeal() const override { return false; }
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  bool _isPlaying = false;
  std::vector<Decimal> _stakes;
  Ids _listUserCard;
};

}  // namespace roulette_poker
