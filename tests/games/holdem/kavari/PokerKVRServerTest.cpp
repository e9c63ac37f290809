// The rules engine of Kavari at a table that only listens: money, order and refusals.
#include "cards/CardHandRank.h"
#include "engine/base/Random.h"
#include "games/holdem/kavari/PokerKVRServer.h"
#include "play/EngineTest.h"

using namespace kavari;

namespace {

struct Listener : PokerKVRView {
  std::string heard;
  KavariResult result;

  Task StartGameResponse(HoldemDeal) override {
    heard += "deal ";
    co_return;
  }
  Task FlopRoundResponse(CardHand) override {
    heard += "flop ";
    co_return;
  }
  Task AnimTurnRound(CardHand) override {
    heard += "turn ";
    co_return;
  }
  Task RiverRoundResponse(KavariResult outcome) override {
    heard += "river ";
    result = outcome;
    co_return;
  }
  Task AnimFoldAndRestart(KavariResult outcome) override {
    heard += "fold ";
    result = outcome;
    co_return;
  }
};

class PokerKVRServerTest : public EngineTest {
 protected:
  PokerKVRServerTest() { server->_settingPanel = &payTables; }

  Listener table;
  PokerPayTables payTables;
  PokerKVRServer* server = Make<PokerKVRServer>(&table);
};

}  // namespace

// Thousands of rounds with every ending, the bankroll reckoned beside the engine after each.
TEST_F(PokerKVRServerTest, BankrollToTheLastChip) {
  Random::Game().Seed(5);
  Random player(7);
  std::map<std::string, int> endings;
  for (int round = 0; round < 4000; ++round) {
    user.BankRoll(1000);
    ASSERT_TRUE(server->RequestStartGame({.ante = 10, .bonus = 3, .sixCard = 2, .c5 = 5}));
    Decimal expected = 1000 - 20;
    std::string ending;
    const KavariResult& result = table.result;
    if (player.Range(0, 8) == 0) {
      server->RequestFold();
      ending = "fold";
    } else {
      int later = 0;
      server->RequestBet();
      for (int street = 0; street < 2; ++street) {
        const bool isBet = player.Range(0, 2);
        isBet ? server->RequestBet() : server->RequestCheck();
        later += isBet ? 10 : 0;
      }
      expected -= 20 + later;
      const bool isStrong = result.userHand.HandRank >= CardHandRank::STRAIGHT_RANK;
      if (result.outcome == CardHandCompareResult::Win) {
        expected += 50 + (isStrong ? 10 : 0) + 2 * later;
        ending = isStrong ? "win, ante paid" : "win";
      } else if (result.outcome == CardHandCompareResult::Draw) {
        expected += 30 + later;
        ending = "draw";
      } else {
        ending = "lose";
      }
    }
    ++endings[ending];
    if (result.bonus.Payout) expected += 3 + 3 * result.bonus.Payout, ++endings["bonus"];
    if (result.sixCard.Payout) expected += 2 + 2 * result.sixCard.Payout, ++endings["six cards"];
    if (result.c5.Payout) expected += 5 + 5 * result.c5.Payout, ++endings["C5"];
    ASSERT_EQ(user.BankRoll(), expected) << ending;
    ASSERT_EQ(server->GetRoundResult(), expected - 1000);
  }
  EXPECT_EQ(endings.size(), 8u) << "every ending came up";
}

TEST_F(PokerKVRServerTest, RequestsThatDontFitAreIgnored) {
  user.BankRoll(1000);
  EXPECT_FALSE(server->RequestBet() || server->RequestCheck() || server->RequestFold());
  EXPECT_FALSE(server->RequestStartGame({.ante = 0, .bonus = 5}));
  EXPECT_TRUE(server->RequestStartGame({.ante = 10}));
  EXPECT_FALSE(server->RequestStartGame({.ante = 10})) << "a round is running";
  EXPECT_FALSE(server->RequestCheck()) << "the flop has its price";
  EXPECT_TRUE(server->RequestBet());
  EXPECT_FALSE(server->RequestFold());
  EXPECT_EQ(user.BankRoll(), 970);
  EXPECT_TRUE(server->RequestCheck() && server->RequestCheck());
  EXPECT_FALSE(server->RequestBet() || server->RequestCheck());
  EXPECT_EQ(table.heard, "deal flop turn river ");
}

TEST_F(PokerKVRServerTest, NoStakeWithoutCover) {
  user.BankRoll(29);
  EXPECT_FALSE(server->RequestStartGame({.ante = 10, .bonus = 10, .sixCard = 5, .c5 = 5}));
  EXPECT_EQ(user.BankRoll(), 29);
  EXPECT_EQ(table.heard, "");
  EXPECT_TRUE(server->RequestStartGame({.ante = 10}));
  EXPECT_FALSE(server->RequestBet()) << "19 don't cover a flop bet of 20";
  EXPECT_EQ(user.BankRoll(), 19);
  EXPECT_TRUE(server->RequestFold());
}

// What changes while a round runs counts from the next deal.
TEST_F(PokerKVRServerTest, ARoundKeepsItsStakesAndPayTables) {
  StackShoe("7s 7h 2c 3d 7c 9d Js 4h Ks");
  payTables.ChooseSixCardPayTable(0);
  ASSERT_TRUE(server->RequestStartGame({.ante = 10, .sixCard = 10}));
  payTables.ChooseSixCardPayTable(3);
  BaseGameServer::_anteBetMoney = 999;
  EXPECT_TRUE(server->RequestBet() && server->RequestCheck() && server->RequestCheck());
  EXPECT_EQ(user.BankRoll(), 100 - 40 + 50 + 80) << "three of a kind pays 7 to 1, not 5 to 1";
}
