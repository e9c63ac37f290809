// The chips of a blackjack table: the spots of its side bets, tokens for bets that the house gives, and the marks of
// doubled-up hands.
#pragma once

#include <map>

#include "table/chips/BaseChipController.h"

namespace blackjack {

class BaseChipControllerBlackjack : public BaseChipController {
 public:
  struct SideBets {
    Place _213, anyPair, hot3;
  };
  BaseChipControllerBlackjack(Places places, const SideBets& sideBets)
      : BaseChipController(std::move(places)),
        _213(this, sideBets._213, ChipSpot::SideBet),
        _anyPair(this, sideBets.anyPair, ChipSpot::SideBet),
        _hot3(this, sideBets.hot3, ChipSpot::SideBet) {}

  // Flies to `target` and then lies there like any other chip.
  ChipRef AddFreeToken(const Place& target);
  // Fades the mark of a hand in. It stays where it was shown first.
  Object* ShowDoubleUPItem(int pot, const Place& target);

 protected:
  ChipSpot _213, _anyPair, _hot3;
  std::map<int, Object*> _listDoubleUpToken;  // by the number of the hand
};

}  // namespace blackjack
