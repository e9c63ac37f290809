// The game as a program: opens its window and plays until that is closed.
#include <cstdio>
#include <stdexcept>

#include "app/developer/Console.h"
#include "app/start/StartGame.h"
#include "engine/device/Files.h"
#include "engine/scene/World.h"
#include "engine/view/Application.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"
#include "values/GameCatalogue.h"

static void Help() {
  std::puts("--edition GAME   the edition of one game alone, with a player of its own. The games are:");
  for (const GameInfo& game : GameCatalogue::All()) {
    // Games without a scene in this program are left out, so the scenes must have been added
    // before.
    if (World::HasScene(game.scene)) std::printf("  %-22s %s\n", game.scene, game.name);
  }
}

static int Refuse(const std::string& why) {
  std::fprintf(stderr, "%s. --help lists what there is.\n", why.c_str());
  return 1;
}

static void Play(const std::string& edition) {
  // Each edition is a program of its own on a phone, so none reads another's money and settings.
  const std::string name = edition.empty() ? "casino" : "casino-" + edition;
  // "--edition Stud5" keeps its data under "casino-Stud5", a start without an edition under
  // "casino".
  Application application({.data = Files::DefaultFolder(name)});
  ConnectServices();
  StartGame(edition);
#ifdef DEVELOPER_BUILD
  Console::MakeWithKey();
#endif
  application.RunUntilClosed();
}

int main(int count, char** arguments) {
  // Has to come before the arguments are read, since --help asks the world which scenes there are.
  AddScenes();
  // Holds unless --edition is given; if that is given twice, the last one counts.
  std::string edition = kEdition;
  for (int i = 1; i < count; ++i) {
    const std::string argument = arguments[i];
    if (argument == "--help") {
      Help();
      return 0;
    }
    if (argument != "--edition") return Refuse("There is no option " + argument);
    // A missing name becomes an empty one, so both are refused by the same check. The name is
    // consumed here and isn't read as an option in the next round.
    edition = i + 1 < count ? arguments[++i] : "";
    if (edition.empty()) return Refuse("--edition needs the name of a game");
  }
  // Checked before Play, so a mistyped name opens no window and no data folder.
  if (!HasEdition(edition)) return Refuse("There is no edition " + edition);
  try {
    Play(edition);
  } catch (const std::runtime_error& error) {
    // Only runtime errors end in a message and the exit code 1. After a normal end main runs off
    // its last line, which counts as 0.
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
  }
}
