#include "engine/view/Slider.h"

void Slider::Set(float value) {
  const float before = _value;
  SetSilently(value);
  if (_value != before) _changed.Tell(this, _value);
}

void Slider::SetSilently(float value) {
  if (_whole) value = std::round(value);
  _value = value > _min ? std::min(value, _max) : _min;  // what is no number becomes the minimum
  Show();
}

void Slider::SetRange(float min, float max) {
  _min = min;
  _max = std::max(min, max);
  SetSilently(_value);
}

void Slider::OnTouchMove(Vec2 point) {
  const float width = Owner()->Size().x;
  const float share = Owner()->World().Reverse(point).x / width + Owner()->Pivot().x;
  Set(_min + (_max - _min) * std::clamp(share, 0.0f, 1.0f));
}

void Slider::Show() {
  const float share = _max > _min ? (_value - _min) / (_max - _min) : 0;
  const float width = Owner()->Size().x;
  if (knob) knob->SetPosition({(share - Owner()->Pivot().x) * width, knob->Position().y});
  if (fill) fill->SetSize({share * width, fill->Size().y});
}
