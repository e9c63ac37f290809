// The strategy tables that are in use. Each is read once.
#pragma once

#include <map>

#include "games/blackjack/trainer/BlackjackTrainerCorrectAction.h"
#include "games/blackjack/trainer/TrainerRules.h"

namespace trainer {

class BlackjackTrainerCorrectActionHolder {
 public:
  // Stays valid. Null when the game has no such table.
  const BlackjackTrainerCorrectAction* GetTable(const TrainerRules& rules);

 private:
  std::map<std::string, BlackjackTrainerCorrectAction> _tables;
};

}  // namespace trainer
