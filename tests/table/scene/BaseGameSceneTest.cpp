#include "table/panels/KavariJackpotController.h"
#include "table/rules/BaseGameServer.h"
#include "table/scene/SmallTable.h"

using BaseGameSceneTest = SmallTable;

TEST_F(BaseGameSceneTest, ASideBetIsToldWithItsChipsAndLeavesWhatItBrought) {
  table->_userMoneyPanel->UpdateMoneyValue(100, false);
  table->_currentBetMoneyPanel->UpdateMoneyValue(15, false);
  const auto tell = [&](int back) {
    Spot(kPair)->Add(5, 5);
    player.Wait(1);
    SideBetShow show{.spot = Spot(kPair), .back = back, .hand = "Aces", .winText = "Pair win", .loseText = "No pair"};
    table->Run(table->AnimSideBet(show));
    player.Wait(0.25);
  };
  tell(30);
  for (const char* text : {"Aces", "Pair win", "+30"}) EXPECT_TRUE(player.Sees(text)) << text;
  EXPECT_EQ(Shown(), 1);
  player.Wait(1.1);
  EXPECT_EQ(Shown(), 6) << "five stacks of the bet";
  player.Wait(3);
  EXPECT_EQ(Shown(), 0);
  EXPECT_FALSE(player.Sees("Aces"));
  EXPECT_EQ(player.TextOf("Pair sum"), "+30");
  EXPECT_EQ(player.TextOf("BANKROLL"), "130");

  tell(0);
  EXPECT_TRUE(player.Sees("No pair"));
  player.Wait(0.8);  // several of them must not hold up the round
  EXPECT_FALSE(player.Sees("No pair"));
  EXPECT_EQ(player.TextOf("Pair sum"), "LOST");
  player.Wait(1);
  EXPECT_EQ(Shown(), 0);
  EXPECT_EQ(player.TextOf("BANKROLL"), "130");
  EXPECT_EQ(player.TextOf("BET"), "5");
}

TEST_F(BaseGameSceneTest, EachMainBetIsPaidOrTakenAndTellsIt) {
  Begin();
  Tap({"chip 10", "OK", "NO PAIR", "NO FLUSH"});
  table->LayBet(play, 30, 3);
  player.Wait(1);
  EXPECT_EQ(player.TextOf("Play sum"), "30");
  EXPECT_EQ(Stack(play->At(0)) + Stack(play->At(2)) + Stack(play->At(3)), "1010");
  EXPECT_EQ(player.TextOf("BET"), "50");
  RoundResult result{.outcome = CardHandCompareResult::Win,
                     .bets = {{.spot = Spot(kAnte), .win = 10, .back = 20},
                              {.spot = (*steps)[kAnte].spots[1]},
                              {.spot = play, .win = 30, .back = 60}}};
  table->Run(table->AnimResult(result));
  player.Wait(1.5);
  EXPECT_TRUE(player.Sees("+80"));
  player.Wait(4);
  EXPECT_EQ(Shown(), 0);
  EXPECT_EQ(player.TextOf("Ante sum") + player.TextOf("Blind sum") + player.TextOf("Play sum"), "+20LOST+60");
  EXPECT_EQ(player.TextOf("BET"), "0");
  EXPECT_EQ(player.TextOf("BANKROLL"), "150") << "70 left after the bets, and what came back";
}

namespace {
struct Winner : BaseGameServer {
  Decimal CreditIfPlayedOn(const Draw&) const override { return 0; }
  std::vector<JackpotWin> JackpotHands() const override { return hands; }
  std::vector<JackpotWin> hands;
};
}  // namespace

TEST_F(BaseGameSceneTest, AJackpotIsPaidAtOnceAndShownHandByHand) {
  auto* server = World::Scene()->Add<Winner>();
  server->hands = {{.poker = PokerJackpotType::Flush}, {.aces = BlackjackJackPot::TWO_UNSUITED_A}};
  table->SetController(server, chips, KavariJackpotController::Make(World::Scene(), chips, GameType::KAVARI));
  user.BankRoll(100);
  server->TakeRoundStake(10);
  table->BetJackPot();
  player.Wait(1);
  table->_userMoneyPanel->UpdateMoneyValue(88, false);
  table->Run(table->AnimWinJackpot());
  EXPECT_EQ(user.BankRoll(), 238);
  for (const char* text : {"You have a flush\nand won 100 chips from the jackpot!",
                           "You have two unsuited aces\nand won 50 chips from the jackpot!"}) {
    player.Wait(1);
    EXPECT_TRUE(player.Sees(text));
    Tap({"OK"});
    player.Wait(4);
    EXPECT_EQ(Shown(), 0);
  }
  EXPECT_EQ(player.TextOf("BANKROLL"), "238");
}

// The engine has settled the round while its cards are still being shown.
TEST_F(BaseGameSceneTest, MoneyFromOutsideDoesntTellTheResult) {
  auto* server = World::Scene()->Add<Winner>();
  table->SetController(server, chips, nullptr);
  player.Wait(0.1);
  user.BankRoll(100);
  server->TakeRoundStake(40);
  table->IsGamePlaying(true);
  table->_userMoneyPanel->UpdateMoneyValue(60, false);
  server->Pay(80);
  user.BankRoll(user.BankRoll() + 1000);
  RunningTable::ReceiveOutsideMoney(1000);
  for (int told = 0; told < 2; ++told) table->OnChangeBankroll();
  player.Wait(2);
  EXPECT_EQ(player.TextOf("BANKROLL"), "1060");
}

TEST_F(BaseGameSceneTest, WhatTakesLongIsHurriedButNoWinThatShines) {
  table->IsGamePlaying(true);
  player.Wait(4);
  table->Run(BaseGameScene::Tell("A jackpot"));
  player.Wait(4);
  Tap({"OK"});
  player.Wait(3.5);
  EXPECT_EQ(table->Speed(), 1) << "reading took its time";
  player.Wait(2);
  EXPECT_LT(table->Speed(), 1);
  RoundResult result{.outcome = CardHandCompareResult::Win, .won = 880'000};
  table->Run(table->AnimResult(result));
  EXPECT_EQ(table->Speed(), 1);
  player.Wait(1.4);
  EXPECT_TRUE(player.Sees("+880K"));
}
