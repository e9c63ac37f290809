// A caption that pops up, types itself or withers from both ends: "Your turn", "Dealer not qualified".
// It stands on an object with a Label. Speed factors: a larger `_speed` is slower, a larger `speedFactor` faster.
#pragma once

#include <string>

#include "app/show/BaseUiController.h"

class Label;

class AnimatedTextItem : public BaseUiController {
 public:
  void SetSpeed(float speed) override { _speed = speed == 0 ? 1 : speed; }

  void ShowCustom(const std::string& customRank);
  void ShowCustomTextAnim1(const std::string& customText, float speedFactor = 1);
  void ShowNotQualified(float speedFactor = 1) { ShowCustomTextAnim1("Dealer not qualified", speedFactor); }
  void AnimDismiss1(float speedFactor = 1);
  void Dissmiss();

 private:
  Task Type(std::string text, float speedFactor);
  Task Wither(float speedFactor);
  // How many letters a frame brings.
  float Letters(float speedFactor) const;
  Label* Text() const;
};
