// The rules engine of Kavari at a table that only listens: money, order and refusals.
#include <gtest/gtest.h>

#include "app/player/UserController.h"
#include "cards/CardHandRank.h"
#include "engine/base/MemoryStore.h"
#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "games/holdem/kavari/PokerKVRServer.h"

using namespace kavari;

namespace {

struct Listener : PokerKVRView {
  std::string heard;
  PokerKVRStartGameModel deal;
  PokerKVRGameResultModel result;
  KavariBonusResult fold;

  void InitStartGame() override { heard += "open "; }
  Task StartGameResponse(PokerKVRStartGameModel cards) override {
    heard += "deal ";
    deal = cards;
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
  Task RiverRoundResponse(Decimal, CardHand, PokerKVRGameResultModel outcome) override {
    heard += "river ";
    result = outcome;
    co_return;
  }
  Task AnimFoldAndRestart(KavariBonusResult bonus) override {
    heard += "fold ";
    fold = bonus;
    co_return;
  }
};

class PokerKVRServerTest : public testing::Test {
 protected:
  PokerKVRServerTest() {
    World::Reset();
    PreferenceStore::Use(&store);
    user.Init();
    Random::Game().Seed(5);
    server = World::Scene()->AddChild("server")->Add<PokerKVRServer>();
    server->_view = &table;
    server->_settingPanel = &payTables;
    World::Step(0.02f);
    server->InitStartGame();
    table.heard.clear();
  }
  ~PokerKVRServerTest() override {
    World::Reset();
    PreferenceStore::Use(nullptr);
    user.Init();
  }

  bool Deal(Decimal ante, Decimal bonus = 0, Decimal c5 = 0, Decimal sixCard = 0) {
    return server->RequestStartGame(ante, bonus, c5, sixCard);
  }
  void Bet() {
    server->RequestBet();
    World::Step(0.02f);
  }
  void Check() {
    server->RequestCheck();
    World::Step(0.02f);
  }
  // Deals until the player holds a hand that the bonus bet pays.
  void DealBonusHand(Decimal ante, Decimal bonus) {
    while (true) {
      user.BankRoll(10000);
      Deal(ante, bonus);
      if (KavariRules::BonusBet(table.deal, bonus).Payout) return;
      server->RequestFold();
    }
  }

  MemoryStore store;
  UserController& user = UserController::GetInstance();
  Listener table;
  PokerPayTables payTables;
  PokerKVRServer* server;
};

}  // namespace

// Thousands of rounds with every ending, the bankroll reckoned beside the engine after each.
TEST_F(PokerKVRServerTest, BankrollToTheLastChip) {
  Random player(7);
  std::map<std::string, int> endings;
  for (int round = 0; round < 4000; ++round) {
    user.BankRoll(1000);
    ASSERT_TRUE(Deal(10, 3, 5, 2));
    Decimal expected = 1000 - 20;
    std::string ending;
    if (player.Range(0, 8) == 0) {
      server->RequestFold();
      expected += 3 * table.fold.Payout + (table.fold.Payout ? 3 : 0);
      ending = "fold";
    } else {
      int later = 0;
      Bet();
      for (int street = 0; street < 2; ++street) {
        const bool isBet = player.Range(0, 2);
        isBet ? Bet() : Check();
        later += isBet ? 10 : 0;
      }
      const auto& result = table.result;
      expected -= 20 + later;
      expected += 3 * result._bonusBet.Payout + (result._bonusBet.Payout ? 3 : 0);
      const bool isStrong = result._userHandRank.HandRank >= CardHandRank::STRAIGHT_RANK;
      if (result._compareResult == CardHandCompareResult::Win) {
        expected += 50 + (isStrong ? 10 : 0) + 2 * later;
        ending = isStrong ? "win, ante paid" : "win";
      } else if (result._compareResult == CardHandCompareResult::Draw) {
        expected += 30 + later;
        ending = "draw";
      } else {
        ending = "lose";
      }
    }
    ASSERT_EQ(user.BankRoll(), expected) << ending;
    ++endings[ending];

    const auto c5 = server->RequestC5Result();
    const auto six = server->RequestSixCardResult();
    if (c5.Payout) expected += 5 + 5 * c5.Payout, ++endings["C5"];
    if (six.Payout) expected += 2 + 2 * six.Payout, ++endings["six cards"];
    server->RequestC5Result();
    server->RequestSixCardResult();
    ASSERT_EQ(user.BankRoll(), expected) << "each side bet is paid once";
    ASSERT_EQ(server->GetRoundResult(), expected - 1000);
  }
  EXPECT_EQ(endings.size(), 7u) << "every ending came up";
}

TEST_F(PokerKVRServerTest, RequestsThatDontFitAreIgnored) {
  user.BankRoll(1000);
  EXPECT_FALSE(server->RequestBet());
  EXPECT_FALSE(server->RequestCheck());
  EXPECT_FALSE(server->RequestFold());
  EXPECT_FALSE(Deal(0, 5));
  EXPECT_TRUE(Deal(10));
  EXPECT_FALSE(Deal(10)) << "a round is running";
  EXPECT_FALSE(server->RequestCheck()) << "the flop has its price";
  EXPECT_TRUE(server->RequestBet());
  EXPECT_FALSE(server->RequestBet()) << "one tap, one bet";
  EXPECT_FALSE(server->RequestFold());
  World::Step(0.02f);
  EXPECT_EQ(server->GetCurrentRount(), KavariRound::Turn);
  EXPECT_EQ(user.BankRoll(), 970);
  EXPECT_FALSE(server->RequestFold());
  Check();
  Check();
  EXPECT_EQ(server->GetCurrentRount(), KavariRound::Entry);
  EXPECT_EQ(table.heard, "deal flop turn river ");
}

TEST_F(PokerKVRServerTest, NoStakeWithoutCover) {
  user.BankRoll(29);
  EXPECT_FALSE(Deal(10, 10, 5, 5));
  EXPECT_EQ(user.BankRoll(), 29);
  EXPECT_EQ(table.heard, "");
  EXPECT_TRUE(Deal(10));
  EXPECT_FALSE(server->RequestBet()) << "19 don't cover a flop bet of 20";
  EXPECT_EQ(user.BankRoll(), 19);
  EXPECT_TRUE(server->RequestFold());
}

// What changes while a round runs counts from the next deal.
TEST_F(PokerKVRServerTest, ARoundKeepsItsStakesAndPayTables) {
  payTables.ChooseSixCardPayTable(0);
  for (int hit = 0; hit < 3;) {
    user.BankRoll(1000);
    payTables.ChooseSixCardPayTable(0);
    Deal(10, 0, 0, 10);
    payTables.ChooseSixCardPayTable(3);
    BaseGameServer::_anteBetMoney = 999;
    Bet();
    Check();
    Check();
    const auto& result = table.result;
    const Decimal before = user.BankRoll();
    if (result._compareResult == CardHandCompareResult::Draw) {
      EXPECT_EQ(before, 990);
    }
    if (server->RequestSixCardResult().WinType != SixCardBonusWinType::ThreeOfKind) continue;
    EXPECT_EQ(user.BankRoll() - before, 80) << "7 to 1, not 5 to 1";
    ++hit;
  }
}

TEST_F(PokerKVRServerTest, LeavingSettlesWhatTheCardsDecided) {
  DealBonusHand(10, 4);
  const Decimal bonus = KavariRules::BonusBet(table.deal, 4).Credit();
  const Decimal dealt = user.BankRoll();
  server->Owner()->Destroy();
  EXPECT_EQ(user.BankRoll(), dealt + 10 + bonus) << "the ante was never played for";
}

TEST_F(PokerKVRServerTest, LeavingAfterTheFlopPlaysTheRoundOut) {
  user.BankRoll(1000);
  Deal(10, 0, 5, 5);
  Bet();
  const auto result = KavariRules::Showdown(table.deal, {.ante = 10});
  const Decimal c5 = KavariRules::C5Bet(table.deal, 5).Credit();
  const auto& board = table.deal._listCommunityCard;
  const Decimal six =
      PokerSideBets::SixCard({table.deal._userCard0, table.deal._userCard1, board[0], board[1], board[2], board[3]}, 5,
                             payTables)
          .Credit();
  server->Owner()->Destroy();
  EXPECT_EQ(user.BankRoll(), 960 + result._mainCredit + c5 + six);
}
