#include "table/settings/SettingRangeItem.h"

#include "engine/view/Build.h"

static constexpr float kSlider = 420, kSliderAt = -510, kNameAt = -40, kNameWidth = 230;

SettingRangeItem* SettingRangeItem::Make(Object* parent, const std::string& text, Vec2 size, Range range,
                                         std::function<void(int)> changed) {
  Object* row = Build::Row(parent, text, {}, size);
  auto* item = row->Add<SettingRangeItem>();
  item->_range = std::move(range);
  item->_changed = std::move(changed);
  const float right = size.x / 2;
  const int positions = (item->_range.to - item->_range.from) / item->_range.step;
  item->_slider = Build::Slide(row, {right + kSliderAt, 0}, kSlider, 0, static_cast<float>(positions),
                               [item](float position) { item->OnSlide(position); });
  item->_slider->SetWhole(true);
  item->_slider->Owner()->name = text;
  item->_name = Build::Text(row, "", {right + kNameAt, 0}, 36, kGold, Align::Right);
  item->_name->SetShrinks(true);
  item->_name->Owner()->SetSize({kNameWidth, size.y});
  return item;
}

void SettingRangeItem::Show(int value) {
  _value = std::clamp(value, _range.from, _range.to);
  _slider->SetSilently(static_cast<float>((_value - _range.from) / _range.step));
  _name->SetText(_range.name ? _range.name(_value) : std::to_string(_value));
}

void SettingRangeItem::OnSlide(float position) {
  const int value = _range.from + static_cast<int>(position) * _range.step;
  if (value == _value) return;
  Show(value);
  _changed(value);
}
