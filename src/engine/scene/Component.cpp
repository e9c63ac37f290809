/*
 * Starts tasks and delayed calls with the component itself as their owner.
 */
#include "engine/scene/Component.h"

#include "engine/base/Log.h"
#include "engine/scene/Delay.h"
#include "engine/scene/Object.h"

Running Component::Run(Task task) {
  // _object is null until Object::Adopt sets it, so a constructor can't start a task.
  if (!_object || !_object->Active()) {
    Log::Info("A task was not started: " + (_object ? _object->name : std::string("its object")) + " is not active");
    return {};
  }
  return Tasks::Start(this, std::move(task));
}

void Component::After(float seconds, std::function<void()> call) {
  ::After(this, seconds, std::move(call));
}
