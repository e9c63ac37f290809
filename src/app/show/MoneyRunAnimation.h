// A label that counts to an amount, always for the same time, whatever the amount: for wins.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Label.h"

class MoneyRunAnimation : public Component {
 public:
  explicit MoneyRunAnimation(Label* moneyText) : _moneyText(moneyText) {}
  void OnDisable() override;

  // With coins falling on request. On a hidden label the amount is there at once.
  void UpdateMoneyValue(Decimal nextValue, bool playSound = false);
  void UpdateMoneyNoAnim(const Decimal& nextValue);
  // These add to the amount on the screen, not to the one it counts to.
  void Inc(const Decimal& increasedValue) { UpdateMoneyValue(_currentValue + increasedValue); }
  void IncNoAnim(const Decimal& increasedValue) { UpdateMoneyNoAnim(_currentValue + increasedValue); }
  // From where the next count begins; the text stays.
  void SetCurrent(const Decimal& current);
  const Decimal& GetCurrentMoneyValue() const { return _currentValue; }
  void SetText(const std::string& text) { _moneyText->SetText(text); }
  // Off: an amount below 0 is shown as 0.
  void SetAllowNegative(bool value) { _allowNegative = value; }
  // Seconds of every count, times the game speed.
  static void SetRunDuration(float newDuration) { duration = newDuration; }

 private:
  Task Count(bool playSound);

  inline static float duration = 0.7f;

  Label* const _moneyText;
  bool _allowNegative = true;
  Decimal _currentValue, _nextValue;
  Running _count;
};
