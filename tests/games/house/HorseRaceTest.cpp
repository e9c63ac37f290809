// The horse race asks for its bets when the odds are known.
#include "play/TableTest.h"

class HorseRaceTest : public TableTest {
 protected:
  void OpenBets() {
    Tap({"PLACE BET"});
    player->Wait(1);
  }
};

TEST_F(HorseRaceTest, TheOddsCanBeSeenAgainBeforeTheBet) {
  Open("HorseRace", {.money = 1000});
  Tap({"DEAL", "SKIP"});
  OpenBets();
  Tap({"icons/close"});
  player->Wait(1);
  EXPECT_FALSE(player->CanTap("DEAL"));
  OpenBets();
  Tap({"BET", "FINISH", "DEAL"});
}

TEST_F(HorseRaceTest, MoneyThatComesWhileBettingCanBeBet) {
  Open("HorseRace", {.money = 1000});
  Tap({"DEAL", "SKIP"});
  user.BankRoll(0);
  user.TimeRefillMoney(1);
  OpenBets();
  ASSERT_GT(user.BankRoll(), 0) << "a free refill";
  Tap({"OK"});
  player->Wait(1);
  Tap({"icons/plus", "BET"});
  player->Wait(1);
  EXPECT_GT(std::stoi(player->TextOf("BET")), 1) << Screen();
}

TEST_F(HorseRaceTest, MoneyIsOfferedToWhoeverHasHardlyAnyToBet) {
  Open("HorseRace", {.money = 11});
  Tap({"DEAL", "SKIP"});
  OpenBets();
  EXPECT_FALSE(player->Sees("need")) << Screen();
  Tap({"SEVERAL HORSES"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("need 12")) << Screen();
  Open("HorseRace", {.money = 2});
  Tap({"DEAL", "SKIP"});
  OpenBets();
  EXPECT_TRUE(player->Sees("need 3")) << Screen();
}
