// A value between two ends, set by a finger or by code.
#pragma once

#include "engine/view/Handlers.h"
#include "engine/view/Touch.h"

class Slider : public Touchable {
 public:
  float Value() const { return _value; }
  float Min() const { return _min; }
  float Max() const { return _max; }
  // Kept within the range; tells the handlers only on a real change.
  void Set(float value);
  void SetSilently(float value);
  // Silent; the value is kept within the new range. A maximum below the minimum counts as the minimum.
  void SetRange(float min, float max);
  void SetWhole(bool whole) { _whole = whole; }
  void OnChange(std::function<void(float)> handler) { _changed.Add(std::move(handler)); }
  bool Drags() const override { return true; }
  void OnTouchDown(Vec2 point) override { OnTouchMove(point); }
  void OnTouchMove(Vec2 point) override;

  // The parts that it moves; set by the builder.
  Object* knob = nullptr;
  Object* fill = nullptr;

 private:
  void Show();
  float _value = 0, _min = 0, _max = 1;
  bool _whole = false;
  Handlers<float> _changed;
};
