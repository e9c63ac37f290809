// The rules engine of Ultimate Texas Hold'em: it deals, takes the stakes, and pays what UltimateRules says. Requests
// that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "engine/scene/Task.h"
#include "games/holdem/ultimate/UltimateRules.h"
#include "table/rules/BaseGameServer.h"

namespace ultimate {

// The decision that the table waits for; Bet between rounds.
enum class UltimateTexasHoldemPhase { Bet, Flop, Turn, River };

// What the engine tells the table. Each answer is a task that the engine runs and doesn't wait for.
class UltimateView {
 public:
  virtual ~UltimateView() = default;
  virtual Task HandleStartGame(UltimateDeal deal) = 0;
  // The board opens after a check; `hand` is the player's best one now.
  virtual Task HandleTurnRound(CardHand hand) = 0;
  virtual Task HandleRiverRound(CardHand hand) = 0;
  virtual Task HandleEndGame(UltimateResult result) = 0;
};

class UltimateTexasHoldemServer : public BaseGameServer {
 public:
  using Phase = UltimateTexasHoldemPhase;

  UltimateView* _view = nullptr;

  // `pays` hold for the whole round.
  bool RequestStartGame(const UltimateStakes& stakes, const UltimatePays& pays);
  bool RequestCheck();
  // So many antes, as the decision allows.
  bool RequestBet(int betCount);
  bool RequestFold();

  Phase CurrentPhase() const { return _phase; }
  const UltimateDeal& Deal() const { return _deal; }
  // What the player had better do now.
  UltimateTexasHoldemAction Hint() const;

  PokerJackpotType GetPokerJackpotType() const override;
  // Nobody sees the showdown without a bet, so whoever leaves after a check folds. The bet on the hole cards lies
  // decided in them.
  Decimal CreditIfPlayedOn(const Draw&) const override;
  Decimal CreditIfUndone() const override;

 private:
  bool CanBet(int betCount) const;
  void EndGame(int betCount);

  UltimateDeal _deal;
  UltimateStakes _stakes;
  UltimatePays _pays;
  Phase _phase = Phase::Bet;
};

}  // namespace ultimate
