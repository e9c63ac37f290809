// Every table, played at random: in the collection of all games and in its own edition. Longer and with other rounds:
//   ROUNDS=5000 GTEST_RANDOM_SEED=7 GTEST_FILTER='*RedDog*' ./check games
#include <set>

#include "app/start/MySceneManager.h"
#include "engine/device/Clients.h"
#include "engine/scene/World.h"
#include "engine/view/PlaceholderPanel.h"
#include "games/Scenes.h"
#include "play/RandomPlayer.h"
#include "play/TableTest.h"
#include "stats/panel/StatPages.h"
#include "stats/records/StatController.h"

// How a failure names the table.
static void PrintTo(const GameInfo& table, std::ostream* out) {
  *out << table.scene;
}

namespace {

// What the player has at the start of each run. Several runs can be spread over processes.
constexpr int kMoney[] = {2345, 2345, 30, 30, 400, 400, 5'000'000, 5'000'000};
constexpr int kRuns = std::size(kMoney);

std::vector<GameInfo> Tables() {
  AddScenes();
  std::vector<GameInfo> tables;
  for (const GameInfo& game : GameCatalogue::All()) {
    if (game.HasScene() && World::HasScene(game.scene)) tables.push_back(game);
  }
  return tables;
}

class RandomPlayTest : public TableTest, public testing::WithParamInterface<std::tuple<GameInfo, int>> {};

}  // namespace

TEST_P(RandomPlayTest, RoundsGoOnAndNoChipIsLost) {
  const auto& [table, run] = GetParam();
  const bool isCollection = run % 2;
  const int seed = 10'000 * GTEST_FLAG_GET(random_seed) + 100 * static_cast<int>(table.type) + run;
  Open(isCollection ? "" : table.scene, {.money = kMoney[run], .seed = static_cast<uint64_t>(seed)});
  Clients::Current().placeholder->view = ShowPlaceholder;
  if (World::SceneName() != table.scene) {
    MySceneManager::LoadSceneFromGameType(table.type);
    player->Wait(3);
  }
  RandomPlayer random(*application, static_cast<uint64_t>(seed));
  EXPECT_EQ(random.Play(RandomPlayer::RoundsOfATable() / kRuns), "");
  if (!*table.page.rounds) return;                         // it counts something else
  const StatPage page = StatPages::OfEdition(table.type);  // which may add to the rounds
  constexpr int kRunning = 4;  // hands of the round that has just begun: some are counted before it is
  for (const StatRow& row : page.rows) {
    EXPECT_LE(row.total, StatController::Record(table.type).GetRound() + kRunning)
        << row.name << "was counted more often than there were rounds";
  }
}

TEST_F(TableTest, NoChipIsLostOnTheWayFromTableToTable) {
  const auto seed = static_cast<uint64_t>(GTEST_FLAG_GET(random_seed) + 1);
  Open("", {.money = 5'000'000, .seed = seed});
  Clients::Current().placeholder->view = ShowPlaceholder;
  RandomPlayer random(*application, seed);
  random.wanders = true;
  std::set<std::string> seen;
  for (int rounds = 1; rounds <= 20 + RandomPlayer::RoundsOfATable() / kRuns && !HasFailure(); ++rounds) {
    EXPECT_EQ(random.Play(rounds), "");
    seen.insert(World::SceneName());
  }
  EXPECT_GT(seen.size(), 2u);
}

INSTANTIATE_TEST_SUITE_P(Tables, RandomPlayTest,
                         testing::Combine(testing::ValuesIn(Tables()), testing::Range(0, kRuns)), [](const auto& test) {
                           return std::string(std::get<0>(test.param).scene) + std::to_string(std::get<1>(test.param));
                         });
