// A box as wide as the text in it: it opens when it's shown, follows changes of the text, and closes on request.
// It belongs on the box, whose height stays; the label lies below it.
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/view/Label.h"

class AdvanceTextContentSizeFitter : public BaseUiController {
 public:
  explicit AdvanceTextContentSizeFitter(Label* text, float margin = 60) : _text(text), _margin(margin) {}

  void AnimChangeText();
  void AnimDismiss();
  void OnEnable() override;

 private:
  Task Open();
  Task Change();
  // Changes the width from `from` to the one that the text needs, times `share`.
  Task Widen(float from, float share, float duration);
  float Wanted() const { return _text->TextSize().x + _margin; }

  Label* const _text;
  const float _margin;
  bool _runningShowUpAnim = false;
};
