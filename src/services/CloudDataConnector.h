// Finds nodes of the cloud database below the root that the game uses, and hands requests on to the database.
// Any text can be a name on the way to a node: what the database doesn't take as one is encoded.
#pragma once

#include <functional>

#include "engine/device/CloudDatabase.h"

enum class DataTransactionResult { SUCCESS, FAILED };

class CloudDataConnector {
 public:
  using Path = CloudDatabase::Path;
  // Called on a worker thread. No value comes with FAILED.
  using Answer = std::function<void(const CloudValue& value, DataTransactionResult result)>;

  // Until then every request fails.
  static void Init(bool isTestServer);
  // The names from the database's root to a node.
  static Path GetRef(const Path& listKey);

  static void GetData(const Path& listKey, Answer answer);
  // Brings a bool.
  static void KeyExist(const Path& listKey, Answer answer);
  static void SetData(const Path& listKey, const CloudValue& value);
  static void ReduceBy(const Path& listKey, int64_t amount);

  // Changes a node in one step, whoever else writes to it. The answer brings the value before.
  static void Transact(const Path& listKey, CloudDatabase::Change change, Answer answer = {});
  // A change that leaves nodes without a whole number as they are. A missing one counts as 0 with `canCreate`.
  static CloudDatabase::Change OfNumber(std::function<int64_t(int64_t)> change, bool canCreate);
  // Limited to the numbers that the database holds.
  static int64_t Sum(int64_t a, int64_t b);

  // Brings the value now and after every change, on the main thread. Returns a number to end it with.
  static int RequestSubcribeData(const Path& listKey, std::function<void(const CloudValue&)> changed);
  static void Unsubscribe(int subscription);

 private:
  static inline Path _rootRef;
};
