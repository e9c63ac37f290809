// The flagship's table: drawn, played, and opened.
#include <filesystem>
#include <string>

#include "app/player/UserController.h"
#include "app/start/StartGame.h"
#include "bench/Bench.h"
#include "engine/scene/World.h"
#include "engine/view/Player.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/SceneName.h"

namespace {
// The whole collection, which opens its flagship.
struct Table {
  Application application{{.headless = true, .seed = 1}};
  Player player{application};

  Table() {
    AddScenes();
    ConnectServices();
    MyPlayerDataSaver::SetInt(PlayerPrefKey::AppVersionCode, 9999);  // no news
    StartGame("");
    UserController::GetInstance().BankRoll(1'000'000);
    UserController::GetInstance().SetDidPlayOtherGame();  // nobody shows the way to them
    WaitFor("chip 10");
  }
  void WaitFor(const char* what) {
    constexpr int kPatience = 2000;
    for (int i = 0; !player.CanTap(what); ++i) {
      if (i == kPatience) std::printf("%s can't be tapped\n", what), std::exit(1);
      player.Wait(0.1);
      if (player.CanTap("LATER")) player.Tap("LATER");  // to rate the game
    }
  }
  void Tap(const char* what) {
    WaitFor(what);
    player.Tap(what);
  }
};
}  // namespace

void FirstChip() {
  Table table;
}

static void BenchDrawing() {
  Table table;
  table.Tap("REBET");
  Report("Kavari: a frame of the deal, 1280 x 720, no GPU", DrawingTime(table.application), 3, "ms");
}

// The fullest cloth: 52 fields, with a stake on a quarter of them.
static void BenchBoard() {
  Table table;
  World::LoadScene(SceneName::Sicbo);
  table.player.Wait(4);
  if (table.player.CanTap("OK")) table.player.Tap("OK");  // the news
  table.WaitFor("field 0");
  table.Tap("LAST BET");
  Report("Sic Bo: a frame while chips are set", DrawingTime(table.application), 5, "ms");
}

// What lies over a table: everything that moves by itself.
static void BenchPanels() {
  Table table;
  const double opening = Best(1, [&] {
    table.Tap("icons/more-games");
    table.application.Draw();
  });
  Report("The chooser: from the tap to its picture", opening, 0.3, "s");
  table.player.Wait(1);
  table.Tap("icons/close");
  table.player.Wait(1);
  table.Tap("REBET");
  table.Tap("FOLD");
  table.Tap("REBET");  // the record of the first round has something to draw
  table.WaitFor("FOLD");
  table.Tap("icons/rules");
  table.Tap("All games");
  table.player.Wait(2);
  Report("The charts of all games: a frame", DrawingTime(table.application), 3, "ms");
  table.Tap("icons/close");
  table.player.Wait(1);
  table.Tap("icons/slot");
  table.player.Wait(1);
  table.Tap("knob");
  table.player.Wait(1.5);
  Report("The slot machine: a frame of a spin", DrawingTime(table.application), 6, "ms");
}

static void BenchRound() {
  Table table;
  const double round = Best(10, [&] {
    table.Tap("REBET");
    table.Tap("BET 88");
    table.Tap("CHECK");
    table.Tap("CHECK");
    table.WaitFor("REBET");
  });
  Report("Kavari: a round, not drawn", round * 1000, 12, "ms");
}

// With all side bets, and a bet before the flop.
static void BenchUltimate() {
  Table table;
  World::LoadScene("UltimateTexasHoldem");
  table.player.Wait(3);
  const double round = Best(10, [&] {
    table.Tap("REBET");
    table.Tap("BET 132");
    table.WaitFor("REBET");
  });
  Report("Ultimate: a round, not drawn", round * 1000, 15, "ms");
}

void BenchTable() {
  BenchDrawing();
  BenchBoard();
  BenchPanels();
  BenchRound();
  BenchUltimate();
  // The program's own time, and that of the opening, which no computer shortens.
  const std::string self = std::filesystem::read_symlink("/proc/self/exe").string();
  const double start = Best(5, [&] { (void)!std::system(("'" + self + "' first-chip").c_str()); });
  const double opening = (Table(), World::RealTime());
  Report("Kavari: start to the first chip that can be tapped", start + opening, 4, "s");
}
