// What developers try out at the tables costs nobody a chip, and the table can be played afterwards.
#include "app/developer/TestActions.h"
#include "engine/scene/World.h"
#include "games/Scenes.h"
#include "play/RandomPlayer.h"
#include "play/TableTest.h"
#include "values/GameCatalogue.h"

#ifdef DEVELOPER_BUILD

TEST_F(TableTest, TestActionsLeaveMoneyAndTableAsTheyWere) {
  AddScenes();
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene() || !World::HasScene(game.scene)) continue;
    SCOPED_TRACE(game.scene);
    Open(game.scene, {.money = 100'000});
    const std::vector<std::string> names = TestActions::Names();
    for (const std::string& name : names) {
      SCOPED_TRACE(name);
      EXPECT_TRUE(TestActions::Run(name));
      player->Wait(12);
      EXPECT_EQ(user.BankRoll(), 100'000);
      World::LoadScene(game.scene);  // panels are closed with it
      player->Wait(3);
    }
    EXPECT_EQ(RandomPlayer(*application, 1).Play(1), "");
  }
}

#endif
