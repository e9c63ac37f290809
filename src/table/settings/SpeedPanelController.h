// The speed of a table: a button with three marks, of which as many are lit as the level says. Each tap is the next
// level, and after the last comes 0. Every game keeps its own. Shown during a round alone.
#pragma once

#include <functional>
#include <vector>

#include "engine/view/Image.h"

class SpeedPanelController : public Component {
 public:
  static constexpr int kMarks = 3, kDefaultLevel = 2;

  // Beside the icons at the top right, hidden. `changed` hears of every tap.
  static SpeedPanelController* Make(Object* parent, std::function<void()> changed = {});

  // Reads the level of the running game.
  void Init();
  // -1 keeps the level; another one isn't stored.
  void Show(int speed = -1);
  void Dissmiss();
  int GetCurrentSpeed() const { return _currentSpeedLevel; }
  void OnClickChangeSpeed();

 private:
  std::vector<Image*> _listSpeed;
  int _currentSpeedLevel = kDefaultLevel;
  std::function<void()> _changed;
};
