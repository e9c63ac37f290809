#include "play/TableTest.h"

#include <unistd.h>

#include "app/start/StartGame.h"
#include "cards/StackShoe.h"
#include "engine/scene/World.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"
#include "stats/records/StatController.h"
#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

// In memory where the system has room for that: nothing is learnt from waiting for a disk.
static std::filesystem::path Folder() {
  const std::filesystem::path memory = "/dev/shm";
  return (std::filesystem::exists(memory) ? memory : std::filesystem::temp_directory_path()) /
         ("table" + std::to_string(getpid()));
}

TableTest::TableTest() : _folder(Folder()) {
  std::filesystem::remove_all(_folder);
}

TableTest::~TableTest() {
  Close();
  std::filesystem::remove_all(_folder);
}

static void MarkNewsAsRead() {
  constexpr int kLastVersion = 9999;
  MyPlayerDataSaver::SetInt(PlayerPrefKey::AppVersionCode, kLastVersion);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::FirstTimeUpdateGame, 1);  // to whom all games are new, none is announced
  MyPlayerDataSaver::SetInt(PlayerPrefKey::DidPlayOtherGame, 1);     // nobody has to show the way to them
  for (const GameInfo& game : GameCatalogue::All()) {
    MyPlayerDataSaver::SetInt(std::string(game.name) + PlayerPrefKey::AppVersionCode, kLastVersion);
    MyPlayerDataSaver::SetInt(std::string(game.oneGameName) + PlayerPrefKey::AppVersionCode, kLastVersion);
  }
}

void TableTest::Open(const std::string& edition, const GameRun& run) {
  Close();
  application.emplace(Application::Options{.headless = true, .seed = run.seed, .data = _folder.string()});
  player.emplace(*application);
  if (run.money) {
    for (const char* key : {PlayerPrefKey::UserMoney, PlayerPrefKey::UserBankRoll}) {
      MyPlayerDataSaver::SetDecimal(key, run.money);
    }
  }
  MyPlayerDataSaver::SetBool(PlayerPrefKey::AskBankrollGameStartOption, false);
  MarkNewsAsRead();
  AddScenes();
  ConnectServices();
  StatController::Init();
  ASSERT_TRUE(StartGame(edition));
  player->Wait(3);
}

void TableTest::Close() {
  StackShoe(std::vector<int>());
  player.reset();
  application.reset();
}

void TableTest::Kill() {
  const std::filesystem::path aside = _folder.string() + "-killed";
  std::filesystem::copy(_folder, aside, std::filesystem::copy_options::recursive);
  Close();
  std::filesystem::remove_all(_folder);
  std::filesystem::rename(aside, _folder);
}

void TableTest::WaitFor(const std::string& what) {
  if (HasFatalFailure()) return;
  ASSERT_TRUE(player->WaitFor(what)) << what << " never came. The screen says:\n" << Screen();
}

void TableTest::Tap(const std::vector<std::string>& what) {
  for (const std::string& one : what) {
    WaitFor(one);
    if (HasFatalFailure()) return;
    player->Tap(one);
  }
}

std::string TableTest::Screen() const {
  std::string screen;
  for (const std::string& text : player->Texts()) screen += text + "\n";
  return screen;
}
