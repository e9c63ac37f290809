// A row of a settings panel: a text, and a list of choices that opens from it.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/view/Build.h"

class SettingChoiceItem : public Component {
 public:
  static SettingChoiceItem* Make(Object* parent, const std::string& text, Vec2 size,
                                 const std::vector<std::string>& names, std::function<void(int)> changed);

  // Shows a choice without telling anybody.
  void Show(int chosen) { _choice.choose(chosen); }

 private:
  Build::DropDown _choice;
};
