// Asks the player to rate the game: after 51 rounds, once in two days at most, and never again after a yes.
#pragma once

#include "app/panels/BasePopup.h"

class RatePanel : public BasePopup<RatePanel> {
 public:
  // After every round.
  static void IncreaseCounter();
  // After a round that wasn't lost: asks when it's time.
  static void RequestShow();
  static void ForceShow();

  void Layout();
  void OnClickRate();
  void OnClickLater();
};
