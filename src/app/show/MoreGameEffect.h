// Draws the eye to a text, and to the plate behind it: both darken and light up again, then rest for a second.
#pragma once

#include "engine/view/Image.h"
#include "engine/view/Label.h"

class MoreGameEffect : public Component {
 public:
  explicit MoreGameEffect(Label* text, Image* bar = nullptr) : _text(text), _bar(bar) {}

  void Update() override;
  void OnDisable() override { _text->SetColor(kWhite); }

 private:
  Label* const _text;
  Image* const _bar;
  float _brightness = 1, _speed = -1, _delay = 0;
};
