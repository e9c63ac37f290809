// What the one-game editions sell: each has a refill pack of its own in the store.
#pragma once

#include <string>
#include <vector>

#include "values/GameCatalogue.h"

class AdsManagerIsolate {
 public:
  // The game that this edition was made for; ALL_IN_ONE for the whole collection.
  static inline GameType EditionGame = GameType::ALL_IN_ONE;

  // The game whose products a game shares.
  static GameType GetTrueGameType(GameType game);
  // Empty for a game without one.
  static std::string GetRefillPackItem(GameType game);
  // All products of this edition, whichever table is open.
  static std::vector<std::string> GetListProductID();
};
