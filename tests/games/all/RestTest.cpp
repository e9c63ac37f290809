// Phones run on batteries: behind a dialog no table moves.
#include "engine/scene/Tween.h"
#include "engine/scene/World.h"
#include "engine/view/Build.h"
#include "games/Scenes.h"
#include "play/TableTest.h"
#include "values/GameCatalogue.h"

TEST_F(TableTest, RestsBehindADialog) {
  AddScenes();
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene() || !World::HasScene(game.scene)) continue;
    SCOPED_TRACE(game.scene);
    Open(game.scene);
    Build::Mask(World::Scene());
    player->Wait(2);
    World::TakeRedraw();
    player->Wait(2);
    EXPECT_FALSE(World::TakeRedraw()) << "something is drawn anew";
    EXPECT_FALSE(Tween::AnyShown());
  }
}
