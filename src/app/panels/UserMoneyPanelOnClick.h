// Makes a table's money panel answer to a tap: with the bankroll's settings, or with an offer of more chips.
#pragma once

#include "engine/scene/Component.h"

class UserMoneyPanelOnClick : public Component {
 public:
  void OnClick();
  // Shows an advertisement and then gives chips for it.
  void Reward();

 private:
  Task GiveReward();
};
