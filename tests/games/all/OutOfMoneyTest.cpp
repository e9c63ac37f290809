// When money runs short at a table: the ways to more of it, in the collection and in an edition of one game.
#include "play/TableTest.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class OutOfMoneyTest : public TableTest {};

class OutOfMoneyInEditionTest : public OutOfMoneyTest, public testing::WithParamInterface<std::string> {};

TEST_P(OutOfMoneyInEditionTest, AnAdvertisementBringsMore) {
  Open(GetParam(), {.money = 20});
  Tap({"chip 25", "CANCEL"});
  EXPECT_EQ(user.BankRoll(), 20);
  Tap({"chip 5", "chip 25", "OK", "OK"});  // yes, and then what it brought
  player->Wait(1);
  EXPECT_EQ(user.BankRoll(), 9391);
  EXPECT_EQ(player->TextOf("BANKROLL"), "9386") << "5 lie on the table";
  Open(GetParam());
  EXPECT_EQ(user.Money(), 9391);
}

TEST_P(OutOfMoneyInEditionTest, ARefillIsUsedOnce) {
  Open(GetParam(), {.money = 20});
  user.TimeRefillMoney(1);
  Tap({"chip 25", "OK"});
  player->Wait(1);
  EXPECT_EQ(player->TextOf("BANKROLL"), "9391");
  Open(GetParam());
  EXPECT_EQ(user.BankRoll(), 9391);
  EXPECT_EQ(user.TimeRefillMoney(), 0);
}

INSTANTIATE_TEST_SUITE_P(Editions, OutOfMoneyInEditionTest, testing::Values("", "Kavari"),
                         [](const auto& test) { return test.param.empty() ? std::string("All") : test.param; });

TEST_F(OutOfMoneyTest, ABankrollThatRunsOutLeavesTheRest) {
  Open("Kavari", {.money = 60});
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BankrollUserOption, 2);  // half of it
  Open("Kavari");
  EXPECT_EQ(player->TextOf("BANKROLL"), "30");
  Tap({"chip 25", "chip 25", "OK", "A quarter", "OK"});
  player->Wait(2);
  EXPECT_EQ(user.BankRoll(), 15);
  EXPECT_EQ(user.Money(), 60);
  EXPECT_EQ(player->TextOf("BANKROLL"), "0") << "what lies on the table is more";
  Tap({"OK", "NO BONUS", "NO SIX CARD", "NO C5"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Not enough chips in your bankroll!\nYou need 27 chips.")) << Screen();
}
