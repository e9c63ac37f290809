// What players call the house ways. The cloud may give other names; those that it gave last are kept.
#pragma once

#include <map>

#include "engine/scene/Task.h"
#include "games/pai_gow/HouseWays.h"

namespace pai_gow {

class HouseWayNames {
 public:
  // The names as they were kept.
  void Load();
  // Asks the cloud. A failed read changes nothing.
  Task Update();

  std::string Of(PaiGowAiType type) const;
  // "casinos in Connecticut"
  std::string Detailed(PaiGowAiType type) const;

 private:
  bool _useOnlineConfig = false;
  std::map<int, std::string> _configHouseName;
};

}  // namespace pai_gow
