// Events by name, with 0 to 3 typed arguments, heard at once: every listener runs inside Send.
// Listeners may come, go, destroy objects or load a scene during a broadcast; one that is gone isn't called.
//
//   Listen<Decimal>(MessengerDefine::ChipBetClick, [this](Decimal value) { ... });   // in a component
//   Events::Send(MessengerDefine::ChipBetClick, Decimal(25));
#pragma once

#include <any>
#include <functional>
#include <string>
#include <tuple>
#include <type_traits>

#include "engine/scene/Ref.h"

class Events {
 public:
  // `owner` ends the listening when it's destroyed.
  template <class... Args>
  static void Add(const std::string& event, Tracked* owner, std::function<void(Args...)> handler) {
    AddAny(event, owner, [handler = std::move(handler)](const std::any& arguments) {
      const auto* typed = std::any_cast<std::tuple<Args...>>(&arguments);
      if (typed) std::apply(handler, *typed);
      return typed != nullptr;
    });
  }
  static void Remove(const std::string& event, const Tracked* owner);
  static void RemoveAll(const Tracked* owner);

  // The arguments' types must be those that the listeners name; others are logged and skipped.
  template <class... Args>
  static void Send(const std::string& event, const Args&... arguments) {
    SendAny(event, std::tuple<std::decay_t<Args>...>(arguments...));
  }

 private:
  using AnyHandler = std::function<bool(const std::any&)>;
  static void AddAny(const std::string& event, Tracked* owner, AnyHandler handler);
  static void SendAny(const std::string& event, const std::any& arguments);
};
