#include "table/settings/SettingPanelToggleItem.h"

#include "engine/view/Build.h"

SettingPanelToggleItem* SettingPanelToggleItem::Make(Object* parent, const std::string& text, Vec2 place, Vec2 size,
                                                     std::function<void()> clicked) {
  Object* row = Build::Row(parent, text, place, size);
  auto* item = row->Add<SettingPanelToggleItem>();
  item->_toggle = Build::Switch(row, {size.x / 2 - 90, 0}, false, [clicked = std::move(clicked)](bool) { clicked(); });
  item->_toggle->Owner()->name = text;
  return item;
}
