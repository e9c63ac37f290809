// Reads and writes the cloud database that all players share. A read is started, waited for in a task and then taken:
//
//   const int64_t id = ServerDataManager::RequestGetData({"Jackpot", "Config", "Max"});
//   while (!ServerDataManager::IsFinish(id)) co_await Seconds(0.1f);
//   _maxValue = ServerDataManager::GetLong(id, true);
//
// For numbers that must not get lost to a failed read: co_await ServerDataManager::ReadNumber(&number, 1, {...}).
// Everything is called on the main thread. Before Init every read fails and nothing is written.
#pragma once

#include <concepts>
#include <optional>
#include <string>
#include <vector>

#include "engine/scene/Task.h"
#include "services/CloudDataConnector.h"

class ServerDataManager {
 public:
  // The names on the way to a node: {"Jackpot", "Config", "Max"}. The constructor is no initializer list, because such
  // a list within co_await is more than some compilers can do.
  struct Path : CloudDataConnector::Path {
    template <std::convertible_to<std::string>... Name>
    Path(const Name&... names) {
      (push_back(names), ...);
    }
  };
  enum class Kind { Int, Long, String, Bool, List, Dictionary };

  // Opens the database, for good: the first call decides between the players' tree and the one for tests.
  static void Init(bool isTestServer);
  static bool IsInited() { return _isInited; }

  // ---- reading
  static int64_t GetTransactionID();
  static int64_t RequestGetData(const Path& path);
  // Whether the node holds anything: taken with GetBool.
  static int64_t KeyExist(const Path& path);
  // Successful or not.
  static bool IsFinish(int64_t transactionID);
  static bool IsWaitingTransaction(int64_t transactionID) { return !IsFinish(transactionID); }

  // Take what a finished read brought; with `willDelete` it can't be taken again. 0 or false for a missing node, a
  // failed read and what can't be read as the kind asked for. GetInt reads numbers of up to 32 bits.
  static int64_t GetInt(int64_t transactionID, bool willDelete);
  static int64_t GetLong(int64_t transactionID, bool willDelete);
  static bool GetBool(int64_t transactionID, bool willDelete);
  // None for a missing node or another kind; empty for a failed read.
  static std::optional<std::string> GetString(int64_t transactionID, bool willDelete);
  static std::optional<CloudMap> GetDictionary(int64_t transactionID, bool willDelete);
  // Whatever it is; an empty text for a failed read.
  static CloudValue GetObject(int64_t transactionID, bool willDelete);
  // None in all these cases. Can be taken again.
  static std::optional<CloudList> GetList(int64_t transactionID);

  // Waits for a whole number, asking every `interval` seconds. `*result`, which must last as long as the task, stays as
  // it is when the read fails or the node holds none.
  static Task ReadNumber(std::optional<int64_t>* result, float interval, Path path);
  // Adds the value to `*result`, as the getter of its kind gives it.
  static Task RequestGet(std::vector<CloudValue>* result, Kind kind, Path path);

  // ---- writing: nothing tells whether it worked
  static void SetData(const CloudValue& value, const Path& path);
  static void DeleteData(const Path& path) { SetData({}, path); }
  // Changes the number in one step, whoever else does so at the same time. A node without one stays as it is.
  static void ReduceBy(int64_t value, const Path& path);
  static void IncreaseBy(int64_t value, const Path& path) { ReduceBy(-value, path); }

  // ---- writing with an answer, which is taken like that of a read: the value that the node held before
  // A missing node counts as 0. Fails where there is no whole number.
  static int64_t RequestIncreaseBy(int64_t value, const Path& path);
  // Writes only where there's nothing yet, or what is free to be taken over.
  static int64_t RequestClaim(const CloudValue& value, const Path& path, const CloudValue& free = {});
  // Writes in any case, and brings true.
  static int64_t RequestWrite(const CloudValue& value, const Path& path);

  // Calls back with the node's value now and after every change, as long as it's a T. It can't be ended.
  template <class T>
  static void RequestSubcribeData(std::function<void(const T&)> callback, const Path& path) {
    CloudDataConnector::RequestSubcribeData(path, [callback = std::move(callback)](const CloudValue& value) {
      if (const T* typed = value.As<T>()) callback(*typed);
    });
  }

 private:
  static CloudDataConnector::Answer Filing(int64_t transactionID);
  // None when the read failed, isn't finished, or was taken.
  static std::optional<CloudValue> Take(int64_t transactionID, bool willDelete);

  static inline int64_t _currentTransactionID = 0;
  static inline bool _isInited = false;
};
