#include "app/show/MoneyRunAnimation.h"

#include "app/RunningTable.h"
#include "app/sound/SoundManager.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

static constexpr double kCoinInterval = 0.05;

void MoneyRunAnimation::UpdateMoneyValue(Decimal nextValue, bool playSound) {
  if (!_allowNegative && nextValue < 0) nextValue = 0;
  if (_currentValue == nextValue || !Owner()->Active()) return UpdateMoneyNoAnim(nextValue);
  _count.Stop();
  _currentValue = std::exchange(_nextValue, nextValue);
  _count = Run(Count(playSound));
}

Task MoneyRunAnimation::Count(bool playSound) {
  double lastCoin = World::RealTime();
  for (MoneyCount count(_currentValue, _nextValue, duration * RunningTable::GameSpeed()); count.Next();) {
    if (playSound && World::RealTime() - lastCoin > kCoinInterval) {
      SoundManager::GetInstance()->PlaySoundEffect(AudioName::COIN);
      lastCoin = World::RealTime();
    }
    _currentValue = count.Value();
    _moneyText->SetText(_currentValue.Round().ToText());
    co_await Seconds(count.Interval());
  }
  UpdateMoneyNoAnim(_nextValue);
}

void MoneyRunAnimation::UpdateMoneyNoAnim(const Decimal& nextValue) {
  const Decimal whole = nextValue.Round();
  _moneyText->SetText(Utility::ConvertMoneyNormal(whole));
  SetCurrent(whole);
}

void MoneyRunAnimation::SetCurrent(const Decimal& current) {
  _currentValue = _nextValue = current;
  _count.Stop();  // last: this may be the count itself, which is over
}

void MoneyRunAnimation::OnDisable() {
  if (_currentValue != _nextValue) UpdateMoneyNoAnim(_nextValue);
}
