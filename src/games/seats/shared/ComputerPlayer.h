// What a computer does with its turn: it follows the rule of its character, and takes its time.
#pragma once

#include "games/seats/shared/SeatsTable.h"

namespace seats {

// For developers.
const char* NameOf(Stud5AiCharacterType type);

class ComputerPlayer {
 public:
  ComputerPlayer(const SeatsTable& table, int seat);

  Stud5Action CalculateAction() const;
  // What a bet or a raise brings the seat's stake of the street to, a whole number.
  Decimal CalculateActionMoney(Stud5Action action) const;
  // Seconds. `speed` is the game speed's factor.
  float CalculateTimeComThink(Stud5Action action, float speed) const;
  // For developers: whose rule it follows, and what that looks at.
  std::string RuleInWords() const;

 private:
  bool IsOpen(Stud5Action action) const;
  // A new draw every time.
  bool HasNerve(Nerve nerve, int draws = 1) const;
  // What the character sees of a hand.
  int Rank(const Stud5Player& player) const;
  float Confidence() const { return _style.confidence[static_cast<size_t>(_table.CurrentRound())]; }
  const CharacterRule& Rule() const { return _style.rules[static_cast<size_t>(_com.comCharacterInfo.Type)]; }
  bool WillGiveUp(GivesUp when, int own, int other) const;
  Stud5Action FollowRule() const;
  // NONE when it isn't possible, or not dared.
  Stud5Action Attempt(Try what) const;

  const SeatsTable& _table;
  const Stud5Player& _com;
  const ComputerStyle& _style;
  SeatsTable::Actions _possibleActions;
};

}  // namespace seats
