// What the rules engine of Kavari tells its table. Each answer is a task that shows one step of the round; the engine
// runs it and doesn't wait for its end.
#pragma once

#include "engine/scene/Task.h"
#include "games/holdem/kavari/KavariRules.h"

namespace kavari {

class PokerKVRView {
 public:
  virtual ~PokerKVRView() = default;

  // The table is open for bets.
  virtual void InitStartGame() = 0;
  virtual Task StartGameResponse(PokerKVRStartGameModel deal) = 0;
  virtual Task FlopRoundResponse(CardHand flopHand) = 0;
  virtual Task AnimTurnRound(CardHand turnHand) = 0;
  virtual Task RiverRoundResponse(Decimal riverBetMoney, CardHand userHand, PokerKVRGameResultModel result) = 0;
  virtual Task AnimFoldAndRestart(KavariBonusResult bonusBet) = 0;
};

}  // namespace kavari
