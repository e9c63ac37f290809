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

// A drill is a round from its start to its end; its menu is the empty table.
TEST_F(TableTest, TheTrainersNewsComeOverItsMenu) {
  const std::string key = Utility::GetGameNameFromGameType(GameType::BLACKJACK_TRAINER) + PlayerPrefKey::AppVersionCode;
  for (const bool isDrill : {false, true}) {
    Open("BlackjackTrainer");
    MyPlayerDataSaver::SetInt(key, 0);
    if (isDrill) Tap({"START PRACTICE", "START"});
    player->Wait(8);
    EXPECT_EQ(player->Sees("WHAT'S NEW"), !isDrill) << Screen();
  }
}
