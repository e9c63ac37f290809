// Rounds of Criss Cross Poker and Boston 5 through the screen, to the last chip. Neither has a jackpot.
#include "app/start/MySceneManager.h"
#include "cards/StackShoe.h"
#include "engine/scene/World.h"
#include "games/paytable/criss_cross/FiveCardBonusStats.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class CrissCrossPokerTest : public TableTest {
 protected:
  // Above, middle, below, left, right; then the player's two.
  void DealAndBet(const std::string& cards, const std::vector<std::string>& taps) {
    Open("CrissCrossPoker", {.money = 1000});
    const std::vector<int> ids = Cards(cards);
    StackShoe(ids);
    Tap(taps);
    WaitFor("REBET");
    ExpectSeen(std::vector(ids.begin() + 5, ids.end()));
  }
};

TEST_F(CrissCrossPokerTest, Endings) {
  struct Ending {
    const char *what, *cards;
    std::vector<std::string> taps;
    int money;
  };
  const std::vector<std::string> plain = {"chip 10", "OK", "NO FIVE CARD"};
  const Ending endings[] = {
      {"two pair across and a pair in the cross",
       "9h 7d 2s Kd 7c As Ks",
       {"chip 10", "OK", "FIVE CARD BET", "chip 10", "DEAL", "BET 30", "BET 10", "BET 30"},
       1000 + 120},
      {"tens push", "2h 10d 3s 5d 7c 10s Ks", {"chip 10", "OK", "NO FIVE CARD", "BET 20", "BET 30", "BET 10"}, 1000},
      {"folded at once", "9h 7d 2s Kd 7c As Ks", {"chip 10", "OK", "NO FIVE CARD", "FOLD"}, 1000 - 20},
      {"folded last, and the cross still pays",
       "9h 7d 2s Kd 7c As Ks",
       {"chip 10", "OK", "FIVE CARD BET", "chip 10", "DEAL", "BET 30", "BET 10", "FOLD"},
       1000 - 60 + 10},
  };
  for (const Ending& ending : endings) {
    SCOPED_TRACE(ending.what);
    DealAndBet(ending.cards, ending.taps);
    EXPECT_EQ(user.BankRoll(), ending.money);
    EXPECT_EQ(player->TextOf("BANKROLL"), std::to_string(ending.money));
  }
}

TEST_F(CrissCrossPokerTest, TheResultStaysUntilThePlayerBetsAgain) {
  DealAndBet("9h 7d 2s Kd 7c As Ks", {"chip 10", "OK", "NO FIVE CARD", "BET 30", "BET 10", "BET 30"});
  player->Wait(20);
  EXPECT_TRUE(player->Sees("Total: 110"));
  EXPECT_TRUE(player->Sees("Across, middle"));
  EXPECT_TRUE(player->Sees("Across: 60") && player->Sees("+60")) << "the cloth and the result name the same sum";
  Tap({"LAST BET", "CLEAR"});
  EXPECT_FALSE(player->Sees("Total: 110"));
  EXPECT_EQ(user.BankRoll(), 1110);
  StackShoe(Cards("2h 3d 4s 9d 7c Js Ks"));
  Tap({"REBET", "FOLD"});
  WaitFor("chip 10");
  EXPECT_EQ(user.BankRoll(), 1090);
}

TEST_F(CrissCrossPokerTest, TheTableBetsAgainByItselfAfterAFoldToo) {
  Open("CrissCrossPoker", {.money = 70});
  Tap({"chip 10", "icons/settings", "Automatic rebet", "icons/close", "OK", "NO FIVE CARD"});
  for (const int left : {50, 30, 10}) {
    WaitFor("FOLD");
    EXPECT_EQ(user.BankRoll(), left);
    Tap({"FOLD"});
  }
  Tap({"CANCEL"});
  WaitFor("LAST BET");
  EXPECT_EQ(user.BankRoll(), 10);
}

TEST_F(CrissCrossPokerTest, LargeLossesAreShortenedAsWinsAre) {
  Open("CrissCrossPoker", {.money = 100'000'000});
  StackShoe(Cards("2h 3d 4s 9d 7c Js Ks"));
  Tap({"chip 1000000", "OK", "NO FIVE CARD", "BET 1000K", "BET 1000K", "BET 1000K"});
  WaitFor("REBET");
  EXPECT_TRUE(player->Sees("Ante across: -1000K")) << Screen();
}

TEST_F(CrissCrossPokerTest, ARebetWithoutCoverLeavesATableToPlayAt) {
  Open("CrissCrossPoker", {.money = 30});
  StackShoe(Cards("2h 3d 4s 9d 7c 8s Ks"));
  Tap({"chip 5", "OK", "NO FIVE CARD", "BET 5", "BET 5", "BET 5", "REBET"});
  player->Wait(2);
  EXPECT_TRUE(player->CanTap("OK") || player->CanTap("FOLD") || player->CanTap("chip 5")) << Screen();
}

TEST_F(CrissCrossPokerTest, StatisticsCountTheRoundAndItsLines) {
  Open("CrissCrossPoker", {.money = 1000});
  auto& statistics = StatController::Record<paytable::FiveCardBonusStats>(GameType::CRISS_CROSS_POKER);
  StackShoe(Cards("9h 7d 2s Kd 7c As Ks"));
  Tap({"chip 10", "OK", "FIVE CARD BET", "chip 10", "DEAL", "BET 30", "BET 10", "BET 30"});
  WaitFor("REBET");
  EXPECT_EQ(statistics.GetRound(), 4);
  EXPECT_EQ(statistics.GetWin(), 3) << "two pair and a loss make a round that is won";
  EXPECT_EQ(statistics.GetLose(), 1);
  EXPECT_EQ(statistics.GetRound5Card(), 1);
  EXPECT_EQ(statistics.GetBiggestWin(), 120);
  StackShoe(Cards("9h 7d 2s Kd 7c As Ks"));
  Tap({"REBET", "BET 10", "BET 10", "FOLD"});
  WaitFor("chip 10");
  EXPECT_EQ(statistics.GetRound(), 7);
  EXPECT_EQ(statistics.GetFold(), 3);
}

TEST_F(CrissCrossPokerTest, BostonIsOpenedByDevelopers) {
  struct Ending {
    const char *what, *cards;  // the dealer's first
    std::vector<std::string> taps;
    int money;
  };
  const Ending endings[] = {
      {"won with two pair", "2c 3h 4h 6h 7c Qd Qs 5h 5c 9s", {"THREE CARD", "RAISE"}, 1000 + 40 + 20 + 10},
      {"lost with two pair", "Ac Ah 4h 4d 7c Qd 9d 5h 5c 9s", {"THREE CARD", "RAISE"}, 1000 - 50 + 20 - 10},
      {"a push", "Ac Kh 4h 6d 7c Ad Kd 4s 6c 7s", {"NO THREE CARD", "RAISE"}, 1000},
      {"folded", "2c 3h 4h 6h 7c Qd Qs 5h 5c 9s", {"NO THREE CARD", "FOLD"}, 1000 - 30},
  };
  for (const Ending& ending : endings) {
    SCOPED_TRACE(ending.what);
    Open("", {.money = 1000});
    World::LoadScene("Boston5");
    player->Wait(3);
    StackShoe(Cards(ending.cards));
    Tap({"chip 10", "OK"});
    Tap(ending.taps);
    WaitFor("REBET");
    EXPECT_EQ(user.BankRoll(), ending.money);
  }
}
