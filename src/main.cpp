// The game as a program: opens its window and plays until that is closed.
#include <cstdio>
#include <cstring>

#include "app/start/StartGame.h"
#include "app/values/GameCatalogue.h"
#include "engine/view/Application.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"

static int Help() {
  std::puts("--edition GAME   the edition of one game alone; without a name, all games. The games are:");
  for (const GameInfo& game : GameCatalogue::All()) {
    if (game.HasScene()) std::printf("  %-22s %s\n", game.scene, game.name);
  }
  return 0;
}

int main(int count, char** arguments) {
  std::string edition = kEdition;
  for (int i = 1; i < count; ++i) {
    if (std::strcmp(arguments[i], "--edition") != 0) return Help();
    edition = i + 1 < count ? arguments[++i] : "";
  }
  Application application({});
  AddScenes();
  ConnectServices();
  if (!StartGame(edition)) return 1;
  application.RunUntilClosed();
}
