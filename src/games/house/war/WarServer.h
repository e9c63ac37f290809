// The rules engine of Casino War: it deals, takes the stakes, and pays what WarRules says. Requests that don't fit the
// round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/war/WarRules.h"
#include "table/rules/BaseGameServer.h"

namespace war {

// What the engine tells its table; it runs each task and doesn't wait for its end.
class WarView {
 public:
  virtual ~WarView() = default;
  virtual Task AnimStartGame(int userCardID, int dealerCardID) = 0;
  virtual Task AnimWinTieBet(Decimal winMoney) = 0;
  virtual Task AnimWar(Decimal betMoney, int userCardID, int dealerCardID) = 0;
  virtual Task AnimSurrender(Decimal betMoney) = 0;
  virtual Task AnimEndGame(WarResult result) = 0;
};

class WarServer : public BaseGameServer {
 public:
  WarView* _view = nullptr;

  bool RequestStartGame(const Decimal& betMoney, const Decimal& tieBetMoney);
  // The first cards are equal: pays the tie bet. Then comes the player's choice.
  bool RequestTie();
  bool RequestWar();
  bool RequestSurrender();
  // The cards have decided.
  bool RequestEndGame();

  // Whoever leaves after a tie gives up: half of the ante goes back.
  bool CanUndoDeal() const override { return false; }
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  enum class Step { Over, Dealt, Choice, War };
  bool IsEqual() const { return WarRules::GetPoint(_userCardID) == WarRules::GetPoint(_dealerCardID); }
  void Deal();

  Step _step = Step::Over;
  WarStakes _stakes;
  int _userCardID = 0, _dealerCardID = 0;
};

}  // namespace war
