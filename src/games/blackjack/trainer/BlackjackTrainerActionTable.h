// The cells of a strategy chart: hard totals, soft totals and pairs against each card of the dealer, in the colours of
// the buttons. When the table changes, only the cells whose play is another one fade to their new colour.
#pragma once

#include "engine/view/Widgets.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectAction.h"

namespace trainer {

class BlackjackTrainerActionTable : public Component {
 public:
  static BlackjackTrainerActionTable* Make(Object* parent);
  void UpdateTable(const BlackjackTrainerCorrectAction& table);

 private:
  struct Cell {
    BlackjackTrainerPlayerHandKind kind;
    int userKey, dealerKey;
    Image* image;
    Label* text;
    BlackjackTrainerAction action = BlackjackTrainerAction::None;
  };
  std::vector<Cell> _cells;
};

}  // namespace trainer
