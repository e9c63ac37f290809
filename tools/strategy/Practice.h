// Plays a strategy table against the other plays, card by card, without asking the solver: whoever doubts a cell can
// see what it costs. After the first play every hand goes on as the table says.
#pragma once

#include "engine/base/Random.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectAction.h"
#include "games/blackjack/trainer/TrainerRules.h"

namespace strategy {

using trainer::BlackjackTrainerAction;
using trainer::BlackjackTrainerCorrectAction;
using trainer::BlackjackTrainerPlayerHandKind;

// A cell of the table, and how far another play was ahead of it.
struct Doubt {
  BlackjackTrainerPlayerHandKind kind;
  int userKey, dealerKey;
  double ahead, error;  // in stakes a round; one standard error
};

struct Verdict {
  int confirmed = 0;          // better than every other play by five standard errors
  std::vector<Doubt> doubts;  // worse than another one by as much
};

// At most `rounds` for each play of a cell.
Verdict TryTable(const trainer::TrainerRules& rules, const BlackjackTrainerCorrectAction& table, int rounds);

}  // namespace strategy
