// Makes a table known to the game. Each has one at the end of its layout, and nothing else needs to name it:
//
//   static const GameTable kTable("RedDog", LayoutRedDog, GameTable::Counts<RedDogStats>);
#pragma once

#include <map>

#include "stats/records/StatController.h"

class Object;

class GameTable {
 public:
  using Layout = void (*)(Object* scene);

  // By the scene's name in the catalogue. A game that counts more than the common figures gives its record.
  GameTable(const char* scene, Layout layout, StatController::Maker record = nullptr);

  template <class Record>
  static std::unique_ptr<BaseStatReporter> Counts() {
    return std::make_unique<Record>();
  }

  // All tables, by their scenes' names.
  static const std::map<std::string, Layout>& All();
};
