#include "engine/device/LocalSecondAds.h"

namespace {
AdFailure Failed(const Failure& failure, const std::string& cause) {
  return {failure, "local", cause, ""};
}
}  // namespace

void LocalSecondAds::Initialize(const std::string& gameID, bool, Done done) {
  Later([this, gameID, done = std::move(done)] {
    AdFailure failure = Failed(Trouble(), "INTERNAL_ERROR");
    if (gameID.empty()) failure = Failed({3, "The game has no name"}, "INVALID_ARGUMENT");
    _isInitialized = !failure;
    done(failure);
  });
}

void LocalSecondAds::Load(const std::string& placement, Done done) {
  Later([this, placement, done = std::move(done)] {
    AdFailure failure = Failed(Trouble(), "NO_FILL");
    if (placement.empty()) failure = Failed({3, "The placement has no name"}, "INVALID_ARGUMENT");
    if (!_isInitialized) failure = Failed({4, "The network isn't ready"}, "INITIALIZE_FAILED");
    if (!failure) _loaded.insert(placement);
    done(failure);
  });
}

void LocalSecondAds::Show(const std::string& placement, ShowEvents events) {
  const bool isReady = _loaded.erase(placement) > 0;
  _mainThread->Post([isReady, events] {
    if (isReady) return Tell(events.started);
    Tell(events.failed, Failed({5, "No advertisement is loaded"}, "NOT_READY"));
  });
  if (!isReady) return;
  _placeholder->Show(PlaceholderKind::Interstitial, "Advertisement", [completed = events.completed](bool accepted) {
    Tell(completed, accepted ? "COMPLETED" : "SKIPPED");
  });
}
