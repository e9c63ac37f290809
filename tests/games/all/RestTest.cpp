// Phones run on batteries: no table moves behind a dialog, nor while it waits for somebody who has left.
#include "engine/scene/Tween.h"
#include "engine/scene/World.h"
#include "engine/view/Build.h"
#include "games/Scenes.h"
#include "play/TableTest.h"
#include "values/GameCatalogue.h"

TEST_F(TableTest, RestsBehindADialogAndWhenNobodyIsThere) {
  AddScenes();
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene() || !World::HasScene(game.scene)) continue;
    SCOPED_TRACE(game.scene);
    Open(game.scene);
    for (const bool isMasked : {false, true}) {
      if (isMasked) Build::Mask(World::Scene());
      player->Wait(isMasked ? 2 : 12);
      World::TakeRedraw();
      player->Wait(2);
      EXPECT_FALSE(World::TakeRedraw()) << "something is drawn anew" << (isMasked ? " behind a dialog" : "");
      EXPECT_FALSE(Tween::AnyShown());
    }
  }
}
