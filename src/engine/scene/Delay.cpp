/*
 * Keeps delayed calls in one list and lets Step run those that are due, earliest first.
 */
#include "engine/scene/Delay.h"

#include <algorithm>
#include <vector>

#include "engine/scene/World.h"

namespace {
struct Delayed {
  Ref<Tracked> owner;
  double due;
  std::function<void()> call;
};
auto& delayed = *new std::vector<Delayed>;
}  // namespace

void After(Tracked* owner, float seconds, std::function<void()> call) {
  delayed.push_back({owner, World::RealTime() + std::max(seconds, 0.0f), std::move(call)});
}

void Delays::Step() {
  std::erase_if(delayed, [](const Delayed& one) { return !one.owner; });
  // The margin lets a call run now that rounding has put a hair after this frame.
  const double now = World::RealTime() + 1e-6;
  if (std::none_of(delayed.begin(), delayed.end(), [now](const Delayed& one) { return one.due <= now; })) return;

  // Calls may add further ones, which belong to a later frame.
  std::vector<Delayed> due;
  std::erase_if(delayed, [&](Delayed& one) {
    if (one.due > now) return false;
    due.push_back(std::move(one));
    return true;
  });
  // Stable, so calls due at the same time run in the order they were added.
  std::stable_sort(due.begin(), due.end(), [](const Delayed& a, const Delayed& b) { return a.due < b.due; });
  for (Delayed& one : due) {
    // A call earlier in this loop may have destroyed this owner.
    if (one.owner) one.call();
  }
}

int Delays::Count() {
  return static_cast<int>(delayed.size());
}
