#include "engine/device/StandIn.h"

void StandIn::Later(double seconds, MainThread::Call answer) {
  _mainThread->After(seconds, [alive = std::weak_ptr(_alive), answer = std::move(answer)] {
    if (!alive.expired()) answer();
  });
}

Failure StandIn::Trouble() const {
  // Offline goes first when both flags are set.
  if (offline) return {1, "There's no network connection"};
  if (fails) return {2, "The service refused the request"};
  return {};
}
