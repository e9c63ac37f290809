// The statistics page of each game, in the collection and in a one-game edition.
#pragma once

#include "stats/records/StatPage.h"
#include "values/GameCatalogue.h"

class StatPages {
 public:
  static StatPage OfCollection(GameType game);
  // Looking at a weak record may mend it a little: see StatController::CheckStats.
  static StatPage OfEdition(GameType game);
};
