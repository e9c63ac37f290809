// Opens games. The current scene is replaced at the end of the frame.
#pragma once

#include <string>

#include "values/GameCatalogue.h"

class MySceneManager {
 public:
  // A game without a table of its own is played at the Texas Hold'em table.
  static void LoadSceneFromGameType(GameType gameType);
  static const std::string& GetCurrentSceneName();
  // Lists the scenes of this build in the developers' log.
  static void LogScenes();
};
