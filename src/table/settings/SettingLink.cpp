#include "table/settings/SettingLink.h"

#include "engine/view/Build.h"

Label* SettingLink::Make(Object* parent, const std::string& text, Vec2 place, Vec2 size,
                         std::function<void()> clicked) {
  Object* row = Build::Row(parent, text, place, size);
  Build::MakeButton(row, std::move(clicked));
  Build::Picture(row, "icons/right", {size.x / 2 - 50, 0}, {40, 40})->SetColor(kGold);
  return Build::Text(row, "", {size.x / 2 - 84, 0}, 36, kGold, Align::Right);
}
