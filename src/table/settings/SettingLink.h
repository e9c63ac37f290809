// A row of a settings panel that leads on to a panel of its own.
#pragma once

#include <functional>
#include <string>

#include "engine/view/Label.h"

struct SettingLink {
  // Returns the text before the arrow, which is empty at first: room for what is chosen now.
  static Label* Make(Object* parent, const std::string& text, Vec2 place, Vec2 size, std::function<void()> clicked);
};
