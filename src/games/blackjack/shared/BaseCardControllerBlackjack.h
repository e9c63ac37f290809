// The cards of a blackjack table that offers the 21+3 side bet.
#pragma once

#include "table/cards/BaseCardController.h"

namespace blackjack {

class BaseCardControllerBlackjack : public BaseCardController {
 public:
  using BaseCardController::BaseCardController;

  // A moment for the side bet's result. The cards stay as they are.
  Task AnimShowHighestCards213SideBet() { co_await Seconds(0.1f * _speed); }
};

}  // namespace blackjack
