#include "table/scene/SmallTable.h"
#include "table/settings/BaseSettingPanel.h"
#include "values/MyPlayerDataSaver.h"

class BettingStepsTest : public SmallTable {
 protected:
  // Whether the player was told that they need so much; closes the dialog.
  bool IsTold(const std::string& needed) {
    const bool isTold = player.Sees("You need " + needed + " chip");
    if (isTold) Tap({"CANCEL"});
    player.Wait(0.6);
    return isTold;
  }
};

TEST_F(BettingStepsTest, EachOfferedBetIsAskedForAndThenTheRoundStarts) {
  Begin();
  Tap({"chip 10", "OK"});
  EXPECT_TRUE(player.CanTap("NO PAIR"));
  EXPECT_FALSE(player.CanTap("chip 10"));
  Tap({"PAIR BET", "chip 5", "OK", "NO FLUSH"});
  EXPECT_EQ(Bets(), "10 5 0 1");
  EXPECT_EQ(steps->Total(), 25) << "the ante lies on two spots";

  isPairOffered = false;
  Begin();
  Tap({"chip 1", "OK", "FLUSH BET", "chip 1", "DEAL"});
  EXPECT_EQ(Bets(), "1 0 1 2");
}

TEST_F(BettingStepsTest, WhatIsNotCoveredIsRefusedAndNothingChanges) {
  Begin();
  Tap({"chip 25", "chip 25", "chip 1"});
  EXPECT_TRUE(IsTold("102"));
  steps->manner.namesShortage = true;
  Tap({"chip 1"});
  EXPECT_TRUE(IsTold("2"));
  EXPECT_EQ(Bets(), "50 0 0 0");

  // Money that went away after the chips were laid.
  user.BankRoll(60);
  Tap({"OK", "NO PAIR", "NO FLUSH"});
  EXPECT_TRUE(IsTold("40"));
  EXPECT_EQ(Bets(), "50 0 0 0");
  EXPECT_TRUE(player.CanTap("CLEAR"));
  EXPECT_TRUE(player.CanTap("chip 1"));

  steps->fee = [](const Decimal& ante) { return ante / 10; };
  (*steps)[kAnte].last = 40;
  Tap({"CLEAR", "REBET"});
  EXPECT_TRUE(IsTold("24"));
  EXPECT_EQ(Bets(), "0 0 0 0");
  EXPECT_TRUE(player.CanTap("LAST BET"));
}

TEST_F(BettingStepsTest, ADealThatTheEngineRefusesOpensTheFirstSpotAgain) {
  isRefused = true;
  Begin();
  Tap({"chip 10", "OK", "NO PAIR", "NO FLUSH"});
  EXPECT_EQ(Bets(), "10 0 0 0");
  EXPECT_TRUE(player.CanTap("CLEAR"));
  isRefused = false;
  Tap({"chip 1", "OK", "NO PAIR", "NO FLUSH"});
  EXPECT_EQ(Bets(), "11 0 0 1");
}

TEST_F(BettingStepsTest, ASideBetOfADealThatWasCalledOffIsNotLaidTwice) {
  (*steps)[kPair].price = [] { return Decimal(5); };
  isRefused = true;
  Begin();
  Tap({"chip 10", "OK", "PAIR BET", "NO FLUSH"});
  EXPECT_EQ(Bets(), "10 5 0 0");
  Tap({"OK"});
  player.Wait(1);
  EXPECT_EQ(player.TextOf("BET"), "20") << "it's with the player until he answers";
  Tap({"PAIR BET"});
  EXPECT_EQ(Bets(), "10 5 0 0");
}

TEST_F(BettingStepsTest, AfterADealThatWasCalledOffAClearedAnteTakesAllBetsBack) {
  isRefused = true;
  Begin();
  Tap({"chip 1", "OK", "NO PAIR", "FLUSH BET", "chip 25", "chip 25", "chip 25", "DEAL"});
  EXPECT_EQ(Bets(), "1 0 75 0");
  Tap({"CLEAR", "chip 25"});
  EXPECT_EQ(Bets(), "25 0 0 0");
}

TEST_F(BettingStepsTest, ASideBetThatIsSwitchedOffInItsTurnTakesNoMoreChips) {
  int round = 0;
  for (const std::vector<std::string>& turn : {std::vector<std::string>{}, {"PAIR BET", "chip 25"}}) {
    isPairOffered = true;
    Begin();
    Tap({"chip 10", "OK"});
    Tap(turn);
    isPairOffered = false;
    steps->PriceRebet();
    player.Wait(1);
    EXPECT_FALSE(player.CanTap("PAIR BET"));
    Tap({"chip 1", "OK", "NO FLUSH"});
    EXPECT_EQ(Bets(), "11 0 0 " + std::to_string(++round));
  }
}

TEST_F(BettingStepsTest, ASideBetThatIsSwitchedOffMakesRoomForAnother) {
  Begin();
  Tap({"chip 10", "OK", "PAIR BET", "chip 25", "chip 25", "OK", "FLUSH BET"});
  isPairOffered = false;
  steps->PriceRebet();
  player.Wait(1);
  EXPECT_EQ(player.TextOf("BET"), "20");
  EXPECT_EQ(player.TextOf("BANKROLL"), "80");
  Tap({"chip 25", "chip 25", "DEAL"});
  EXPECT_EQ(Bets(), "10 0 50 1");
}

TEST_F(BettingStepsTest, ARebetNamesItsSumAndRepeatsTheLastRoundAsFarAsItIsOffered) {
  (*steps)[kAnte].last = 5;
  (*steps)[kPair].last = 5;
  Begin();
  EXPECT_EQ(player.TextOf("REBET"), "REBET 15");
  EXPECT_EQ(player.TextOf("LAST BET"), "LAST BET 10");
  Tap({"REBET"});
  player.Wait(0.5);
  EXPECT_EQ(Bets(), "5 5 0 1") << "before the first round, what was kept";

  Begin();
  Tap({"chip 10", "OK", "NO PAIR", "FLUSH BET", "chip 1", "DEAL"});
  Begin();
  Tap({"REBET"});
  player.Wait(0.5);
  EXPECT_EQ(Bets(), "10 0 1 3");
  EXPECT_EQ(Stack((*steps)[kAnte].spots[1]->At()), "10");

  isPairOffered = false;
  (*steps)[kPair].last = 50;
  Begin();
  Tap({"REBET"});
  player.Wait(0.5);
  EXPECT_EQ(Bets(), "10 0 1 4");
}

TEST_F(BettingStepsTest, ABetThatWasDeclinedIsNotOfferedAgain) {
  steps->Load();
  Begin();
  EXPECT_EQ(player.TextOf("REBET"), "REBET 176") << "44 on each spot for a new player";
  Tap({"chip 10", "OK", "PAIR BET", "chip 5", "OK", "NO FLUSH"});
  for (const bool isNextRun : {false, true}) {
    if (isNextRun) steps->Load();
    Begin();
    EXPECT_EQ(player.TextOf("REBET"), "REBET 25");
    Tap({"LAST BET", "OK", "PAIR BET"});
    EXPECT_EQ(player.TextOf("LAST BET"), "LAST BET 5");
    Tap({"NO PAIR", "FLUSH BET"});
    EXPECT_FALSE(player.CanTap("LAST BET"));
    steps->Reset();
  }
}

TEST_F(BettingStepsTest, ButtonsReturnAsLateAsTheTableWantsAndFitWhatLiesThereThen) {
  steps->manner = {.next = 0, .cleared = 1, .repeated = 0.5f};
  (*steps)[kAnte].last = 5;
  (*steps)[kPair].isAskedAgain = true;
  Begin();
  ASSERT_TRUE(player.Tap("LAST BET"));
  player.Wait(0.4);
  EXPECT_FALSE(player.CanTap("CLEAR"));
  player.Wait(0.7);
  Tap({"CLEAR"});
  EXPECT_FALSE(player.CanTap("REBET"));
  Tap({"chip 1"});
  player.Wait(1);
  EXPECT_FALSE(player.CanTap("REBET")) << "a chip lies there by now";

  Tap({"OK", "PAIR BET", "chip 1", "CLEAR"});
  EXPECT_FALSE(player.CanTap("chip 1"));
  player.Wait(1);
  EXPECT_TRUE(player.CanTap("PAIR BET"));
}

// A finger that goes on tapping where a button was.
TEST_F(BettingStepsTest, TapsThatGoOnNeverDeal) {
  const auto tapOn = [this](Vec2 place, double every) {
    for (double time = 0; time < 20; time += every) {
      player.TapAt(place);
      player.Wait(every);
    }
  };
  (*steps)[kAnte].last = 5;
  for (const double every : {0.1, 0.35, 1.0}) {
    SCOPED_TRACE(every);
    for (const ButtonPlace& place : {ButtonPlace::Fold, ButtonPlace::Check, ButtonPlace::Bet, ButtonPlace::Chips}) {
      Begin();
      tapOn(place.at, every);
      EXPECT_EQ(deals, 0);
    }
  }
  Begin();
  Tap({"chip 1"});
  tapOn(ButtonPlace::GoOn.at, 0.35);  // OK, NO, NO: the ante alone
  EXPECT_EQ(Bets(), "1 0 0 1");
}

TEST_F(BettingStepsTest, AnAutomaticRebetWaitsForPanelsAndAsksAgain) {
  struct Settings : BaseSettingPanel {
    Settings() { AddTab("TABLE", {AutoRebetOption()}); }
  };
  MyPlayerDataSaver::SetBool(BaseSettingPanel::GetAutoRebetKey(), true);
  auto* settings = World::Scene()->AddChild()->Add<Settings>();
  settings->Reset();
  (*steps)[kAnte].last = 5;
  const auto openSettings = [&](double after) {
    table->Run(table->FinishRound(BaseGameScene::Ending::Quiet));
    player.Wait(after);
    settings->Show();
    player.Wait(10);
  };
  for (const double after : {0.9, 1.2}) {  // before the chips are laid, and before the deal
    SCOPED_TRACE(after);
    const int before = deals;
    openSettings(after);
    EXPECT_EQ(deals, before) << "nobody bets behind a panel";
    Tap({"icons/close"});
    player.Wait(2);
    EXPECT_EQ(deals, before + 1);

    openSettings(after);
    Tap({"Automatic rebet", "icons/close"});
    player.Wait(2);
    EXPECT_EQ(deals, before + 1) << "switched off meanwhile";
    EXPECT_TRUE(player.CanTap("LAST BET") || player.CanTap("CLEAR"));
    settings->Show();
    player.Wait(1);
    Tap({"Automatic rebet", "icons/close"});
  }

  user.BankRoll(3);
  table->Run(table->FinishRound());
  player.Wait(2);
  EXPECT_TRUE(IsTold("10"));
  EXPECT_TRUE(player.CanTap("chip 1") && player.CanTap("REBET"));
}
