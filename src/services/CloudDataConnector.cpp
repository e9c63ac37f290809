#include "services/CloudDataConnector.h"

#include "engine/base/Log.h"
#include "engine/device/Clients.h"
#include "services/ServerDataKey.h"

static CloudDatabase& Cloud() {
  return *Clients::Current().cloud;
}

// A name that the database takes: other letters become % and two digits. Different texts stay different.
static std::string Encode(const std::string& name) {
  if (name.empty()) return "%";
  std::string encoded;
  for (const char letter : name) {
    const auto code = static_cast<unsigned char>(letter);
    if (code >= ' ' && code != 127 && std::string_view(".$#[]/%").find(letter) == std::string_view::npos) {
      encoded += letter;
      continue;
    }
    constexpr const char* kDigits = "0123456789ABCDEF";
    encoded += {'%', kDigits[code / 16], kDigits[code % 16]};
  }
  return encoded;
}

static CloudDatabase::Answer Pass(CloudDataConnector::Answer answer) {
  return [answer = std::move(answer)](const CloudValue& value, const Failure& failure) {
    if (!answer) return;
    failure ? answer({}, DataTransactionResult::FAILED) : answer(value, DataTransactionResult::SUCCESS);
  };
}

void CloudDataConnector::Init(bool isTestServer) {
  _rootRef = {isTestServer ? ServerDataKey::Test : ServerDataKey::Production};
}

CloudDataConnector::Path CloudDataConnector::GetRef(const Path& listKey) {
  Path path = _rootRef;
  for (const std::string& name : listKey) path.push_back(Encode(name));
  return path;
}

void CloudDataConnector::GetData(const Path& listKey, Answer answer) {
  if (_rootRef.empty()) return answer({}, DataTransactionResult::FAILED);
  Cloud().Get(GetRef(listKey), Pass(std::move(answer)));
}

void CloudDataConnector::KeyExist(const Path& listKey, Answer answer) {
  if (_rootRef.empty()) return answer({}, DataTransactionResult::FAILED);
  Cloud().Exists(GetRef(listKey), Pass(std::move(answer)));
}

void CloudDataConnector::SetData(const Path& listKey, const CloudValue& value) {
  if (!_rootRef.empty()) Cloud().Set(GetRef(listKey), value);
}

void CloudDataConnector::ReduceBy(const Path& listKey, int64_t amount) {
  Transact(listKey, OfNumber([amount](int64_t number) { return Sum(number, -amount); }, false));
}

void CloudDataConnector::Transact(const Path& listKey, CloudDatabase::Change change, Answer answer) {
  if (!_rootRef.empty()) return Cloud().Transact(GetRef(listKey), std::move(change), Pass(std::move(answer)));
  if (answer) answer({}, DataTransactionResult::FAILED);
}

CloudDatabase::Change CloudDataConnector::OfNumber(std::function<int64_t(int64_t)> change, bool canCreate) {
  return [change = std::move(change), canCreate](const CloudValue& value) -> std::optional<CloudValue> {
    const int64_t* number = value.As<int64_t>();
    if (number) return change(*number);
    if (value.IsNothing() && canCreate) return change(0);
    return {};
  };
}

int64_t CloudDataConnector::Sum(int64_t a, int64_t b) {
  int64_t sum = 0;
  if (!__builtin_add_overflow(a, b, &sum)) return sum;
  return b > 0 ? INT64_MAX : INT64_MIN;
}

int CloudDataConnector::RequestSubcribeData(const Path& listKey, std::function<void(const CloudValue&)> changed) {
  if (_rootRef.empty()) return 0;
  return Cloud().Subscribe(GetRef(listKey),
                           [changed = std::move(changed)](const CloudValue& value, const Failure& failure) {
                             failure ? Log::Error(failure.message) : changed(value);
                           });
}

void CloudDataConnector::Unsubscribe(int subscription) {
  Cloud().Unsubscribe(subscription);
}
