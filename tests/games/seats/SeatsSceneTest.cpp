// Whole hands at the three tables, through the screen.
#include "app/panels/BankrollSettingPanel.h"
#include "games/seats/omaha/OmahaStats.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "table/settings/BaseSettingPanel.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {

class SeatsScene : public TableTest {
 protected:
  void NextHand() {
    Tap({"NEW HAND"});
    WaitFor("START");
    player->Wait(0.5);  // while the panel opens
    Tap({"START"});
  }

  // Taps what's there of these, over and over, until one of the `ends` can be tapped.
  void PlayUntil(const std::vector<std::string>& ends, const std::vector<std::string>& taps = {"CHECK", "CALL"}) {
    for (int i = 0; i < 2000; ++i) {
      for (const std::string& end : ends) {
        if (player->CanTap(end)) return;
      }
      for (const std::string& tap : taps) {
        if (player->CanTap(tap)) player->Tap(tap);
      }
      player->Wait(0.25);
      Look();
    }
    ADD_FAILURE() << "The hand has no end:\n" << Screen();
  }

  // What the button that begins so would stake.
  int SumOf(const std::string& word) {
    for (const auto& target : player->Targets()) {
      if (target.caption.starts_with(word)) return std::stoi(target.caption.substr(word.size()));
    }
    return 0;
  }
};

class EachSeatsTable : public SeatsScene, public testing::WithParamInterface<std::string> {};

INSTANTIATE_TEST_SUITE_P(Tables, EachSeatsTable, testing::Values("TexasHoldem", "OmahaPoker", "Stud5"),
                         [](const auto& table) { return table.param; });

}  // namespace

TEST_P(EachSeatsTable, AFoldCostsWhatWasPaidAndNoMore) {
  Open(GetParam());
  Tap({"START", "FOLD"});
  const Decimal left = user.BankRoll();
  EXPECT_GE(left, 2345 - 22);
  NextHand();
  EXPECT_GE(user.BankRoll(), left - 22);
  const BaseStatReporter& stats = Utility::GetStatReporterFromGameType(Utility::GetCurrentGameType());
  EXPECT_EQ(stats.GetRound(), 2);
  EXPECT_EQ(stats.GetFold(), 1);
  EXPECT_EQ(stats.GetLose(), 1);
}

// Nobody leaves a bad hand for nothing, and a phone may end the game at any moment.
TEST_P(EachSeatsTable, LeavingInMidHandFoldsIt) {
  for (const bool isKilled : {false, true}) {
    for (int turns = 0; turns < 3; ++turns) {
      SCOPED_TRACE(std::to_string(turns) + (isKilled ? " turns, killed" : " turns, closed"));
      Open(GetParam(), {.money = 3000});
      Tap({"START"});
      for (int turn = 0; turn < turns; ++turn) {
        PlayUntil({"CALL", "CHECK"}, {});
        player->Tap(player->CanTap("CHECK") ? "CHECK" : "CALL");
      }
      PlayUntil({"FOLD"}, {});
      const Decimal left = user.BankRoll();
      isKilled ? Kill() : Close();
      Open(GetParam());
      EXPECT_EQ(user.BankRoll(), left);
    }
  }
}

// Nobody has called it yet: the cards decide about the blinds, and the rest comes back.
TEST_F(SeatsScene, LeavingAfterAnAllInIsLeftToTheCards) {
  for (const bool isKilled : {false, true}) {
    for (const auto& [cards, result] : {std::pair("As Ah 2c 7d", 1), {"2c 7d As Ah", -1}}) {
      SCOPED_TRACE(std::string(cards) + (isKilled ? ", killed" : ", closed"));
      Open("TexasHoldem", {.money = 3000});
      MyPlayerDataSaver::SetInt(PlayerPrefKey::TexasHoldemPlayerCount, 2);
      Open("TexasHoldem", {.seed = 3});
      StackShoe(std::string(cards) + " Ks Qs 9h 8d 3d");
      Tap({"START"});
      PlayUntil({"ALL IN"}, {"CHECK"});
      player->Tap("ALL IN");
      EXPECT_EQ(user.BankRoll(), 0);
      isKilled ? Kill() : Close();
      Open("TexasHoldem");
      EXPECT_GE((user.BankRoll() - 3000) * result, 14);
    }
  }
}

TEST_P(EachSeatsTable, WhoSleepsLosesNothingButTheHand) {
  Open(GetParam());
  Tap({"START"});
  PlayUntil({"FOLD"}, {});
  const Decimal money = user.BankRoll();
  player->Wait(32);
  EXPECT_FALSE(player->CanTap("FOLD")) << Screen();
  EXPECT_EQ(user.BankRoll(), money);
}

TEST_P(EachSeatsTable, TheTurnWaitsBehindPanels) {
  Open(GetParam());
  Tap({"START"});
  for (const auto& [opens, closes] : {std::pair("icons/settings", "icons/close"), {"icons/cards", "OK"}}) {
    PlayUntil({"FOLD"}, {});
    player->Tap(opens);
    player->Wait(60);
    EXPECT_FALSE(player->CanTap("FOLD"));
    Tap({closes});
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("FOLD")) << Screen();
  }
}

TEST_P(EachSeatsTable, NoHandBeginsByItselfOnceThatIsSwitchedOff) {
  Open(GetParam());
  MyPlayerDataSaver::SetBool(BaseSettingPanel::GetAutoRebetKey(), true);
  Open(GetParam());
  Tap({"START", "FOLD", "NEW HAND", "icons/settings"});
  player->Wait(5);
  Tap({"Start the next hand automatically", "icons/close"});
  player->Wait(3);
  EXPECT_TRUE(player->CanTap("START")) << Screen();
}

// Or a big bet could be met with a single chip.
TEST_P(EachSeatsTable, NobodyTakesChipsOffTheTable) {
  Open(GetParam());
  Tap({"START"});
  PlayUntil({"FOLD"}, {});
  const Decimal stack = user.BankRoll();
  BankrollSettingPanel::GetInstance()->Show(true, false);
  Tap({"A quarter", "OK"});
  player->Wait(1);
  EXPECT_EQ(user.BankRoll(), stack);
  EXPECT_TRUE(player->Sees("The chips on the table stay there"));
}

// The finger that opened the panel for raises may tap once more.
TEST_P(EachSeatsTable, TwoTapsOnRaiseStakeNothing) {
  Open(GetParam());
  Tap({"START"});
  PlayUntil({"BET", "RAISE"}, {"CALL"});
  player->Wait(1);
  const Decimal money = user.BankRoll();
  for (int i = 0; i < 6; ++i) {
    player->TapAt({608, -458});
    player->Wait(0.2);
  }
  EXPECT_EQ(user.BankRoll(), money);
  EXPECT_TRUE(player->CanTap("FOLD"));
}

TEST_P(EachSeatsTable, TheTableWaitsAfterEachHandWhenAsked) {
  Open(GetParam());
  MyPlayerDataSaver::SetBool(PlayerPrefKey::TexasHoldemPauseBetweenHands, true);
  Open(GetParam());
  Tap({"START"});
  PlayUntil({"NEW HAND"});
  const BaseStatReporter& stats = Utility::GetStatReporterFromGameType(Utility::GetCurrentGameType());
  player->Wait(30);
  EXPECT_TRUE(player->CanTap("NEW HAND"));
  NextHand();
  EXPECT_EQ(stats.GetWin() + stats.GetLose(), 1) << "a hand counts once";
}

// Nine of ten raises are small beside a stack.
TEST_F(SeatsScene, SmallRaisesHaveRoomOnTheSlider) {
  Open("TexasHoldem");
  Tap({"START"});
  PlayUntil({"RAISE"}, {"CALL"});
  Tap({"RAISE"});
  player->Wait(1);
  const auto sum = [this] { return SumOf("RAISE TO "); };
  const int least = sum();
  player->Tap("icons/plus");
  EXPECT_EQ(sum(), least + 22);
  player->Tap("icons/minus");
  EXPECT_EQ(sum(), least);
  player->TapAt({608, -238});  // half-way
  EXPECT_LT(sum(), 700);
  EXPECT_EQ((sum() - least) % 22, 0);
  int taps = 0;
  for (int before = 0; before < sum(); ++taps) {
    before = sum();
    player->Tap("icons/plus");
  }
  EXPECT_LT(taps, 20);
}

TEST_F(SeatsScene, AnOpeningBetOfThePot) {
  Open("OmahaPoker", {.money = 3000});
  Tap({"START"});
  PlayUntil({"BET"}, {"CALL", "CHECK"});
  Tap({"BET"});
  player->Wait(1);
  EXPECT_EQ(SumOf("BET "), 20);
  player->Tap("icons/plus");
  EXPECT_EQ(SumOf("BET "), 42) << "a big blind above the least bet";
  player->Tap("POT");
  const std::vector<std::string> texts = player->Texts();
  const auto pot = std::find(texts.begin(), texts.end(), "POT") + 1;  // the sum beside it
  EXPECT_EQ(std::to_string(SumOf("BET ")), *pot);
}

TEST_F(SeatsScene, TheRoyalFlushWinsThePot) {
  Open("TexasHoldem");
  MyPlayerDataSaver::SetInt(PlayerPrefKey::TexasHoldemPlayerCount, 3);
  Open("TexasHoldem");
  StackShoe("As Ks 2c 2d 3c 3d Qs Js 10s 2h 3h");
  Tap({"START"});
  PlayUntil({"START"});
  ExpectSeen(Cards("As Ks Qs Js 10s 2h 3h"));
  EXPECT_GT(user.BankRoll(), 2345);
  EXPECT_EQ(player->TextOf("BANKROLL"), std::to_string(user.BankRoll().ToInt()));
  EXPECT_EQ(StatController::Record(GameType::TEXAS_HOLDEM).GetWin(), 1);
  EXPECT_EQ(StatController::Record<BaseStatReporterPoker>(GameType::TEXAS_HOLDEM).GetRoyalFlushCount(), 1);
}

TEST_F(SeatsScene, BothHalvesOfAPot) {
  Open("OmahaPoker");
  MyPlayerDataSaver::SetInt(PlayerPrefKey::OmahaPokerPlayerCount, 2);
  Open("OmahaPoker");
  // The human has the lowest hand, the other one four kings.
  StackShoe("As 2s 9c 9d Kc Kd Qh Jh Ks Kh 3d 4c 5h");
  Tap({"START"});
  PlayUntil({"START"}, {"CHECK", "CALL"});
  EXPECT_EQ(user.BankRoll(), 2345) << "each gets what they have paid";
  EXPECT_EQ(StatController::Record<seats::omaha::OmahaStats>(GameType::OMAHA_POKER).GetLowHandCount(), 1);
}

TEST_F(SeatsScene, TheOthersSeeTheCardThatIsChosen) {
  Open("Stud5");
  StackShoe("As 3d 4h 5h 6h");
  Tap({"START"});
  WaitFor("As");
  EXPECT_TRUE(player->Sees("Which card will you show?"));
  Tap({"As", "CHECK"});
  EXPECT_TRUE(player->Sees("Ace high"));
}

TEST_F(SeatsScene, WhoGoesHomeFindsTheSetupAsItWasLeft) {
  Open("OmahaPoker");
  Tap({"switch"});
  const auto options = [] {
    return std::pair(MyPlayerDataSaver::GetBool(PlayerPrefKey::OmahaPotLimitMode, true),
                     MyPlayerDataSaver::GetBool(PlayerPrefKey::OmahaHighLowMode, true));
  };
  const auto chosen = options();
  EXPECT_NE(chosen, std::pair(true, true));
  Close();
  Open("OmahaPoker");
  EXPECT_EQ(options(), chosen);
}

TEST_F(SeatsScene, MoneyIsOfferedOnceToAPlayerWhoCanGoOn) {
  Open("TexasHoldem", {.money = 150});
  player->Wait(2);
  EXPECT_TRUE(player->Sees("Not enough money")) << Screen();
  player->Wait(6);
  Tap({"START", "FOLD", "NEW HAND"});
  WaitFor("START");
  player->Wait(1);
  EXPECT_FALSE(player->Sees("Not enough money")) << Screen();
}

TEST_F(SeatsScene, ALevelThatIsUnknownIsNormalAndStaysStored) {
  Open("TexasHoldem");
  MyPlayerDataSaver::SetInt(PlayerPrefKey::TexasHoldemAiLevel, 9);
  Open("TexasHoldem");
  WaitFor("START");
  EXPECT_TRUE(player->Sees("Normal")) << Screen();
  Tap({"START", "FOLD"});
  EXPECT_EQ(MyPlayerDataSaver::GetInt(PlayerPrefKey::TexasHoldemAiLevel, 0), 9);
}

// Chips on the table are the player's still.
TEST_F(SeatsScene, ASetupSeenDuringAnAllInKeepsItsStake) {
  Open("TexasHoldem");
  Tap({"START"});
  PlayUntil({"RAISE"}, {"CALL"});
  Tap({"ALL IN", "icons/cards", "OK"});
  EXPECT_EQ(user.BankRoll(), 0);
  EXPECT_EQ(MyPlayerDataSaver::GetLong(PlayerPrefKey::TexasHoldemStake, 0), 11);
}

// In stud the ante may be higher than what the table proposes, and stays so from hand to hand.
TEST_F(SeatsScene, AHighAnte) {
  Open("Stud5");
  WaitFor("START");
  player->Wait(0.5);
  player->TapAt({258, 151});  // the right end of the first slider
  Tap({"START", "FOLD"});
  EXPECT_LT(user.BankRoll(), 2345 - 600);
  NextHand();
  EXPECT_LT(user.BankRoll(), 2345 - 1200);
}

TEST_P(EachSeatsTable, TheStakeFollowsABankrollThatIsMadeSmaller) {
  Open(GetParam());
  WaitFor("START");
  user.SetBankRoll(5);
  Events::Send(MessengerDefine::OnChangeBankroll);
  Tap({"START"});
  PlayUntil({"FOLD"}, {});
  EXPECT_GE(user.BankRoll(), 3);
}

TEST_F(SeatsScene, TheBlindsComeBackWithTheBankroll) {
  Open("TexasHoldem");
  WaitFor("START");
  for (const int money : {5, 2345}) {
    user.SetBankRoll(money);
    Events::Send(MessengerDefine::OnChangeBankroll);
  }
  Tap({"START"});
  EXPECT_EQ(MyPlayerDataSaver::GetLong(PlayerPrefKey::TexasHoldemStake, 0), 11);
}
