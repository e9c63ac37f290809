// News don't open over the player's chips, nor over another panel.
#include "app/panels/DialogManager.h"
#include "play/TableTest.h"
#include "values/GameCatalogue.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

TEST_F(TableTest, NewsWaitForAnEmptyTableAndForOthers) {
  const std::string key = Utility::GetGameNameFromGameType(GameType::THREE_CARD_POKER) + PlayerPrefKey::AppVersionCode;
  for (const bool isOther : {false, true}) {
    Open("ThreeCardPoker");
    MyPlayerDataSaver::SetInt(key, 0);
    isOther ? DialogManager::Show("Something else") : Tap({"chip 25"});
    player->Wait(5);
    EXPECT_FALSE(player->Sees("WHAT'S NEW"));
    Tap({isOther ? "OK" : "CLEAR"});
    player->Wait(1);
    EXPECT_TRUE(player->Sees("WHAT'S NEW")) << Screen();
  }
}
