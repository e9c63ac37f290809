#include "engine/scene/Task.h"

#include <algorithm>
#include <vector>

#include "engine/scene/Component.h"
#include "engine/scene/World.h"

// One started task with all that it awaits: the innermost one holds the place where it goes on.
struct Routine : std::enable_shared_from_this<Routine> {
  enum class Wait { None, Game, Real, Condition, Other };

  Component* owner = nullptr;
  Task task;
  std::coroutine_handle<> next;  // where to go on
  Wait wait = Wait::None;
  double due = 0;
  long frame = 0;  // the frame in which the wait began: it lasts at least until the next one
  std::function<bool()> condition;
  std::vector<std::weak_ptr<Routine>> waiting;  // those that await this one
  bool running = false, ended = false;

  void Begin() {
    task._handle.promise().routine = this;
    Resume(task._handle);
  }

  void Resume(std::coroutine_handle<> place) {
    const auto self = shared_from_this();
    wait = Wait::None;
    running = true;
    place.resume();
    running = false;
    if (ended) {
      Release();
    } else if (task._handle.done()) {
      Finish();
    }
  }

  void Finish() {
    ended = true;
    Release();
    for (const auto& weak : std::exchange(waiting, {})) {
      if (const auto other = weak.lock(); other && !other->ended) other->Resume(other->next);
    }
  }

  // Ends it without its last steps, and with it whoever awaits it.
  void Stop() {
    if (ended) return;
    ended = true;
    const auto self = shared_from_this();
    for (const auto& weak : std::exchange(waiting, {})) {
      if (const auto other = weak.lock()) other->Stop();
    }
    if (!running) Release();
  }

  // A task that stops itself still stands on the call stack: its frames go once it has returned.
  void Release() {
    owner = nullptr;
    condition = nullptr;
    task = Task();
  }

  void WaitFor(Wait kind, std::coroutine_handle<> place, double until = 0) {
    wait = kind;
    next = place;
    due = until;
    frame = World::Frame();
  }

  bool Due() const {
    if (wait == Wait::None || wait == Wait::Other || frame == World::Frame()) return false;
    if (wait == Wait::Condition) return condition();
    // A frame may end a rounding error before the moment that was meant.
    return due <= (wait == Wait::Game ? World::GameTime() : World::RealTime()) + 1e-6;
  }
};

static std::vector<std::shared_ptr<Routine>> routines;

std::coroutine_handle<> Task::FinalAwaiter::await_suspend(Handle finished) noexcept {
  const auto& promise = finished.promise();
  if (!promise.waiting || promise.routine->ended) return std::noop_coroutine();
  return promise.waiting;
}

std::coroutine_handle<> Task::await_suspend(Handle parent) {
  Routine* routine = parent.promise().routine;
  if (routine->ended) return std::noop_coroutine();
  _handle.promise().routine = routine;
  _handle.promise().waiting = parent;
  return _handle;
}

void Running::Stop() {
  if (_routine) _routine->Stop();
}

bool Running::Active() const {
  return _routine && !_routine->ended;
}

void Running::await_suspend(Task::Handle waiting) {
  Routine* routine = waiting.promise().routine;
  routine->WaitFor(Routine::Wait::Other, waiting);
  _routine->waiting.push_back(routine->weak_from_this());
}

void Seconds::await_suspend(Task::Handle waiting) {
  waiting.promise().routine->WaitFor(Routine::Wait::Game, waiting, World::GameTime() + seconds);
}

void RealSeconds::await_suspend(Task::Handle waiting) {
  waiting.promise().routine->WaitFor(Routine::Wait::Real, waiting, World::RealTime() + seconds);
}

void Until::await_suspend(Task::Handle waiting) {
  Routine* routine = waiting.promise().routine;
  routine->condition = condition;
  routine->WaitFor(Routine::Wait::Condition, waiting);
}

Running Tasks::Start(Component* owner, Task task) {
  const auto routine = std::make_shared<Routine>();
  routine->owner = owner;
  routine->task = std::move(task);
  routines.push_back(routine);
  routine->Begin();
  return Running(routine);
}

void Tasks::StopAll(const Component* owner) {
  // Stopping may end further tasks, but never adds one to the list.
  for (size_t i = 0; i < routines.size(); ++i) {
    const auto routine = routines[i];
    if (routine->owner == owner) routine->Stop();
  }
}

void Tasks::Step() {
  // Tasks started meanwhile wait at least until the next frame, so the list may grow while it's walked.
  for (size_t i = 0; i < routines.size(); ++i) {
    const auto routine = routines[i];
    if (!routine->ended && routine->Due() && !routine->ended) routine->Resume(routine->next);
  }
  std::erase_if(routines, [](const auto& routine) { return routine->ended && !routine->running; });
}

int Tasks::Count() {
  return static_cast<int>(std::count_if(routines.begin(), routines.end(), [](const auto& r) { return !r->ended; }));
}
