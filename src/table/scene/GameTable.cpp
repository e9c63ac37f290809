#include "table/scene/GameTable.h"

// Tables make themselves known before the game begins, so this can't be a plain static.
static std::map<std::string, GameTable::Layout>& Layouts() {
  static std::map<std::string, GameTable::Layout> layouts;
  return layouts;
}

GameTable::GameTable(const char* scene, Layout layout, StatController::Maker record) {
  Layouts()[scene] = layout;
  if (record) StatController::SetRecord(scene, record);
}

const std::map<std::string, GameTable::Layout>& GameTable::All() {
  return Layouts();
}
