// The way between the tables, as a player goes it.
#include "engine/scene/Delay.h"
#include "engine/scene/Object.h"
#include "engine/scene/World.h"
#include "play/TableTest.h"
#include "stats/chooser/ChangeGamePanelController.h"
#include "values/SceneName.h"

namespace {
class ChooserTest : public TableTest {
 protected:
  // Goes through the chooser to another table and returns when that has settled. Expectations
  // don't stop a test, so callers ask HasFailure before they go on.
  void GoTo(const std::string& scene) {
    // Some tables open with a question.
    if (!player->CanTap("icons/more-games")) Tap({"icons/close"});
    Tap({"icons/more-games"});
    player->Wait(0.3);
    // With many games the page scrolls.
    for (const float way : {250.0f, 250.0f, 250.0f, -250.0f, -250.0f, -250.0f}) {
      if (player->CanTap(scene)) break;
      player->Drag({0, -way}, {0, way});
      player->Wait(1);
    }
    EXPECT_TRUE(player->Tap(scene)) << scene;
    // Asked before any waiting, while the panel is still on its way out.
    EXPECT_FALSE(player->CanTap("icons/close")) << "a panel that fades takes no taps";
    player->Wait(0.7);
    EXPECT_EQ(World::SceneName(), scene);
    player->Wait(2.5);
  }
  static int Running() {
    return Tasks::Count() + Delays::Count() + static_cast<int>(World::Persistent()->ChildCount());
  }
  // Counts the object itself and everything below it, so one without children gives 1.
  static int Living(const Object* object) {
    int count = 1;
    for (size_t i = 0; i < object->ChildCount(); ++i) count += Living(object->Child(i));
    return count;
  }
};
}  // namespace

TEST_F(ChooserTest, LeadsToEveryTableAndBackAndLeavesNothingBehind) {
  Open("");
  // Tasks of the start need time to end; otherwise the first count would be too high and hide what
  // is left behind later.
  player->Wait(8);
  const int atFirst = Running();
  int tables = 0;
  for (const GameInfo& game : GameCatalogue::All()) {
    // Kavari is the table to which each trip returns, so it isn't a goal of its own.
    if (!game.HasScene() || !World::HasScene(game.scene) || game.type == GameType::KAVARI) continue;
    SCOPED_TRACE(game.scene);
    GoTo(game.scene);
    if (HasFailure()) return;
    GoTo(SceneName::Kavari);
    ++tables;
  }
  // Without this the test would pass if the catalogue offered no table at all.
  EXPECT_GT(tables, 0);
  player->Wait(8);
  EXPECT_LE(Running(), atFirst);
}

TEST_F(ChooserTest, AHundredTripsLeaveAsManyObjectsAsOne) {
  constexpr const char* kTables[] = {SceneName::BanLuck, SceneName::Baccarat, SceneName::Sicbo, SceneName::RedDog,
                                     SceneName::CasinoWar};
  Open("");
  int living = 0, running = 0;
  // One turn of the loop is two trips, there and back, so the index trip / 2 % 5 goes through the
  // five tables in order.
  for (int trip = 0; trip < 100; trip += 2) {
    GoTo(kTables[trip / 2 % 5]);
    GoTo(SceneName::Kavari);
    if (HasFailure()) return;
    // After trip 8 each table has been visited once. Both 8 and 98 come after the fifth one (4 % 5
    // and 49 % 5 are 4), so the two counts are taken in the same situation.
    if (trip != 8 && trip != 98) continue;
    player->Wait(8);
    const int livingNow = Living(World::Scene()->Parent()), runningNow = Running();
    if (trip == 98) {
      EXPECT_EQ(livingNow, living);
      EXPECT_LE(runningNow, running);
    }
    living = livingNow;
    running = runningNow;
  }
}

TEST_F(ChooserTest, TheGameBeingPlayedStaysAndTheTabIsKept) {
  Open("");
  Tap({"icons/more-games", "BLACKJACK"});
  EXPECT_FALSE(player->CanTap(SceneName::Kavari));
  Tap({"ALL", SceneName::Kavari});
  player->Wait(1);
  // Choosing the table being played changes nothing and leaves the panel open, so the next taps
  // still find its tabs.
  EXPECT_EQ(World::SceneName(), SceneName::Kavari);
  Tap({"BLACKJACK", "icons/close"});
  player->Wait(1);
  EXPECT_FALSE(ChangeGamePanelController::Instance());
  Tap({"icons/more-games"});
  player->Wait(1);
  // The panel was gone in between, yet the new one opens on BLACKJACK: BanLuck is listed there and
  // Kavari isn't.
  EXPECT_TRUE(player->CanTap(SceneName::BanLuck));
  EXPECT_FALSE(player->CanTap(SceneName::Kavari));
}
