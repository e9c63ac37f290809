// A short message on the felt: a plate as wide as its text, which fades in and out.
#pragma once

#include "engine/view/Label.h"

class FeltNotice : public Component {
 public:
  FeltNotice(Label* text, Object* plate) : _text(text), _plate(plate) {}
  // Hidden. `plate` is one of the label pictures: "ui/label-gold".
  static FeltNotice* Make(Object* parent, Vec2 place, const std::string& plate);

  void Show(const std::string& text, float seconds);
  // Without a fade, wherever it is.
  void ShowAtOnce(const std::string& text);
  void Hide(float seconds);
  void HideAtOnce();

 private:
  Label* const _text;
  Object* const _plate;
};
