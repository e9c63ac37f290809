// The board of Sic Bo and Roulette Poker under a player's fingers.
#include "play/TableTest.h"

class BetBoardTest : public TableTest {
 protected:
  void OpenBoard(int money) {
    Open("Sicbo", {.money = money});
    WaitFor("LAST BET");
  }
  std::string Bet() {
    player->Wait(1);
    return player->TextOf("BET");
  }
};

TEST_F(BetBoardTest, StakesAreTakenBackOneByOneOrTogether) {
  OpenBoard(1000);
  Tap({"chip 10", "field 0", "field 1", "field 2"});
  EXPECT_EQ(Bet(), "30");
  Tap({"CLEAR", "field 1"});
  EXPECT_EQ(Bet(), "20");
  Tap({"field 5"});
  EXPECT_EQ(Bet(), "20") << "nothing lay there, and nothing is bet while stakes are taken back";
  Tap({"field 0", "field 2"});
  EXPECT_EQ(Bet(), "0");
  Tap({"field 0"});
  EXPECT_EQ(Bet(), "10") << "after the last one the board takes bets again";
  Tap({"CLEAR"});
  EXPECT_EQ(Bet(), "0") << "a single stake goes at once";
  EXPECT_EQ(user.BankRoll(), 1000);
}

TEST_F(BetBoardTest, StakesAreDoubledOneByOneOrTogether) {
  OpenBoard(1000);
  Tap({"chip 10", "field 0", "field 1", "x2", "field 0"});
  EXPECT_EQ(Bet(), "30");
  Tap({"field 0"});
  EXPECT_EQ(Bet(), "50");
  Tap({"x2", "field 0"});
  EXPECT_EQ(Bet(), "60") << "a chip again";
  Tap({"x2 ALL"});
  EXPECT_EQ(Bet(), "120");
  Tap({"CLEAR", "field 1", "x2", "field 0"});
  EXPECT_EQ(Bet(), "210") << "a single stake is doubled at once, and no more are taken back";
}

TEST_F(BetBoardTest, WhatTheBankrollDoesntCoverChangesNothing) {
  OpenBoard(149);
  Tap({"chip 100", "field 0", "field 1"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("need 200")) << Screen();
  Tap({"CANCEL"});
  EXPECT_EQ(Bet(), "100");
  Tap({"x2 ALL", "CANCEL"});
  EXPECT_EQ(Bet(), "100");
}

TEST_F(BetBoardTest, FieldsTakeBetsWhileTheTableComesUp) {
  Open("Sicbo", {.money = 1000});
  World::LoadScene("Sicbo");
  player->Wait(0.1);
  Tap({"field 0", "field 0"});
  WaitFor("START");
  EXPECT_EQ(Bet(), "2") << "the first chip is 1";
  player->Wait(2);
  EXPECT_EQ(Bet(), "2") << "and they still lie there when it's complete";
  EXPECT_EQ(player->TextOf("BANKROLL"), "998");

  World::LoadScene("Sicbo");
  player->Wait(0.1);
  Tap({"field 0", "START"});
  player->Wait(2);
  EXPECT_FALSE(player->CanTap("LAST BET")) << "the throw goes on";
}

TEST_F(BetBoardTest, RoulettePokerRefusesAChipThatCantBePaid) {
  Open("Ruvelle", {.money = 60});
  WaitFor("LAST BET");
  Tap({"chip 25", "field 0", "chip 100"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("need 127")) << Screen();
  Tap({"CANCEL", "field 0"});
  EXPECT_EQ(Bet(), "50");
}

TEST_F(BetBoardTest, NoBetIsOfferedAgainToWhoeverHasPlayedOnlyOtherGames) {
  Open("RedDog", {.money = 1000});
  Tap({"chip 25", "DEAL"});
  Open("Sicbo");
  EXPECT_FALSE(player->CanTap("LAST BET")) << Screen();
  Tap({"field 0", "START"});
  WaitFor("LAST BET");
}

TEST_F(BetBoardTest, OnlyTheFieldsOfTheLastRoundAreBetOnAgain) {
  OpenBoard(1000);
  EXPECT_EQ(player->TextOf("LAST BET"), "LAST BET\n42") << "what a new player is offered";
  StackShoe(std::vector<int>{1, 2, 4});
  Tap({"chip 10", "field 0", "START"});
  WaitFor("LAST BET");
  Tap({"LAST BET"});
  EXPECT_EQ(Bet(), "10");
  Open("Sicbo");
  Tap({"LAST BET"});
  EXPECT_EQ(Bet(), "10");
  Open("Ruvelle");
  EXPECT_FALSE(player->CanTap("LAST BET")) << "that is for new players alone";
}
