#include "services/ServerDataManager.h"

#include <mutex>

#include "values/Utility.h"

// What finished requests brought; none for a failed one. Worker threads file it, the main thread takes it.
static std::mutex mutex;
static std::map<int64_t, std::optional<CloudValue>> finished;

void ServerDataManager::Init(bool isTestServer) {
  if (std::exchange(_isInited, true)) return;
  CloudDataConnector::Init(isTestServer);
}

// ---- requests

int64_t ServerDataManager::GetTransactionID() {
  if (++_currentTransactionID >= INT64_MAX / 2) _currentTransactionID = 0;
  return _currentTransactionID;
}

CloudDataConnector::Answer ServerDataManager::Filing(int64_t transactionID) {
  return [transactionID](const CloudValue& value, DataTransactionResult result) {
    std::lock_guard lock(mutex);
    finished[transactionID] = result == DataTransactionResult::SUCCESS ? std::optional(value) : std::nullopt;
  };
}

int64_t ServerDataManager::RequestGetData(const Path& path) {
  const int64_t id = GetTransactionID();
  CloudDataConnector::GetData(path, [file = Filing(id), path](const CloudValue& value, DataTransactionResult result) {
    if (value.IsNothing()) {
      for (const std::string& name : path) Utility::DebugLog(name);
    }
    file(value, result);
  });
  return id;
}

int64_t ServerDataManager::KeyExist(const Path& path) {
  const int64_t id = GetTransactionID();
  CloudDataConnector::KeyExist(path, Filing(id));
  return id;
}

int64_t ServerDataManager::RequestIncreaseBy(int64_t value, const Path& path) {
  const int64_t id = GetTransactionID();
  const auto add = [value](int64_t number) { return CloudDataConnector::Sum(number, value); };
  CloudDataConnector::Transact(path, CloudDataConnector::OfNumber(add, true),
                               [file = Filing(id)](const CloudValue& before, DataTransactionResult result) {
                                 file(before.IsNothing() ? 0 : before, result);
                               });
  return id;
}

int64_t ServerDataManager::RequestClaim(const CloudValue& value, const Path& path, const CloudValue& free) {
  const int64_t id = GetTransactionID();
  const auto claim = [=](const CloudValue& before) { return before.IsNothing() || before == free ? value : before; };
  CloudDataConnector::Transact(path, claim, Filing(id));
  return id;
}

int64_t ServerDataManager::RequestWrite(const CloudValue& value, const Path& path) {
  const int64_t id = GetTransactionID();
  const auto write = [value](const CloudValue&) { return value; };
  CloudDataConnector::Transact(
      path, write, [file = Filing(id)](const CloudValue&, DataTransactionResult result) { file(true, result); });
  return id;
}

void ServerDataManager::SetData(const CloudValue& value, const Path& path) {
  CloudDataConnector::SetData(path, value);
}

void ServerDataManager::ReduceBy(int64_t value, const Path& path) {
  CloudDataConnector::ReduceBy(path, value);
}

// ---- answers

bool ServerDataManager::IsFinish(int64_t transactionID) {
  std::lock_guard lock(mutex);
  return finished.contains(transactionID);
}

std::optional<CloudValue> ServerDataManager::Take(int64_t transactionID, bool willDelete) {
  std::lock_guard lock(mutex);
  const auto found = finished.find(transactionID);
  if (found == finished.end()) return {};
  std::optional<CloudValue> value = found->second;
  if (willDelete || !value) finished.erase(found);
  return value;
}

int64_t ServerDataManager::GetInt(int64_t transactionID, bool willDelete) {
  return Utility::ParseInt(Take(transactionID, willDelete).value_or(0).Text());
}

int64_t ServerDataManager::GetLong(int64_t transactionID, bool willDelete) {
  return Utility::ParseLong(Take(transactionID, willDelete).value_or(0).Text());
}

bool ServerDataManager::GetBool(int64_t transactionID, bool willDelete) {
  return Utility::ParseBool(Take(transactionID, willDelete).value_or(false).Text());
}

template <class T>
static std::optional<T> As(const CloudValue& value) {
  const T* typed = value.As<T>();
  return typed ? std::optional(*typed) : std::nullopt;
}

std::optional<std::string> ServerDataManager::GetString(int64_t transactionID, bool willDelete) {
  return As<std::string>(Take(transactionID, willDelete).value_or(""));
}

std::optional<CloudMap> ServerDataManager::GetDictionary(int64_t transactionID, bool willDelete) {
  return As<CloudMap>(Take(transactionID, willDelete).value_or(CloudMap()));
}

CloudValue ServerDataManager::GetObject(int64_t transactionID, bool willDelete) {
  return Take(transactionID, willDelete).value_or("");
}

std::optional<CloudList> ServerDataManager::GetList(int64_t transactionID) {
  std::lock_guard lock(mutex);
  const auto found = finished.find(transactionID);
  return found == finished.end() ? std::nullopt : As<CloudList>(found->second.value_or(CloudValue()));
}

// ---- tasks that read

Task ServerDataManager::ReadNumber(std::optional<int64_t>* result, float interval, Path path) {
  const int64_t id = RequestGetData(path);
  while (!IsFinish(id)) co_await Seconds(interval);
  const std::string text = GetObject(id, true).Text();
  const int64_t number = Utility::ParseLong(text);
  if (number != 0 || text == "0") *result = number;  // other texts read as 0 too
}

Task ServerDataManager::RequestGet(std::vector<CloudValue>* result, Kind kind, Path path) {
  const int64_t id = RequestGetData(path);
  while (!IsFinish(id)) co_await Seconds(1);
  const auto add = [result](const auto& value) { result->push_back(value ? CloudValue(*value) : CloudValue()); };
  switch (kind) {
    case Kind::Int:
    case Kind::Long:
      result->push_back(GetLong(id, true));
      break;
    case Kind::Bool:
      result->push_back(GetBool(id, true));
      break;
    case Kind::String:
      add(GetString(id, true));
      break;
    case Kind::List:
      add(GetList(id));
      break;
    case Kind::Dictionary:
      add(GetDictionary(id, true));
      break;
  }
}
