#include "table/settings/CustomSlider.h"

#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

static constexpr int kPositions = 1000;
static constexpr float kHeight = 112;

CustomSlider* CustomSlider::Make(Object* parent, Vec2 place, float width, int steps) {
  Object* object = Build::Plate(parent, place, {width, kHeight}, "ui/plate")->Owner();
  object->name = "amount";
  auto* self = object->Add<CustomSlider>();
  self->_steps = steps;
  const float side = width / 2;
  Build::IconButton(object, "icons/minus", {60 - side, 0}, [self] { self->OnClickMinus(); });
  Build::IconButton(object, "icons/plus", {side - 230, 0}, [self] { self->OnClickPlus(); });
  self->_currentBetMoneyText = Build::Text(object, "", {side - 96, 0}, 44);
  self->_currentBetMoneyText->SetHeavy(true);
  self->_currentBetMoneyText->SetShrinks(true);
  self->_currentBetMoneyText->Owner()->SetSize({160, kHeight});
  self->_slider = Build::Slide(object, {-85, 0}, width - 430, 0, kPositions,
                               [self](float position) { self->OnSliderValueChange(position); });
  self->_slider->SetWhole(true);
  object->SetActive(false);
  return self;
}

void CustomSlider::Show() {
  Owner()->SetActive(true);
}

void CustomSlider::InitThenShow(const Decimal& minValue, const Decimal& maxValue, const Decimal& defaultValue) {
  Init(minValue, maxValue, defaultValue == 0 ? (minValue + std::max(minValue, maxValue)) / 2 : defaultValue);
  Show();
}

void CustomSlider::Init(const Decimal& minValue, const Decimal& maxValue, const Decimal& value) {
  _min = minValue;
  _limit = _max = std::max(minValue, maxValue);
  _stepValue = std::max(Decimal(1), Utility::GetStepValue(_max, _steps).Round());
  // A short range has a position for each of its amounts.
  _slider->SetRange(0, std::clamp((_max - _min).ToFloat(), 1.0f, static_cast<float>(kPositions)));
  SetValue(value);
}

void CustomSlider::SetValue(const Decimal& value) {
  _value = std::clamp(value.Truncate(), _min, std::max(_min, _limit));
  _currentBetMoneyText->SetText(Utility::ConvertToKM(_value));
  if (_max > _min) _slider->SetSilently(((_value - _min) / (_max - _min)).ToFloat() * _slider->Max());
}

void CustomSlider::Pick(const Decimal& value) {
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::KEYBOARD_TYPING2);
  SetValue(value);
  if (changed) changed();
}

void CustomSlider::OnSliderValueChange(float position) {
  const Decimal step = (_max - _min) / Decimal(static_cast<int>(_slider->Max()));
  Pick(position < _slider->Max() ? _min + step * Decimal(static_cast<int>(position)) : _max);
}
