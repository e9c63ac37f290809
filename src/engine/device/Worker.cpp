/*
 * Runs jobs in order on one thread, which the first job starts.
 */
#include "engine/device/Worker.h"

Worker::~Worker() {
  {
    // Set under the lock, or the thread could miss the wake between its check and its wait.
    std::lock_guard lock(_mutex);
    _ending = true;
  }
  _wake.notify_one();
  if (_thread.joinable()) _thread.join();
}

void Worker::Do(Job job) {
  if (_stepped) {
    std::thread(std::move(job)).join();
    return;
  }
  {
    std::lock_guard lock(_mutex);
    _jobs.push_back(std::move(job));
    if (!_thread.joinable()) _thread = std::thread(&Worker::RunJobs, this);
  }
  _wake.notify_one();
}

void Worker::RunJobs() {
  std::unique_lock lock(_mutex);
  while (true) {
    _wake.wait(lock, [this] { return _ending || !_jobs.empty(); });
    // An empty list here means the end has come; jobs still waiting are run first.
    if (_jobs.empty()) return;
    Job job = std::move(_jobs.front());
    _jobs.pop_front();
    lock.unlock();
    job();
    // Frees what the job captured while the lock is open.
    job = nullptr;
    lock.lock();
  }
}
