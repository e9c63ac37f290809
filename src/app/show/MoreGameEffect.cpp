#include "app/show/MoreGameEffect.h"

void MoreGameEffect::Update() {
  if (_delay > 0) {
    _delay -= World::Delta();
    return;
  }
  _brightness += _speed * World::Delta();
  if (_brightness > 1) {
    _speed = -1;
    _delay = 1;
  }
  if (_brightness < 0) _speed = 1;
  const auto level = static_cast<uint8_t>(std::clamp(_brightness, 0.0f, 1.0f) * 255);
  const Color color{level, level, level};
  _text->SetColor(color);
  if (_bar) _bar->SetColor(color);
}
