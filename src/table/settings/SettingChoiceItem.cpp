#include "table/settings/SettingChoiceItem.h"

SettingChoiceItem* SettingChoiceItem::Make(Object* parent, const std::string& text, Vec2 size,
                                           const std::vector<std::string>& names, std::function<void(int)> changed) {
  constexpr float kWidth = 560, kMargin = 24;
  Object* row = Build::Row(parent, text, {}, size);
  auto* item = row->Add<SettingChoiceItem>();
  const Vec2 place{(size.x - kWidth) / 2 - kMargin, 0};
  item->_choice = Build::Choice(row, names, 0, place, {kWidth, size.y - 16}, std::move(changed));
  item->_choice.button->Owner()->name = text;
  return item;
}
