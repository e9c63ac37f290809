// The table of Texas Hold'em. It shows no more than all tables of its family; the player chooses how strong the others
// are.
#pragma once

#include "games/seats/shared/GameController.h"

namespace seats::texas {

class TexasHoldemGameController : public GameController {
 public:
  SeatsSetup ReadSetup() const override;

 protected:
  float TurnDuration() const override;
};

}  // namespace seats::texas
