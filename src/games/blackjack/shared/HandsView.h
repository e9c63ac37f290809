// What the engine of a blackjack table tells the table. Each answer is a task that shows one step of the round; the
// engine has decided and paid it already.
#pragma once

#include "engine/scene/Task.h"
#include "games/blackjack/shared/rules/Round.h"

namespace blackjack {

// How a round ended: each hand, in the order of play, and the side bets that had to wait.
struct RoundEnd {
  std::vector<BlackjackPotResult> pots;
  std::vector<FamilyBetResult> sideBets;

  Decimal Credit() const;
};

class HandsView {
 public:
  virtual ~HandsView() = default;

  // The cards are dealt, and these side bets are settled. What comes next is the round's phase.
  virtual Task AnimStartGame(std::vector<FamilyBetResult> sideBets) = 0;
  virtual Task AnimInsurrance(InsuranceResult insurance) = 0;
  virtual Task AnimMove(RoundMove move) = 0;
  virtual Task AnimEndGame(RoundEnd end) = 0;
  virtual void OnDeckShuffle() = 0;
};

}  // namespace blackjack
