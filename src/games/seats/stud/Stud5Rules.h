// Five-card stud: five cards each, most of them open, and no board.
#pragma once

#include "games/seats/shared/SeatsRules.h"

namespace seats::stud {

class Stud5Rules : public SeatsRules {
 public:
  Stud5Rules();

  // One raise in a street, and any number in the last.
  int MaxRaise(const SeatsSetup&) const override { return 1; }
  CardHand HighHand(const Ids& cards, const Ids& board) const override;
  int RankSeen(const Stud5Player& player, const Ids& board, Sight sight, int round) const override;
};

}  // namespace seats::stud
