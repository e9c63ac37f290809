// Who wants to hear of something, in the order in which they came. A handler may add others, destroy the widget
// or load a scene; what is gone isn't called any more.
#pragma once

#include <functional>
#include <vector>

#include "engine/scene/Ref.h"

template <class... Args>
class Handlers {
 public:
  using Handler = std::function<void(Args...)>;
  void Add(Handler handler) {
    if (handler) _handlers.push_back(std::move(handler));
  }
  // Ends early when `owner` is destroyed on the way.
  void Tell(Tracked* owner, Args... args) const {
    const Ref<Tracked> alive = owner;
    const std::vector<Handler> now = _handlers;
    for (const Handler& handler : now) {
      if (!alive) return;
      handler(args...);
    }
  }

 private:
  std::vector<Handler> _handlers;
};
