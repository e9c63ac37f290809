// What an object can do. Components are constructed and wired by a layout function, then live through:
// Awake (all of a scene, hidden ones too, before any Start), OnEnable, Start (once, before the first active
// Update, views before the scene's controller), Update every frame, OnDisable, OnDestroy.
#pragma once

#include <functional>
#include <string>
#include <utility>

#include "engine/scene/Events.h"
#include "engine/scene/Ref.h"
#include "engine/scene/Task.h"

class Object;

class Component : public Tracked {
 public:
  ~Component() override = default;

  // The object that this component belongs to.
  Object* Owner() const { return _object; }

  // As soon as it belongs to its object, still within Add.
  virtual void OnAdd() {}
  virtual void Awake() {}
  virtual void OnEnable() {}
  virtual void Start() {}
  virtual void Update() {}
  virtual void OnDisable() {}
  virtual void OnDestroy() {}

  // Starts a task of this component: its first steps run inside this call. On an inactive object nothing
  // runs, and the log says so.
  Running Run(Task task);
  void StopTasks() { Tasks::StopAll(this); }

  // Calls `call` after `seconds` of real time, unless the object is destroyed before. Goes on while hidden.
  void After(float seconds, std::function<void()> call);

  // Listens to an event for as long as this component lives.
  template <class... Args, class Handler>
  void Listen(const Event<Args...>& event, Handler handler) {
    Events::Add(event, this, std::move(handler));
  }

  // Scene controllers start after all views.
  virtual bool StartsLast() const { return false; }

 private:
  friend class Object;
  friend class World;
  Object* _object = nullptr;
  bool _awake = false, _enabled = false, _started = false;
};
