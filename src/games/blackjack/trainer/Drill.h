// A drill: one hand of two cards for each total and each dealer's card, in random order. A hand that was answered right
// is done; any other comes again.
#pragma once

#include "engine/base/Random.h"
#include "games/blackjack/shared/rules/BlackjackAction.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectAction.h"

namespace trainer {

using blackjack::BlackjackAction;

// The kinds of hands that a drill asks about.
struct HandKinds {
  bool hard = true, soft = true, pair = true;
  bool Any() const { return hard || soft || pair; }
};

class Drill {
 public:
  // Two cards of the player and the dealer's open one.
  using Hand = std::vector<int>;

  // `table` must outlive the drill.
  Drill(const BlackjackTrainerCorrectAction& table, int surrenderKind, int deck, const HandKinds& kinds,
        Random& random);

  size_t HandsLeft() const { return _hands.size(); }
  // One of the hands that are left.
  const Hand& NextHand(Random& random);
  const Hand& CurrentHand() const { return _current; }

  std::vector<BlackjackAction> GetListAction(const Hand& hand) const;
  // The table's answer, with what is offered for this hand.
  BlackjackAction GetCorrectAction(const Hand& hand) const;
  // Whether the current hand was answered right, and so is done.
  bool Answer(BlackjackAction action);

  // An ace with a ten-valued card counts as hard, and so do two ten-valued cards of different ranks.
  static BlackjackTrainerPlayerHandKind KindOf(const Hand& hand);
  // "Hit"; empty for None.
  static std::string GetActionString(BlackjackAction action);

 private:
  const BlackjackTrainerCorrectAction* _table;
  int _surrenderKind;
  std::vector<Hand> _hands;
  size_t _currentIndex = 0;
  Hand _current;
};

}  // namespace trainer
