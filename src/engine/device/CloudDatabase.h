// The realtime database that all players share: a tree of values, each found by the names on the way to it.
// Reads, writes and transactions end on a worker thread; changes are told on the main thread.
#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <variant>
#include <vector>

#include "engine/device/Failure.h"

struct CloudValue;
using CloudMap = std::map<std::string, CloudValue>;
using CloudList = std::vector<CloudValue>;

// Nothing (a missing node), a whole number, a real number, a bool, a text, or a node's children: a list when they are
// named 0, 1, 2 and so on, else a map.
struct CloudValue : std::variant<std::monostate, int64_t, double, bool, std::string, CloudMap, CloudList> {
  using variant::variant;
  CloudValue() = default;
  CloudValue(int value) : variant(int64_t{value}) {}
  CloudValue(const char* value) : variant(std::string(value)) {}

  bool IsNothing() const { return index() == 0; }
  // The value as a T, or null when it's of another kind: `value.As<int64_t>()`.
  template <class T>
  const T* As() const {
    return std::get_if<T>(static_cast<const variant*>(this));
  }
  // A number, bool or text as text; empty for the other kinds.
  std::string Text() const;
};

class CloudDatabase {
 public:
  // The names from the root to a node. Each is one level: a name with . $ # [ ] / or a control character, or an empty
  // one, is refused.
  using Path = std::vector<std::string>;
  // `value` is only good without a failure.
  using Answer = std::function<void(const CloudValue& value, const Failure& failure)>;
  // Gets the value of a node and returns its new one; none leaves the node as it is.
  using Change = std::function<std::optional<CloudValue>(const CloudValue& value)>;

  virtual ~CloudDatabase() = default;

  // ---- answered on a worker thread
  virtual void Get(const Path& path, Answer answer) = 0;
  // Whether the node holds anything, as a bool.
  virtual void Exists(const Path& path, Answer answer) = 0;
  // Nothing deletes the node. The answer may be left out; it brings the value.
  virtual void Set(const Path& path, const CloudValue& value, Answer answer = {}) = 0;
  // Changes a node in one step, whoever else writes to it. The answer brings the value that the node held before; it
  // fails when `change` returned none. `change` runs on the worker thread, maybe more than once.
  virtual void Transact(const Path& path, Change change, Answer answer = {}) = 0;

  // ---- told on the main thread
  // Brings the node's current value, then each new one. Returns a number to end it with.
  virtual int Subscribe(const Path& path, Answer changed) = 0;
  virtual void Unsubscribe(int subscription) = 0;
};
