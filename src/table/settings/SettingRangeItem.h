// A row of a settings panel: a text, a slider over whole numbers, and what the chosen one is called.
#pragma once

#include <functional>
#include <string>

#include "engine/view/Label.h"
#include "engine/view/Slider.h"

class SettingRangeItem : public Component {
 public:
  struct Range {
    int from, to, step = 1;
    // What a value is called; none: its number.
    std::function<std::string(int)> name{};
  };
  // `changed` hears of every other value that the player chooses.
  static SettingRangeItem* Make(Object* parent, const std::string& text, Vec2 size, Range range,
                                std::function<void(int)> changed);

  // Shows a value without telling anybody.
  void Show(int value);

 private:
  void OnSlide(float position);

  Range _range;
  std::function<void(int)> _changed;
  int _value = 0;
  Slider* _slider = nullptr;
  Label* _name = nullptr;
};
