/*
 * Keeps a list of listeners under each event's address and calls them in the order they were
 * added. Arguments travel as an untyped pointer to a tuple, which the handler made by Add casts
 * back.
 */
#include "engine/scene/Events.h"

#include <algorithm>
#include <map>
#include <memory>
#include <vector>

namespace {
struct Listener {
  Ref<Tracked> owner;
  std::function<void(const void*)> handler;
  bool removed = false;
};
using List = std::vector<std::shared_ptr<Listener>>;
auto& listeners = *new std::map<const AnyEvent*, List>;

void RemoveFrom(List& list, const Tracked* owner) {
  std::erase_if(list, [owner](const auto& listener) {
    const Tracked* target = listener->owner.Get();
    // Listeners whose owner is already gone are swept out as well.
    if (target && target != owner) return false;
    // A running broadcast works on its own copy of the list, so erasing alone wouldn't silence
    // this one.
    listener->removed = true;
    return true;
  });
}
}  // namespace

void Events::AddAny(const AnyEvent* event, Tracked* owner, AnyHandler handler) {
  listeners[event].push_back(std::make_shared<Listener>(Listener{owner, std::move(handler)}));
}

void Events::Remove(const AnyEvent& event, const Tracked* owner) {
  if (const auto found = listeners.find(&event); found != listeners.end()) RemoveFrom(found->second, owner);
}

void Events::RemoveAll(const Tracked* owner) {
  for (auto& [event, list] : listeners) RemoveFrom(list, owner);
}

void Events::SendAny(const AnyEvent* event, const void* arguments) {
  const auto found = listeners.find(event);
  if (found == listeners.end()) return;
  // Handlers may change the list while it's being walked. One added now first hears the next Send.
  const List copy = found->second;
  for (const auto& listener : copy) {
    if (!listener->removed && listener->owner) listener->handler(arguments);
  }
}
