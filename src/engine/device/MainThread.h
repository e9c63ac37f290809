// The calls that wait for the main thread. Any thread may hand one over; the frame loop runs them.
// None runs inside the operation that asked for it, and each runs in the order of its time.
#pragma once

#include <functional>
#include <map>
#include <mutex>

// The time in seconds. The game hands in its own clock, tests a number that they move on.
using Clock = std::function<double()>;

class MainThread {
 public:
  using Call = std::function<void()>;

  explicit MainThread(Clock clock) : _clock(std::move(clock)) {}

  // For the next run. Doesn't read the clock, so that other threads can post even when it is a plain number.
  void Post(Call call);
  void After(double seconds, Call call);

  // Once a frame: runs what is due. A call that is posted meanwhile waits for the next time.
  void Run();

  double Now() const { return _clock(); }

 private:
  const Clock _clock;
  std::mutex _mutex;
  std::multimap<double, Call> _calls;  // by the time they are due
  double _lastRun = 0;
};
