#include "services/Online.h"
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
    player.Wait(0.7);
  };
  tell(30);
  for (const char* text : {"Aces", "Pair win", "+30"}) EXPECT_TRUE(player.Sees(text)) << text;
  EXPECT_EQ(Shown(), 1);
  player.Wait(2);
  EXPECT_EQ(Shown(), 6) << "five stacks of the bet";
  player.Wait(3);
  EXPECT_EQ(Shown(), 0);
  EXPECT_FALSE(player.Sees("Aces"));
  EXPECT_EQ(player.TextOf("Pair sum"), "+30");
  EXPECT_EQ(player.TextOf("BANKROLL"), "130");

  tell(0);
  EXPECT_TRUE(player.Sees("No pair"));
  player.Wait(3);
  EXPECT_FALSE(player.Sees("No pair"));
  EXPECT_EQ(player.TextOf("Pair sum"), "LOST");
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

TEST_F(BaseGameSceneTest, AJackpotPaysAtOnceAndShowsItAfterwards) {
  struct Server : BaseGameServer {
    PokerJackpotType GetPokerJackpotType() override { return type; }
    PokerJackpotType type = PokerJackpotType::Flush;
  };
  auto* server = World::Scene()->Add<Server>();
  table->SetController(server, chips, KavariJackpotController::Make(World::Scene(), chips, GameType::KAVARI));
  table->_userMoneyPanel->UpdateMoneyValue(100, false);
  for (const bool isIsolate : {false, true}) {
    Edition::IsIsolate = isIsolate;
    user.BankRoll(100);
    table->BetJackPot();
    EXPECT_EQ(user.BankRoll(), 98);
    table->Run(table->AnimWinJackpotPoker());
    EXPECT_EQ(user.BankRoll(), 198);
    player.Wait(1);
    EXPECT_TRUE(player.Sees("You have Flush and won 100 chip from jackpot!"));
    Tap({"OK"});
    player.Wait(4);
    EXPECT_EQ(Shown(), 0);
  }
  EXPECT_EQ(player.TextOf("BANKROLL"), "296") << "both stakes and both wins";

  // What wasn't staked for wins only in the collection of all games.
  user.BankRoll(1);
  table->BetJackPot();
  EXPECT_EQ(user.BankRoll(), 1);
  table->Run(table->AnimWinJackpotPoker());
  EXPECT_EQ(user.BankRoll(), 1);
  Edition::IsIsolate = false;
  server->type = PokerJackpotType::None;
  table->Run(table->AnimWinJackpotPoker());
  EXPECT_EQ(user.BankRoll(), 1);
  server->type = PokerJackpotType::Flush;
  table->Run(table->AnimWinJackpotPoker());
  EXPECT_EQ(user.BankRoll(), 101);
}

class TableConfigTest : public Online {
 protected:
  // Opens a table and tells whether it offers the refill pack.
  bool IsPackOffered() {
    Open(GameType::KAVARI);
    auto* table = World::Scene()->Add<BaseGameScene>();
    Step(2.5f);
    return table->WillShowRefillPack();
  }
  void Publish(int version, int isOffered) {
    ServerDataManager::SetData(isOffered, {"Config", "EnableRefillPack", "1"});
    ServerDataManager::SetData(version, {"Config", "ConfigVersion"});
    Step(0.5f);
  }
};

TEST_F(TableConfigTest, ANewVersionIsReadOnceAndAFailedReadLeavesTheLastOne) {
  Publish(7, 1);
  EXPECT_TRUE(IsPackOffered());
  EXPECT_EQ(store.GetInt("ConfigVersion", 0), 7);
  Publish(7, 0);
  EXPECT_TRUE(IsPackOffered()) << "the version hasn't changed";
  Publish(8, 0);
  Cloud().offline = true;
  EXPECT_TRUE(IsPackOffered());
  EXPECT_EQ(store.GetInt("ConfigVersion", 0), 7);
  Cloud().offline = false;
  EXPECT_FALSE(IsPackOffered());
}
