// A thread for work that must not hold up the frame loop. Jobs run one after another, in order.
// Stepped, for tests: each job runs on a thread of its own, and `Do` waits for its end. Work is then done when the
// call returns, and still meets the same thread as in the game.
#pragma once

#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>

class Worker {
 public:
  using Job = std::function<void()>;

  explicit Worker(bool stepped) : _stepped(stepped) {}
  // Finishes every job first.
  ~Worker();
  Worker(const Worker&) = delete;
  Worker& operator=(const Worker&) = delete;

  void Do(Job job);

 private:
  void RunJobs();

  const bool _stepped;
  std::mutex _mutex;
  std::condition_variable _wake;
  std::deque<Job> _jobs;
  bool _ending = false;
  std::thread _thread;  // started by the first job
};
