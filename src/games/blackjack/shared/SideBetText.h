// What the tables say about the side bets of the family.
#pragma once

#include <string>

#include "games/blackjack/shared/rules/SideBets.h"

namespace blackjack {

struct SideBetText {
  // The bet's name, and what won it; empty for a lost bet.
  std::string bet, won;
  // The bet's name again, with what a short name such as "ATx" means.
  std::string explained = bet;
};
SideBetText GetSideBetText(Spanish21BetingPhase phase, int winType);

}  // namespace blackjack
