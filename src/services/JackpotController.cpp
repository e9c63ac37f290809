#include "services/JackpotController.h"

#include <atomic>

#include "app/player/JackpotAccount.h"
#include "services/CloudDataConnector.h"
#include "services/Persistent.h"
#include "services/ServerDataKey.h"

using Path = CloudDatabase::Path;

namespace {
// One follower of one number in the cloud.
struct Follower {
  JackpotController::Callback callback;
  int subscription = 0;

  void Follow(const Path& path, JackpotController::Callback newCallback) {
    Stop();
    callback = std::move(newCallback);
    subscription = CloudDataConnector::RequestSubcribeData(path, [this](const CloudValue& value) {
      const int64_t* number = value.As<int64_t>();
      const auto call = callback;  // it may end the following
      if (number && call) call(*number);
    });
  }
  void Stop() {
    if (subscription) CloudDataConnector::Unsubscribe(std::exchange(subscription, 0));
    callback = nullptr;
  }
};
Follower overall, blackjack;
}  // namespace

void JackpotController::RequestSubcribeOverall(Callback callback) {
  overall.Follow(GetRefOverall(), std::move(callback));
}

void JackpotController::RequestUnSubcribeOverall() {
  overall.Stop();
}

void JackpotController::RequestSubcribeBlackjack(Callback callback) {
  blackjack.Follow(GetRef(GameType::BLACKJACK), std::move(callback));
}

static Path Counter(const std::string& key) {
  return {ServerDataKey::Jackpot, ServerDataKey::Current, key};
}

Path JackpotController::GetRef(GameType game) {
  return Counter(Utility::GetGameNameFromGameType(game));
}

Path JackpotController::GetRefOverall() {
  return Counter(ServerDataKey::Overall);
}

// ---- what the pool is owed

namespace {
void Add(CloudMap& counters, const std::string& key, int64_t change) {
  const auto counter = counters.find(key);
  const int64_t* value = counter == counters.end() ? nullptr : counter->second.As<int64_t>();
  if (value) counter->second = std::max<int64_t>(CloudDataConnector::Sum(*value, change), 0);
}

// All counters in one step, with a note of the batch: when the answer gets lost, the pool is asked again, and knows it.
CloudDatabase::Change Taking(const JackpotAccount::Batch& batch) {
  return [batch](const CloudValue& before) -> std::optional<CloudValue> {
    CloudMap counters = before.As<CloudMap>() ? *before.As<CloudMap>() : CloudMap();
    CloudMap notes;
    if (const auto* known = counters[ServerDataKey::Taken].As<CloudMap>()) notes = *known;
    const bool isNew = notes.emplace(batch.id, true).second;
    if (batch.sums.empty()) notes.erase(batch.id);
    counters[ServerDataKey::Taken] = notes;
    if (!isNew) return counters;
    int64_t total = 0;
    for (const auto& [game, sum] : batch.sums) {
      Add(counters, game, sum);
      total = CloudDataConnector::Sum(total, sum);
    }
    Add(counters, ServerDataKey::Overall, total);
    return counters;
  };
}

class PoolMessenger : public Component {
 public:
  void Begin() {
    if (_running.Active() && !_isWaiting) return;
    _running.Stop();
    _running = Run(Settle());
  }

 private:
  Task Settle() {
    constexpr float kRetry = 30;
    _isWaiting = false;
    co_await NextFrame();  // what the table does at this moment is saved as a whole
    while (const std::optional<JackpotAccount::Batch> batch = JackpotAccount::Next()) {
      const auto result = std::make_shared<std::atomic<int>>(-1);  // no answer yet
      CloudDataConnector::Transact({ServerDataKey::Jackpot, ServerDataKey::Current}, Taking(*batch),
                                   [result](const CloudValue&, DataTransactionResult answer) {
                                     *result = answer == DataTransactionResult::SUCCESS;
                                   });
      while (*result < 0) co_await NextFrame();
      if (*result == 1) {
        JackpotAccount::Taken();
        continue;
      }
      _isWaiting = true;
      co_await Seconds(kRetry);
      _isWaiting = false;
    }
  }

  Running _running;
  bool _isWaiting = false;  // for the cloud to come back
};
}  // namespace

void JackpotController::ChangePool(int64_t change, const std::string& gameKey) {
  JackpotAccount::Owe(gameKey, change);
  Settle();
}

void JackpotController::Settle() {
  PersistentService<PoolMessenger>("PoolMessenger").Begin();
}

// ---- its limits

void JackpotController::ReseedPool(int64_t least, int64_t seed, const std::string& gameKey) {
  const auto lift = [least, seed](int64_t value) { return value < least ? seed : value; };
  for (const std::string& key : {gameKey, std::string(ServerDataKey::Overall)}) {
    CloudDataConnector::Transact(Counter(key), CloudDataConnector::OfNumber(lift, true));
  }
}

void JackpotController::LimitPool(int64_t most) {
  const auto lower = [most](int64_t value) { return std::min(value, most); };
  CloudDataConnector::Transact(GetRefOverall(), CloudDataConnector::OfNumber(lower, false));
}
