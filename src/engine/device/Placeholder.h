// What the local stand-ins show in place of an advertisement, a payment or a consent form. A view draws it; without
// one it's accepted by itself after a moment.
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "engine/device/MainThread.h"

enum class PlaceholderKind { Interstitial, Rewarded, RewardedInterstitial, Purchase, Consent };

class Placeholder {
 public:
  // `accepted`: the reward was earned, the price paid, consent given.
  using Done = std::function<void(bool accepted)>;
  // Shows a panel and calls `done` when it is closed. A panel that goes without doing so counts as refused.
  using View = std::function<void(PlaceholderKind kind, const std::string& text, Done done)>;

  explicit Placeholder(std::shared_ptr<MainThread> mainThread) : _mainThread(std::move(mainThread)) {}

  View view;
  double seconds = 2;  // how long it lasts without a view

  // `done` is called once, by the main thread's queue.
  void Show(PlaceholderKind kind, const std::string& text, Done done);

 private:
  const std::shared_ptr<MainThread> _mainThread;
};
