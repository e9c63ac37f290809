// What a table tells of a side bet once it's decided: a text, chips beside the bet, a counting amount, and the chips go
// home; or that nothing was won. Waits are in seconds, times the game speed.
#pragma once

#include <functional>
#include <string>

#include "engine/base/Decimal.h"
#include "engine/scene/Task.h"

struct SideBetShow {
  Decimal bet;  // leaves the total of the bets
  Decimal win;  // what the player gets, as the table counts it; 0 when the bet is lost
  std::string winText, loseText;
  std::function<Task()> addChips;              // the win
  std::function<Task(bool isUser)> moveChips;  // all of the bet's chips

  bool isTextKept = true;  // until the win's chips lie there
  float text = 1.5f, chips = 0, count = 2.25f, home = 1.5f;
  float away = 1;
};
