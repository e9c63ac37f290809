// The maker's other games, which a one-game edition shows: the cloud lists them, and the player's device keeps the list
// with its pictures. A list that can't be read leaves the last good one. Everything in it comes from outside.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/scene/Task.h"
#include "engine/view/Picture.h"
#include "services/CloudDataConnector.h"
#include "values/GameCatalogue.h"

class PromotedGames {
 public:
  struct Game {
    GameType type;
    std::string name, storeUrl;              // an https address, or nothing
    std::shared_ptr<const Picture> picture;  // null when it didn't come
  };

  // The kept list, the newest first.
  static std::vector<Game> Kept();
  // Reads the list anew when that's due, announces a new game once, and asks whether ratings are wanted. Run by a table
  // of a one-game edition, after it has compared the version of the settings.
  static Task InitListGameInfo();

  // What the cloud says about ratings and advertisements of this game.
  static bool ShowsRate() { return _rateFlag == 1; }
  static bool MarksAds() { return _rateFlag == 0; }

  // The name in this edition; none of a game that this house doesn't have, where the cloud's is used.
  static std::string GetDisplayGameName(GameType game);

 private:
  static Task CheckNewGame();
  static Task TriggerRateButton();
  static Task ReadEntry(int index, CloudMap* fields);
  // Stores an entry of the list; false when it isn't complete.
  static bool Keep(int index, const CloudMap& fields);
  static void Forget();

  inline static int64_t _rateFlag = -1;
};
