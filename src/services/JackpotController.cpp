#include "services/JackpotController.h"

#include "services/CloudDataConnector.h"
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

void JackpotController::ChangePool(int64_t change, const std::string& gameKey) {
  const auto add = [change](int64_t value) { return std::max<int64_t>(CloudDataConnector::Sum(value, change), 0); };
  for (const std::string& key : {gameKey, std::string(ServerDataKey::Overall)}) {
    CloudDataConnector::Transact(Counter(key), CloudDataConnector::OfNumber(add, false));
  }
}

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
