// The chips of a blackjack table, with tokens for the bets that the house gives.
#pragma once

#include "table/chips/BaseChipController.h"

namespace blackjack {

class BaseChipControllerBlackjack : public BaseChipController {
 public:
  using BaseChipController::BaseChipController;

  // Flies to a place of a bet and then lies there like any other chip.
  void AddFreeToken(ChipSpot* spot, int stack = 0);
  // They go back to the dealer before a win is paid.
  void TakeFreeTokens(ChipSpot* spot);
  // A bet that was given up: `back` of it goes to the player, and the rest to the dealer.
  void Divide(ChipSpot* spot, const Decimal& back);
  // The second of two equal stacks goes to the dealer: a tie returns only the first.
  void LoseSecondStack(ChipSpot* spot);
};

}  // namespace blackjack
