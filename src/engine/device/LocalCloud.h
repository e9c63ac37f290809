// The cloud database as a tree of its own, kept in one JSON file that is written with every change.
// Without a network its answers are failures that come after 15 seconds, when whoever limits their wait has given up.
// A damaged file is kept aside. While the file only can't be read, nothing is answered or written, and each request
// tries again.
#pragma once

#include <mutex>
#include <nlohmann/json.hpp>

#include "engine/device/CloudDatabase.h"
#include "engine/device/StandIn.h"
#include "engine/device/Worker.h"

class LocalCloud : public CloudDatabase, public StandIn {
 public:
  // Lives in memory when `file` is empty. `seed` is the JSON that a new tree begins with.
  LocalCloud(std::shared_ptr<MainThread> mainThread, const std::string& file, const std::string& seed, bool isStepped);

  void Get(const Path& path, Answer answer) override;
  void Exists(const Path& path, Answer answer) override;
  void Set(const Path& path, const CloudValue& value, Answer answer) override;
  void Transact(const Path& path, Change change, Answer answer) override;
  int Subscribe(const Path& path, Answer changed) override;
  void Unsubscribe(int subscription) override;

 private:
  struct Subscription {
    Path path;
    Answer changed;
    bool isLive = false;  // has got its first value
  };

  // Hands `work` to the worker thread when the time has come, or the reason why it can't be done to `answer`.
  void Request(const Path& path, Answer answer, Worker::Job work);
  // Reads the file, unless that's done; fails while it can't be read.
  Failure Open();
  // Puts `tree` in the place of the old one and tells whoever follows what has changed. Under the lock.
  void Replace(nlohmann::json tree);
  CloudValue Read(const Path& path);
  Failure Write(const Path& path, const CloudValue& value);
  void Tell(int subscription, const CloudValue& value, const Failure& failure);

  const std::string _file, _seed;
  std::mutex _mutex;  // guards the tree and the subscriptions
  nlohmann::json _tree;
  bool _isOpen = false;
  std::map<int, Subscription> _subscriptions;
  int _lastSubscription = 0;
  Worker _worker;  // ends first
};
