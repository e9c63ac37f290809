// Finds nodes of the cloud database below the root that the game uses, and hands requests on to the database.
// Any text can be a name on the way: what the database doesn't take as one is encoded.
#pragma once

#include <functional>

#include "engine/device/CloudDatabase.h"

enum class DataTransactionResult { SUCCESS, FAILED };

class CloudDataConnector {
 public:
  using Path = CloudDatabase::Path;
  // Called on a worker thread; no value comes with FAILED.
  using Answer = std::function<void(const CloudValue& value, DataTransactionResult result)>;

  static void Init(bool isTestServer);
  // The node below the root.
  static Path GetRef(const Path& listKey);

  static void GetData(const Path& listKey, Answer answer);
  // Brings a bool.
  static void KeyExist(const Path& listKey, Answer answer);
  static void SetData(const Path& listKey, const CloudValue& value);
  // Changes a node in one step, whoever else writes to it; `change` may return none to leave it. Brings the value
  // before.
  static void Transact(const Path& listKey, CloudDatabase::Change change, Answer answer = {});
  // The same for a node that holds a whole number; others stay as they are.
  static void ChangeNumber(const Path& listKey, std::function<int64_t(int64_t)> change);
  // Brings the value now and after every change, on the main thread.
  static void RequestSubcribeData(const Path& listKey, std::function<void(const CloudValue&)> changed);

 private:
  static inline Path _rootRef;
};
