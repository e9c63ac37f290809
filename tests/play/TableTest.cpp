#include "play/TableTest.h"

#include <unistd.h>

#include "app/cards/CardView.h"
#include "app/start/StartGame.h"
#include "cards/StackShoe.h"
#include "engine/base/Log.h"
#include "engine/scene/World.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"
#include "stats/records/StatController.h"
#include "table/panels/PayoutTableItem.h"
#include "table/rules/BaseGameServer.h"
#include "table/scene/BaseGameScene.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

// In memory where the system has room for that: nothing is learnt from waiting for a disk.
static std::filesystem::path Folder() {
  const std::filesystem::path memory = "/dev/shm";
  return (std::filesystem::exists(memory) ? memory : std::filesystem::temp_directory_path()) /
         ("table" + std::to_string(getpid()));
}

// Without a picture or a sound a table plays on, but a test fails.
static void MissNothing(LogLevel, const std::string& line) {
  if (line.starts_with("There is no picture") || line.starts_with("The sound ")) ADD_FAILURE() << line;
}

TableTest::TableTest() : _folder(Folder()), _listener(Log::Listen(MissNothing)) {
  std::filesystem::remove_all(_folder);
}

TableTest::~TableTest() {
  Close();
  Log::StopListening(_listener);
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
  _seen.clear();
  player.reset();
  application.reset();
}

void TableTest::Kill() {
  const std::filesystem::path aside = _folder.string() + "-killed";
  for (const auto& file : std::filesystem::recursive_directory_iterator(_folder)) {
    if (!file.is_regular_file() || file.path().extension() == ".new") continue;  // one that is just being written
    const std::filesystem::path copy = aside / std::filesystem::relative(file, _folder);
    std::filesystem::create_directories(copy.parent_path());
    std::filesystem::copy_file(file, copy);
  }
  Close();
  std::filesystem::remove_all(_folder);
  std::filesystem::rename(aside, _folder);
}

void TableTest::WaitFor(const std::string& what) {
  if (HasFatalFailure()) return;
  ASSERT_TRUE(player->WaitFor(what, [this] { Look(); })) << what << " never came. The screen says:\n" << Screen();
  Look();
}

void TableTest::Tap(const std::vector<std::string>& what) {
  for (const std::string& one : what) {
    WaitFor(one);
    if (HasFatalFailure()) return;
    player->Tap(one);
  }
}

static std::string InWords(const std::vector<int>& cards) {
  std::string words;
  for (const int card : cards) words += CardText(card) + " ";
  return words;
}

static std::vector<int> OpenCards() {
  std::vector<std::tuple<float, float, int>> places;  // the player sits below
  World::Scene()->ForEach<CardView>([&](const CardView* card) {
    const Vec3 at = card->Owner()->WorldPosition();
    const bool isOpen = card->Owner()->Active() && !card->IsFree() && !card->IsCardBack() && !card->IsDark();
    const bool isInTheAir = card->Owner()->Rotation().z != 0;
    if (isOpen && !isInTheAir) places.emplace_back(at.y, at.x, card->ID());
  });
  std::ranges::sort(places);
  std::vector<int> cards;
  for (const auto& [y, x, id] : places) cards.push_back(id);
  return cards;
}

void TableTest::Look() {
  const bool isInRound = RunningTable::IsRoundRunning();
  if (isInRound && !_isInRound) _seen.clear();
  _isInRound = isInRound;
  const std::vector<std::string> texts = player->Texts();
  _seen.insert(texts.begin(), texts.end());
  _seen.insert(InWords(OpenCards()));
  World::Scene()->ForEach<PayoutTableItem>([this](const PayoutTableItem* row) {
    if (row->Owner()->Child(0)->ActiveSelf()) _seen.insert("*" + row->Owner()->name);
  });

  // Side bets, and an insurance, may bring more than the hand has lost, or less.
  const BaseGameScene* table = BaseGameScene::Instance();
  if (!table || table->CountSideBets() > 0 || _seen.contains("Insurance win") || HasFailure()) return;
  const std::string banner = player->TextOf("message");
  const Decimal result = BaseGameServer::GetRoundResult();
  EXPECT_FALSE(banner == "YOU WIN" && result < -GameSetting::JackpotBetMoney) << result.ToText();
  EXPECT_FALSE(banner == "YOU LOSE" && result > 0) << result.ToText();
}

void TableTest::ExpectSeen(const std::vector<int>& cards) const {
  ExpectSeen(InWords(cards));
}

void TableTest::ExpectSeen(const std::string& text) const {
  if (std::ranges::any_of(_seen, [&](const std::string& seen) { return seen.starts_with(text); })) return;
  std::string all;
  for (const std::string& seen : _seen) all += seen + "\n";
  ADD_FAILURE() << "Nobody saw " << text << ", only:\n" << all;
}

std::string TableTest::Screen() const {
  std::string screen;
  for (const std::string& text : player->Texts()) screen += text + "\n";
  return screen;
}
