// What the cloud decides for the running game from afar. A read that fails leaves the last good values, and is tried
// again when the next table opens.
#pragma once

#include "engine/scene/Task.h"

class CloudConfig {
 public:
  // Whether dialogs may offer the refill pack in the running game.
  static bool OffersRefillPack();
  // Whether the collection offers Ultimate Poker.
  static bool OffersUltimate();

  // Finds out whether the settings have changed since this game last read them all: GameSetting::HaveNewConfig.
  static Task ReadVersion();
  // Reads them, if so.
  static Task ReadChanges();
  // The collection's offer, once in a run of the game.
  static Task ReadOfferOfUltimate();

  // The version has been compared in this run of the game. Until then it's open whether stored options still hold.
  static inline bool FinishCheckConfigVersion = false;
};
