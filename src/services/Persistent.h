// What every service needs to outlive the scenes, and to be safe from answers that come after its own end.
#pragma once

#include "engine/scene/Object.h"

// The one T of the game, made when it's first asked for. It lives until the game ends.
template <class T>
T& PersistentService(const char* name) {
  static Ref<T> service;
  if (!service) service = World::Persistent()->AddChild(name)->template Add<T>();
  return *service;
}

// A callback for a client that does nothing once `owner` is gone.
template <class Call>
auto WhileAlive(Component* owner, Call call) {
  return [owner = Ref<Component>(owner), call = std::move(call)](const auto&... arguments) {
    using Result = decltype(call(arguments...));
    return owner ? call(arguments...) : Result();
  };
}
