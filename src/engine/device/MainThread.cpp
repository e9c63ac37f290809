#include "engine/device/MainThread.h"

#include <vector>

void MainThread::Post(Call call) {
  std::lock_guard lock(_mutex);
  _calls.emplace(_lastRun, std::move(call));
}

void MainThread::After(double seconds, Call call) {
  const double due = Now() + seconds;
  std::lock_guard lock(_mutex);
  _calls.emplace(due, std::move(call));
}

void MainThread::Run() {
  std::vector<Call> due;
  {
    const double now = Now();
    std::lock_guard lock(_mutex);
    _lastRun = now;
    const auto end = _calls.upper_bound(now);
    for (auto call = _calls.begin(); call != end; ++call) due.push_back(std::move(call->second));
    _calls.erase(_calls.begin(), end);
  }
  for (Call& call : due) {
    call();
    call = nullptr;  // what it held goes before the next one runs
  }
}
