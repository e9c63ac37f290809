// The table of five-card stud. Everybody pays an ante; the player chooses which of the first two cards the others see.
#pragma once

#include "games/seats/shared/GameController.h"

namespace seats::stud {

class Stud5GameController : public GameController {
 public:
  SeatsSetup ReadSetup() const override;

 protected:
  float TurnDuration() const override;
  std::string NoteOfHand() const override;

  Task AnimStartGame() override;
  Task AnimDealCards() override;
  void ShowOwnHand() override;

 private:
  Task TakeAntes();
  // Lasts until the player has tapped one, or the time for it is over.
  Task ChooseOpenCard();
  bool IsHidden(int card) const;

  int _chosen = -1;  // the card that the player will show
};

}  // namespace seats::stud
