// The rules engine of baccarat: it deals both hands at once from a shoe of six decks, which the table then shows card
// by card. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/baccarat/BaccaratRules.h"
#include "table/rules/BaseGameServer.h"

namespace baccarat {

// What the engine tells its table; it runs each task and doesn't wait for its end.
class BaccaratView {
 public:
  virtual ~BaccaratView() = default;
  virtual Task AnimStartGame(Decimal betMoney, BaccaratHands hands) = 0;
  virtual Task AnimEndGame(BaccaratResult result) = 0;
};

class BaccaratServer : public BaseGameServer {
 public:
  BaccaratView* _view = nullptr;

  bool RequestStartGame(const Decimal& betMoney, bool isTieBet);
  bool RequestEndgame();

  bool CanUndoDeal() const override { return false; }
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  void FillShoe();

  bool _isPlaying = false, _isTieBet = false;
  Decimal _bet;
  BaccaratHands _hands;
};

}  // namespace baccarat
