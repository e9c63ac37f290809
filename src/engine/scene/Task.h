// Tasks: functions that wait. They read like the rules of a table:
//
//   Task Deal(int card) {
//     co_await Seconds(0.3f);
//     co_await Flip(card);
//   }
//
// A Task does nothing until it's awaited, or started with component->Run(task). Run takes its first steps
// inside the call, up to the first wait. It belongs to that component: it ends for good, without its last
// steps, when the component's object is deactivated or destroyed, or on StopTasks(). Arguments go by value.
//
// GCC 12 destroys some things twice that are written within a co_await: a lambda that captures more than plain values
// and pointers (a Ref, a string, a function), and a struct in braces that holds such. Make the task on its own line:
//
//   Task deal = Deal([name] { ... });
//   co_await deal;
#pragma once

#include <concepts>
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <type_traits>
#include <utility>

class Component;
struct Routine;

class [[nodiscard]] Task {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  struct FinalAwaiter {
    bool await_ready() noexcept { return false; }
    std::coroutine_handle<> await_suspend(Handle finished) noexcept;
    void await_resume() noexcept {}
  };

  struct promise_type {
    Routine* routine = nullptr;
    std::coroutine_handle<> waiting;  // the task that awaits this one

    Task get_return_object() { return Task(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    FinalAwaiter final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { std::terminate(); }
  };

  Task() = default;
  Task(Task&& other) noexcept : _handle(std::exchange(other._handle, nullptr)) {}
  Task& operator=(Task&& other) noexcept {
    std::swap(_handle, other._handle);
    return *this;
  }
  ~Task() {
    if (_handle) _handle.destroy();
  }

  // Awaiting a task runs it as a part of the one that waits.
  bool await_ready() const { return !_handle || _handle.done(); }
  std::coroutine_handle<> await_suspend(Handle parent);
  void await_resume() {}

 private:
  friend struct Routine;
  explicit Task(Handle handle) : _handle(handle) {}
  Handle _handle;
};

// A started task. It can be stopped, asked, and awaited from another task: if it is stopped, the task that
// awaits it ends with it.
class Running {
 public:
  Running() = default;
  explicit Running(std::shared_ptr<Routine> routine) : _routine(std::move(routine)) {}

  void Stop();
  bool Active() const;

  bool await_ready() const { return !Active(); }
  void await_suspend(Task::Handle waiting);
  void await_resume() {}

 private:
  std::shared_ptr<Routine> _routine;
};

// Waits for `seconds` of game time; 0 or less lasts until the next frame.
struct Seconds {
  explicit Seconds(float seconds) : seconds(seconds) {}
  float seconds;
  bool await_ready() const { return false; }
  void await_suspend(Task::Handle waiting);
  void await_resume() {}
};

struct NextFrame : Seconds {
  NextFrame() : Seconds(0) {}
};

// Waits in real time, whatever the time scale is.
struct RealSeconds {
  explicit RealSeconds(float seconds) : seconds(seconds) {}
  float seconds;
  bool await_ready() const { return false; }
  void await_suspend(Task::Handle waiting);
  void await_resume() {}
};

// Waits until `condition` holds, which is asked at once and then in every frame.
struct Until {
  template <std::predicate Condition>
  explicit Until(Condition&& condition) : condition(std::forward<Condition>(condition)) {
    static_assert(std::is_lvalue_reference_v<Condition> || std::is_trivially_destructible_v<Condition>,
                  "Give this condition a name first: see the top of this file");
  }
  std::function<bool()> condition;
  bool await_ready() const { return condition(); }
  void await_suspend(Task::Handle waiting);
  void await_resume() {}
};

// The running tasks of the whole game, in the order of their start. Used by Component and World.
class Tasks {
 public:
  static Running Start(Component* owner, Task task);
  static void StopAll(const Component* owner);
  // Goes on with every task whose wait is over.
  static void Step();
  static int Count();
};
