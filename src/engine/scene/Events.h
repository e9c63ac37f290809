// Events: what components tell whoever listens, with 0 to 3 typed arguments. They are heard at once, inside Send.
// Listeners may come, go, destroy objects or load a scene during a broadcast; one that is gone isn't called.
//
//   inline constexpr Event<Decimal> ChipBetClick;                                // an event is a constant
//   Listen(MessengerDefine::ChipBetClick, [this](const Decimal& value) { ... });  // in a component
//   Events::Send(MessengerDefine::ChipBetClick, chip->Value());
#pragma once

#include <concepts>
#include <functional>
#include <tuple>
#include <type_traits>

#include "engine/scene/Ref.h"

// Known by its address, so there are no copies.
class AnyEvent {
 public:
  constexpr AnyEvent() = default;
  AnyEvent(const AnyEvent&) = delete;
  AnyEvent& operator=(const AnyEvent&) = delete;
};

template <class... Args>
class Event : public AnyEvent {};

class Events {
 public:
  // `owner` ends the listening when it's destroyed.
  template <class... Args, class Handler>
  static void Add(const Event<Args...>& event, Tracked* owner, Handler handler) {
    AddAny(&event, owner, [handler = std::move(handler)](const void* arguments) mutable {
      std::apply(handler, *static_cast<const std::tuple<const Args&...>*>(arguments));
    });
  }
  static void Remove(const AnyEvent& event, const Tracked* owner);
  static void RemoveAll(const Tracked* owner);

  // The arguments are of the event's very types: an int is no amount.
  template <class... Args, class... Sent>
  requires(sizeof...(Args) == sizeof...(Sent) &&
           (std::same_as<std::decay_t<Sent>, Args> && ...)) static void Send(const Event<Args...>& event,
                                                                             const Sent&... arguments) {
    const std::tuple<const Args&...> all(arguments...);
    SendAny(&event, &all);
  }

 private:
  using AnyHandler = std::function<void(const void*)>;
  static void AddAny(const AnyEvent* event, Tracked* owner, AnyHandler handler);
  static void SendAny(const AnyEvent* event, const void* arguments);
};
