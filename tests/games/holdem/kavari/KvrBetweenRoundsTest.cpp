#include "play/TableTest.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class KvrBetweenRoundsTest : public TableTest {};

TEST_F(KvrBetweenRoundsTest, TheFirstRebetLeavesOutASixCardBetThatWasNeverMade) {
  Open("", {.money = 900});
  Tap({"REBET"});
  WaitFor("FOLD");
  EXPECT_EQ(user.BankRoll(), 900 - 3 * GameSetting::DEFAULT_BET_MONEY - GameSetting::JackpotBetMoney);
}

TEST_F(KvrBetweenRoundsTest, WhoKnowsNoOtherTableIsShownTheWay) {
  Open("", {.money = 2000});
  const auto expectNoGuide = [this] {
    Tap({"REBET", "FOLD"});
    WaitFor("REBET");
    player->Wait(1);
    EXPECT_FALSE(player->Sees("MORE GAMES"));
  };
  expectNoGuide();
  MyPlayerDataSaver::SetInt(PlayerPrefKey::DidPlayOtherGame, 0);
  Tap({"REBET", "FOLD", "OK"});
  expectNoGuide();  // so soon again
}
