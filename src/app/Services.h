// What the shell needs of the services that stand above it: advertising, purchases, cloud and analytics. They fill
// these in before the game starts; without them everything can still be played.
//
//   Services::Current().openCloud = [] { ServerDataManager::Init(false); };
#pragma once

#include <functional>
#include <string>

#include "values/GameCatalogue.h"

struct Services {
  // Called before another game opens, while the old scene still runs.
  std::function<void()> logOpenGame = [] {};
  // The game whose advertisements a one-game edition shows.
  std::function<void(GameType game)> setAdsId = [](GameType) {};
  std::function<void()> openCloud = [] {};
  std::function<void()> showOutOfMoneyAd = [] {};

  // Whether refill packs are sold in the running game.
  std::function<bool()> hasRefillPack = [] { return false; };
  // Buys one and answers once, on the main thread. A pack that was paid for has then been credited with
  // UserController::AddRefillPack; after a failure `text` tells why.
  using Bought = std::function<void(bool isPaid, const std::string& text)>;
  std::function<void(Bought answer)> buyRefillPack = [](const Bought& answer) { answer(false, "Product null"); };

  // What players do in the shell, told to the analytics.
  std::function<void()> logChatRequest = [] {};
  std::function<void()> logShowRatePanel = [] {};
  std::function<void()> logClickRatePanel = [] {};
  std::function<void()> logClickRefuseRatePanel = [] {};

  static Services& Current() {
    static Services services;
    return services;
  }
};
