// A button that can be lit, to show a choice, and that can blink to ask for a tap.
#pragma once

#include "engine/view/Build.h"

class HIghtLightButton : public Component {
 public:
  static HIghtLightButton* Make(Object* parent, const std::string& caption, Vec2 place, Vec2 size,
                                Build::Action action);

  void ToggleHiglLight(bool isHighLight, bool keepNormalSpriteActive = false);
  // Blinks for as long as the button exists.
  void StartHightLight();

  bool IsHightlighting = false;

 private:
  void AnimHightLight();

  Object *_normalImage = nullptr, *_hightLightImage = nullptr;
};
