// The rules engine of Kavari: it deals, takes the stakes, and pays what KavariRules says. Requests that don't fit the
// round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "engine/scene/Task.h"
#include "games/holdem/kavari/KavariRules.h"
#include "table/rules/BaseGameServerPoker.h"

namespace kavari {

// The decision that the round waits for; Entry when none is running.
enum class KavariRound { Entry, Flop, Turn, River };

// What the engine tells the table. Each answer is a task that shows one step of the round; the engine runs it and
// doesn't wait for its end.
class PokerKVRView {
 public:
  virtual ~PokerKVRView() = default;
  virtual Task StartGameResponse(HoldemDeal deal) = 0;
  // The board opens; `hand` is the player's best one now.
  virtual Task FlopRoundResponse(CardHand hand) = 0;
  virtual Task AnimTurnRound(CardHand hand) = 0;
  virtual Task RiverRoundResponse(KavariResult result) = 0;
  virtual Task AnimFoldAndRestart(KavariResult result) = 0;
};

class PokerKVRServer : public BaseGameServerPoker {
 public:
  PokerKVRView* _view = nullptr;

  bool RequestStartGame(const KavariStakes& stakes);
  // Twice the ante for the flop, and once for the turn and for the river.
  bool RequestBet();
  bool RequestCheck();  // after the flop
  bool RequestFold();   // before it

  KavariRound GetCurrentRount() const { return _round; }
  const HoldemDeal& Deal() const { return _deal; }
  // What the next bet costs, in antes.
  int BetCount() const { return _round == KavariRound::Flop ? 2 : 1; }

  PokerJackpotType GetPokerJackpotType() const override;

 protected:
  Decimal CreditIfPlayedOn(const Draw&) const override;
  // The bonus bet is on open cards.
  Decimal CreditIfUndone() const override;

 private:
  void GoOn();
  KavariResult Settle();

  HoldemDeal _deal;
  KavariStakes _stakes;
  KavariRound _round = KavariRound::Entry;
};

}  // namespace kavari
