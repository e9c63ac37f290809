// The cards of a drill: the player's two, and the dealer's open one beside a hidden one.
#pragma once

#include "games/blackjack/trainer/Drill.h"
#include "table/cards/BaseCardController.h"

namespace trainer {

class BlackjackTrainerCardController : public BaseCardController {
 public:
  static BlackjackTrainerCardController* Make(Object* parent);
  explicit BlackjackTrainerCardController(const Places& places)
      : BaseCardController(places), _dealer(this, {0, 300, 0.98f}, 184), _player(this, {0, -190, 1.35f}, 258) {}

  // Face down.
  Task Deal(Drill::Hand hand);
  Task ShowHand();
  void Reset();

 private:
  CardRow _dealer, _player;
};

}  // namespace trainer
