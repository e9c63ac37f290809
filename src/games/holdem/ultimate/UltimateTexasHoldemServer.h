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
  virtual Task HandleStartGame(HoldemDeal deal) = 0;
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
  // How many antes can be bet now, the fewest first.
  std::vector<int> Bets() const;
  const HoldemDeal& Deal() const { return _deal; }
  // The last round's.
  const UltimateStakes& Stakes() const { return _stakes; }
  // What the player had better do now.
  UltimateTexasHoldemAction Hint() const;

  PokerJackpotType GetPokerJackpotType() const override;

 protected:
  // Nobody sees the showdown without a bet, so whoever leaves after a check folds.
  Decimal CreditIfPlayedOn(const Draw&) const override;
  // What the player's own cards have won is his, whatever else would come.
  Decimal CreditIfUndone() const override;

 private:
  void EndGame(int betCount);

  HoldemDeal _deal;
  UltimateStakes _stakes;
  UltimatePays _pays;
  Phase _phase = Phase::Bet;
};

}  // namespace ultimate
