// What a computer does with its turn: it follows the rule of its character, and takes its time.
#pragma once

#include "games/seats/shared/SeatsTable.h"

namespace seats {

class ComputerPlayer {
 public:
  ComputerPlayer(const SeatsTable& table, int seat);

  Stud5Action CalculateAction() const;
  // What a bet or a raise brings the seat's stake of the street to, a whole number.
  Decimal CalculateActionMoney(Stud5Action action) const;
  // Seconds. `speed` is the game speed's factor.
  float CalculateTimeComThink(Stud5Action action, float speed) const;

 private:
  bool IsOpen(Stud5Action action) const;
  // A new draw every time.
  bool HasNerve(Nerve nerve, int draws = 1) const;
  bool WillGiveUp(GivesUp when, int own, int other) const;
  Stud5Action FollowRule(const CharacterRule& rule) const;
  // NONE when it isn't possible, or not dared.
  Stud5Action Attempt(Try what) const;

  const SeatsTable& _table;
  const Stud5Player& _com;
  const ComputerStyle& _style;
  SeatsTable::Actions _possibleActions;
};

}  // namespace seats
