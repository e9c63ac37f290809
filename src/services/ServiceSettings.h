// The accounts that a publisher has with the services: identifiers, products and the like. They lie in
// assets/services.txt, one "name = value" a line.
#pragma once

#include <string>
#include <vector>

#include "values/GameCatalogue.h"

class ServiceSettings {
 public:
  // Empty when there's none of that name.
  static std::string Get(const std::string& name);
  // The game's own value, "name.Spanish21", where it has one. The whole collection's is "name.AllInOne".
  static std::string GetOfGame(const std::string& name, GameType game);
  // Values with blanks between them.
  static std::vector<std::string> GetList(const std::string& name);
};
