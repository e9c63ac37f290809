// The lever of the slot machine: pulled down with the finger, thrown with a flick, or tapped. It springs back by
// itself.
#pragma once

#include <functional>

#include "engine/scene/Object.h"

class Draggable;

class SlotMachinePuller : public Component {
 public:
  static SlotMachinePuller* Make(Object* parent, std::function<void()> pulled);
  // Locked, it can't be moved.
  void SetActive(bool isActive);

 private:
  static constexpr float kTop = 184, kHinge = -56, kLow = -250;
  void MoveKnob(float y);
  void Release(bool isPull);

  std::function<void()> _pulled;
  Draggable* _knob = nullptr;
  Object *_arm = nullptr, *_hint = nullptr;
  float _y = kTop, _held = 0;
  bool _isActive = true;
};
