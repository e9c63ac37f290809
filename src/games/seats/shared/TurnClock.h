// The time of a turn. It stands still while a panel or a message lies over the table: the human can't play then.
#pragma once

#include "engine/scene/World.h"
#include "engine/view/Build.h"

namespace seats {

class TurnClock : public Component {
 public:
  void Begin(float seconds) {
    _seconds = seconds;
    _gone = 0;
  }
  void Update() override {
    if (!Build::Masked()) _gone += World::Delta();
  }

  bool IsOver() const { return _gone >= _seconds - 1e-4f; }
  bool IsEndless() const { return _seconds >= 1000; }
  // From 0 to 1.
  float Used() const { return std::min(_gone / _seconds, 1.0f); }

 private:
  float _seconds = 1, _gone = 0;
};

}  // namespace seats
