// What a game's statistics page says: its rows, read from the game's record, and which hands it shows. The collection
// of all games and the one-game editions tell a little different things.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "values/GameCatalogue.h"

struct StatRow {
  enum Kind { Share, Number, Money, Heading };  // a heading has a name alone
  std::string name;
  Kind kind = Share;
  int64_t count = 0, total = 0;  // of a share
  Decimal value{};               // of a number or an amount

  // In percent; nothing played is 0.
  float Percent() const { return total ? static_cast<float>(count) * 100 / static_cast<float>(total) : 0; }
};

struct StatPage {
  std::vector<StatRow> rows;
  bool hasBestHand = false, hasLowestHand = false;
};

class StatPages {
 public:
  static StatPage OfCollection(GameType game);
  // Looking at a weak record may mend it a little: see StatController::CheckStats.
  static StatPage OfEdition(GameType game);
};
