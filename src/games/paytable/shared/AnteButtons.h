// The buttons of tables where a bet is one, two or three antes, the dearest on top, or the hand is folded.
#pragma once

#include <array>

#include "table/scene/ButtonSets.h"

namespace paytable {

class AnteButtons {
 public:
  void Make(ButtonSets* buttons, const std::function<void(int antes)>& bet, std::function<void()> fold);
  // With their prices.
  void Show(const Decimal& ante);

  ButtonSets* sets = nullptr;
  std::array<Button*, 3> bets{};
  Button* fold = nullptr;
};

}  // namespace paytable
