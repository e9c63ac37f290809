// What every local stand-in for a service shares: it answers later, on the main thread, and tests can make it slow,
// failing or offline. An answer that is still due when the stand-in goes is dropped.
#pragma once

#include <memory>

#include "engine/device/Failure.h"
#include "engine/device/MainThread.h"

class StandIn {
 public:
  double delay = 0.05;   // seconds until an answer
  bool fails = false;    // every request is refused
  bool offline = false;  // there's no network

 protected:
  explicit StandIn(std::shared_ptr<MainThread> mainThread) : _mainThread(std::move(mainThread)) {}
  ~StandIn() = default;

  // Runs `answer` after the delay.
  void Later(std::function<void()> answer) { Later(delay, std::move(answer)); }
  void Later(double seconds, std::function<void()> answer);
  // What a request comes to at this moment.
  Failure Trouble() const;

  const std::shared_ptr<MainThread> _mainThread;

 private:
  const std::shared_ptr<bool> _alive = std::make_shared<bool>(true);
};
