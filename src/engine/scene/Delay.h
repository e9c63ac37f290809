// Delayed calls in real time. They die with their owner, but go on while it's hidden.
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
