// Picks an amount of money: a slider with a button for a step down and one up. The slider only holds a position; the
// amount is exact, whole, and never leaves its range.
#pragma once

#include <functional>

#include "engine/base/Decimal.h"
#include "engine/view/Widgets.h"

class CustomSlider : public Component {
 public:
  // Hidden until it's shown. A tap on a button goes so many steps for the whole range.
  static CustomSlider* Make(Object* parent, Vec2 place, float width, int steps = 20);

  void Show();
  // A default of 0 stands for the middle.
  void InitThenShow(const Decimal& minValue, const Decimal& maxValue, const Decimal& defaultValue);
  // Any value, 0 too.
  void Init(const Decimal& minValue, const Decimal& maxValue, const Decimal& value);
  // No more than this for now, on the same scale: other amounts share the range.
  void LimitTo(const Decimal& most) { _limit = most; }
  // The player has chosen another amount.
  std::function<void()> changed;
  const Decimal& GetCurrentValue() const { return _value; }
  void OnClickMinus() { Pick(_value - _stepValue); }
  void OnClickPlus() { Pick(_value + _stepValue); }

 private:
  void OnSliderValueChange(float position);
  void Pick(const Decimal& value);
  void SetValue(const Decimal& value);

  Label* _currentBetMoneyText = nullptr;
  Slider* _slider = nullptr;
  int _steps = 0;
  Decimal _value, _min, _max, _limit, _stepValue;
};
