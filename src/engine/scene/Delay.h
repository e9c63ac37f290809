// Delayed calls in real time. They die with their owner, but go on while it's hidden: right for what has nothing to do
// with the table's pace, such as services, panels and music. The steps of a round follow the game speed and end with
// it, so they wait in a task: co_await Seconds(0.5f * _speed).
#pragma once

#include <functional>

#include "engine/scene/Ref.h"

// `owner` is an object or a component; World::Persistent() for calls that outlive every scene.
void After(Tracked* owner, float seconds, std::function<void()> call);

// Used by World.
class Delays {
 public:
  static void Step();
  static int Count();
};
