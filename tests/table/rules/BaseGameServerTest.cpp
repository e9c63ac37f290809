// What every rules engine stands on: shoe, money, side bets and their pay tables.
#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <set>

#include "Cards.h"
#include "app/player/UserController.h"
#include "cards/CardHandRank.h"
#include "engine/base/MemoryStore.h"
#include "engine/scene/Object.h"
#include "table/rules/BaseGameServerPoker.h"
#include "values/GameCatalogue.h"

namespace {

// An engine whose cards are told what they are worth.
struct Engine : BaseGameServerPoker {
  Decimal CreditIfPlayedOn(const Draw&) const override { return owed; }
  PokerJackpotType GetPokerJackpotType() const override { return hand; }
  bool IsJackpotHandOpen() const override { return isOpen; }
  using BaseGameServer::PaySettled;
  bool isOpen = false;
  Decimal owed;
  PokerJackpotType hand = PokerJackpotType::None;
};

struct Pool : JackpotPool {
  int64_t Stake() const override { return stake; }
  void Appraise(JackpotWin& win) const override { win.money = win.poker == PokerJackpotType::Flush ? 100 : 0; }
  void Change(int64_t amount) override { value += amount; }
  void KeepOnTable(int64_t amount) override { onTable = amount; }
  int64_t value = 0, onTable = 0;
  int64_t stake = 2;
};

class BaseGameServerTest : public testing::Test {
 protected:
  BaseGameServerTest() {
    World::Reset();
    PreferenceStore::Use(&store);
    user.Init();
    server = World::Scene()->AddChild()->Add<Engine>();
    World::Step(0.02f);
  }
  ~BaseGameServerTest() override {
    World::Reset();
    PreferenceStore::Use(nullptr);
    user.Init();
  }

  MemoryStore store;
  UserController& user = UserController::GetInstance();
  Engine* server;
};

}  // namespace

TEST_F(BaseGameServerTest, TheShoeGivesEveryCardOnce) {
  server->GenerateCard(6);
  std::map<int, int> drawn;
  for (int i = 0; i < 312; ++i) ++drawn[server->GetCardFromList(1)];
  EXPECT_EQ(drawn.size(), 52u);
  for (const auto& [card, times] : drawn) EXPECT_EQ(times, 6) << card;
  EXPECT_TRUE(server->Shoe().empty());
  server->GetCardFromList(2);
  EXPECT_EQ(server->Shoe().size(), 103u);
}

TEST_F(BaseGameServerTest, StakesNeedCoverAndCountAsTheRoundsMoney) {
  user.BankRoll(100);
  EXPECT_FALSE(server->TakeRoundStake(101));
  EXPECT_EQ(user.BankRoll(), 100);
  EXPECT_TRUE(server->TakeRoundStake(60));
  EXPECT_FALSE(server->TakeStake(41));
  EXPECT_TRUE(server->TakeStake(40));
  EXPECT_EQ(server->GetRoundResult(), -100);
  server->Pay(250);
  user.LastBet(0, 100);
  server->RequestGetMoneyAfterWatchAds();
  EXPECT_EQ(user.BankRoll(), 250 + 9427);
  EXPECT_EQ(server->GetRoundResult(), 150) << "money from an advertisement is no win";
}

// Nothing of a round is lost or doubled, whatever ends it and whenever.
TEST_F(BaseGameServerTest, WhatTheTableOwesIsCreditedOnce) {
  user.BankRoll(100);
  server->TakeRoundStake(100);
  server->owed = 60;
  server->KeepRound();
  EXPECT_EQ(server->CreditIfLeft(), 100) << "nothing is decided yet";
  server->KeepRound();
  EXPECT_EQ(user.BankRoll(), 0);
  for (int start = 0; start < 2; ++start) {  // the process died, and the game is started anew
    user.Init();
    EXPECT_EQ(user.BankRoll(), 60);
    EXPECT_EQ(user.Money(), 60);
  }

  server->owed = 0;
  server->Pay(40);  // and the engine forgot to say so
  World::Step(0.02f);
  user.Init();
  EXPECT_EQ(user.BankRoll(), 100);

  server->owed = 7;
  server->KeepRound();
  server->Owner()->Destroy();
  EXPECT_EQ(user.BankRoll(), 107);
  user.Init();
  EXPECT_EQ(user.BankRoll(), 107);
}

// Until the first decision, whoever leaves gets back what no open card has settled.
TEST_F(BaseGameServerTest, LeavingUndoesADealAndNothingLater) {
  struct Case {
    const char* name;
    int requests;  // the deal and the decisions
    PokerJackpotType hand;
    bool isOpen;  // that hand
    int bankroll, pool;
  };
  // Staked: 50, of which 10 won 30 at the deal, and the jackpot's 2. Playing on would bring 7.
  const Case cases[] = {
      {"dealt", 1, PokerJackpotType::None, false, 100 + 30, 0},
      {"open cards have lost the jackpot", 1, PokerJackpotType::None, true, 98 + 30, 2},
      {"a hand for the jackpot lies hidden", 1, PokerJackpotType::Flush, false, 100 + 30, 0},
      {"it lies open", 1, PokerJackpotType::Flush, true, 98 + 30 + 100, 2 - 100},
      {"decided", 2, PokerJackpotType::None, true, 48 + 40 + 7, 2},
  };
  for (const Case& each : cases) {
    for (const bool isKilled : {false, true}) {
      SCOPED_TRACE(std::string(each.name) + (isKilled ? ", killed" : ", left"));
      server = World::Scene()->AddChild()->Add<Engine>();
      Pool* pool = server->Owner()->Add<Pool>();
      server->_jackpotPool = pool;
      server->owed = 7;
      server->hand = each.hand;
      server->isOpen = each.isOpen;
      user.BankRoll(100);
      server->TakeRoundStake(50);
      server->PaySettled(10, 40);
      for (int i = 0; i < each.requests; ++i) server->KeepRound();
      if (isKilled) {
        user.Init();
        EXPECT_EQ(pool->value - pool->onTable, each.pool);
      } else {
        server->OnDestroy();
        EXPECT_EQ(pool->value, each.pool);
        EXPECT_EQ(pool->onTable, 0) << "it has left the pool, or stays there";
      }
      EXPECT_EQ(user.BankRoll(), each.bankroll);
    }
  }
}

TEST_F(BaseGameServerTest, TheJackpotIsStakedWithTheDealAndPaidOnce) {
  Pool* pool = server->Owner()->Add<Pool>();
  server->_jackpotPool = pool;
  server->isOpen = true;
  user.BankRoll(101);
  EXPECT_FALSE(server->TakeRoundStake(100)) << "the jackpot wants its 2 as well";
  EXPECT_EQ(user.BankRoll(), 101);
  EXPECT_TRUE(server->TakeRoundStake(50));
  EXPECT_FALSE(server->TakeStakeAndJackpot(48));
  EXPECT_TRUE(server->DidBetJackpot());
  EXPECT_EQ(pool->value, 2);
  server->hand = PokerJackpotType::Flush;
  server->KeepRound();
  EXPECT_EQ(pool->onTable, 100);
  EXPECT_EQ(server->RequestJackpot().at(0).money, 100);
  EXPECT_EQ(pool->onTable, 0) << "it has left the pool";
  EXPECT_TRUE(server->RequestJackpot().empty());
  EXPECT_EQ(user.BankRoll(), 149);
  EXPECT_EQ(pool->value, -98);
  pool->stake = 0;
  EXPECT_TRUE(server->TakeStakeAndJackpot(10));
  EXPECT_EQ(user.BankRoll(), 137) << "the round plays for it, whatever was switched since";
  server->Pay(12);
  pool->stake = 2;

  server->TakeRoundStake(0);
  server->TakeRoundStake(0);
  EXPECT_EQ(user.BankRoll(), 245) << "a win that nobody asked for comes with the next deal";
  server->GiveUpJackpot();
  server->TakeRoundStake(0);
  server->KeepRound();
  user.Init();
  EXPECT_EQ(user.BankRoll(), 343) << "the process died";
  server->Owner()->Destroy();
  EXPECT_EQ(user.BankRoll(), 443) << "the table was left";
}

// The collection of all games pays without a stake, too.
TEST_F(BaseGameServerTest, WithoutAStakeOnlyTheCollectionPays) {
  Pool* pool = server->Owner()->Add<Pool>();
  server->_jackpotPool = pool;
  pool->stake = 0;
  server->hand = PokerJackpotType::Flush;
  for (const bool isIsolate : {false, true}) {
    Edition::IsIsolate = isIsolate;
    server->TakeRoundStake(10);
    EXPECT_EQ(server->RequestJackpot().size(), isIsolate ? 0u : 1u);
  }
  Edition::IsIsolate = false;
}

TEST_F(BaseGameServerTest, SixCardBonus) {
  struct Case {
    const char* cards;
    SixCardBonusWinType type;
    int payout;
    size_t shown;
  };
  using enum SixCardBonusWinType;
  const Case cases[] = {
      {"As Ks Qs Js 10s 9s", SuperRoyalFlush, 20000, 6},
      {"9h As Ks Qs Js 10s", RoyalFlush, 1000, 5},
      {"9s Ks Qs Js 10s 8s", StraightFlush, 200, 5},
      {"9s 9h 9c 9d 10s 8s", FourOfKind, 50, 5},
      {"9s 9h 9c 10d 10s 8s", FullHouse, 25, 5},
      {"2s 4s 9s Ks 10s 8h", Flush, 15, 5},
      {"As 2h 3c 4d 5s 8s", Straight, 10, 5},
      {"9s 9h 9c Kd 10s 8s", ThreeOfKind, 5, 5},
      {"9s 9h 10c Kd 10s 8s", None, 0, 5},
  };
  server->ResetStartGame();
  for (const auto& [cards, type, payout, shown] : cases) {
    user.BankRoll(0);
    const auto result = server->GetResultSixCard(Cards(cards), 10, false);
    EXPECT_EQ(result.WinType, type) << cards;
    EXPECT_EQ(result.Payout, payout) << cards;
    EXPECT_EQ(result.Hand._listCard.size(), shown) << cards;
    EXPECT_EQ(result.WinMoney, 10 * payout) << cards;
    EXPECT_EQ(user.BankRoll(), payout ? 10 * payout + 10 : 0) << cards;
  }
}

TEST_F(BaseGameServerTest, TheSixthCardStaysForTheRound) {
  const std::vector<int> five = Cards("2s 4h 6c 8d 10s");
  server->ResetStartGame();
  server->GenerateCard(1);
  EXPECT_TRUE(server->GetResultSixCard(five, 0, true).Hand._listCard.empty());
  EXPECT_EQ(server->Shoe().size(), 51u) << "a card is drawn even without a stake";
  const int sixth = server->GetResultSixCard(five, 1, true).SixCardId;
  EXPECT_EQ(server->GetResultSixCard(five, 1, true).SixCardId, sixth);
  EXPECT_FALSE(std::ranges::count(server->Shoe(), sixth));
  std::set<int> sixths;
  for (int round = 0; round < 9; ++round) {
    server->ResetStartGame();
    sixths.insert(server->GetResultSixCard(five, 1, true).SixCardId);
  }
  EXPECT_EQ(sixths.size(), 9u);
}

// All 22,100 hands of three cards, counted by what they win.
TEST_F(BaseGameServerTest, ThreeCardBetOverAllHands) {
  std::map<ThreeCardBonusWinType, int> count;
  Decimal back;
  for (int a = 0; a < 52; ++a)
    for (int b = a + 1; b < 52; ++b)
      for (int c = b + 1; c < 52; ++c) {
        const auto result = PokerSideBets::ThreeCard({a, b, c}, 1, PokerPayTables());
        ++count[result.WinType];
        back += result.Credit();
      }
  using enum ThreeCardBonusWinType;
  EXPECT_EQ(count, (std::map<ThreeCardBonusWinType, int>{{MiniRoyal, 4},
                                                         {StraightFlush, 44},
                                                         {ThreeOfKind, 52},
                                                         {Straight, 720},
                                                         {Flush, 1096},
                                                         {Pair, 3744},
                                                         {None, 16440}}));
  EXPECT_EQ(back, 4 * 51 + 44 * 41 + 52 * 26 + 720 * 6 + 1096 * 5 + 3744 * 2);
}

TEST_F(BaseGameServerTest, PayTablesAreChosenPerGame) {
  PokerPayTables tables;
  tables.LoadPayTables();
  EXPECT_EQ(tables.GetPayOutSixCard(CardHandRank::SUPER_ROYAL_FLUSH_RANK), 20000);
  EXPECT_EQ(tables.GetPayOutSixCard(812), 0);
  tables.ChooseSixCardPayTable(1);
  tables.ChooseThreeCardPayTable(3);
  EXPECT_EQ(store.GetInt("SixCardPayTable" + Utility::GetGameName(), -1), 1);
  PokerPayTables later;
  later.LoadPayTables();
  EXPECT_EQ(later.GetPayOutSixCard(CardHandRank::ROYAL_FLUSH_RANK), 2000);
  EXPECT_EQ(later.GetPayOutThreeCard(ThreeCardHandRank::ROYAL_FLUSH_RANK), 200);

  store.SetInt(PokerPayTables::GetThreeCardTableKey(), 5);
  store.SetInt(PokerPayTables::GetSixCardKey(), -1);
  later.LoadPayTables();
  EXPECT_EQ(later.CurrentThreeCardPayTable(), 2);
  EXPECT_EQ(later.CurrentSixCardPayTable(), 2);
  EXPECT_EQ(store.GetInt(PokerPayTables::GetThreeCardTableKey(), 0), 5) << "and isn't written back";
}

TEST_F(BaseGameServerTest, CardsThatLiftAHand) {
  std::vector<int> left;
  for (int card = 0; card < 52; ++card) left.push_back(card);
  BaseGameServer::Outs outs;
  const auto search = [&](const char* hand) {
    outs.clear();
    std::vector<int> cards = Cards(hand), shoe = left;
    std::erase_if(shoe, [&](int card) { return std::ranges::count(cards, card) > 0; });
    server->Run(server->GetHaveHigherRankThanStraight(cards, shoe, [&](const auto& found) { outs = found; }));
    World::Step(0.02f);
    World::Step(0.02f);
  };
  search("2s 4s 7s Ks 9h");
  EXPECT_EQ(outs[PokerHandType::FlushSpade].size(), 9u);
  EXPECT_TRUE(outs.contains(PokerHandType::FourOfKind));
  EXPECT_TRUE(outs[PokerHandType::FourOfKind].empty());
  search("9s 9h 9c Ks 2h");
  EXPECT_EQ(outs[PokerHandType::FourOfKind], Cards("9d"));
}
