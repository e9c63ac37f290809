// The engines of the dealer's poker tables refuse what doesn't fit the round or isn't covered, and then change nothing.
#include "games/dealer/caribbean_stud/PokerStudServer.h"
#include "games/dealer/four_card/FourCardServer.h"
#include "games/dealer/poker_war/PokerWarServer.h"
#include "games/dealer/three_card/ThreeCardPokerServer.h"
#include "play/EngineTest.h"

using namespace dealer;

namespace {

// Tables that only listen.
struct Silent : ThreeCardPokerView, FourCardView, PokerStudView, PokerWarView {
  Task AnimStartGame(ThreeCardPokerStart) override { co_return; }
  Task AnimFirstRaise(CardHand) override { co_return; }
  Task AnimEndGame(ThreeCardPokerEnd) override { co_return; }
  Task HandleStartGame(FourCardStart) override { co_return; }
  Task HandleEndGame(FourCardEnd) override { co_return; }
  Task AnimDealCard(PokerStudDeal, CardHand, SixCardBonusResult) override { co_return; }
  Task AnimSwitchCard(std::vector<int>, std::vector<int>, CardHand, Decimal) override { co_return; }
  Task AnimateResult(PokerStudResultResponse) override { co_return; }
  Task AnimFoldAndRestart(CardHand) override { co_return; }
  Task AnimStartGame(PokerWarDeal) override { co_return; }
  Task HandleTrade(int) override { co_return; }
  Task AnimEndGame(PokerWarResult) override { co_return; }
};

class EnginesTest : public EngineTest {
 protected:
  Silent table;
};

}  // namespace

TEST_F(EnginesTest, ThreeCardPoker) {
  auto* server = Make<ThreeCardPokerServer>(&table);
  using enum ThreeCardPokerVariant;
  EXPECT_FALSE(server->RequestPlay(1) || server->RequestFold() || server->RequestCheck()) << "no round";
  EXPECT_FALSE(server->RequestStartGame({.variant = Ultimate, .ante = 51})) << "the blind isn't covered";
  EXPECT_FALSE(server->RequestStartGame({.ante = 0, .pairPlus = 10}));
  EXPECT_EQ(user.BankRoll(), 100);

  StackShoe("Ks 9h 4c Qs 8h 2d");
  ASSERT_TRUE(server->RequestStartGame({.variant = Ultimate, .ante = 10}));
  EXPECT_FALSE(server->RequestStartGame({.ante = 10})) << "one is running";
  EXPECT_FALSE(server->RequestPlay(3)) << "without a pair";
  EXPECT_FALSE(server->RequestCheck());
  EXPECT_EQ(user.BankRoll(), 80);
  EXPECT_TRUE(server->RequestPlay(1));
  EXPECT_FALSE(server->RequestPlay(1)) << "twice";
}

TEST_F(EnginesTest, FourCard) {
  auto* server = Make<FourCardServer>(&table);
  EXPECT_FALSE(server->RequestRaise(1) || server->RequestFold());
  EXPECT_FALSE(server->RequestStartGame({.ante = 51})) << "the Super Bonus isn't covered";
  StackShoe("Ks 9s Kh 9h 9d 7c 5c 4d 3s 2s");
  ASSERT_TRUE(server->RequestStartGame({.ante = 45}));
  EXPECT_FALSE(server->RequestRaise(3)) << "without aces";
  EXPECT_FALSE(server->RequestRaise(1)) << "without the money";
  EXPECT_EQ(user.BankRoll(), 10);
  EXPECT_TRUE(server->RequestFold());
  EXPECT_FALSE(server->RequestFold());
}

// Two pairs against one; the next card makes a full house, or doesn't.
TEST_F(EnginesTest, AnotherCardMayWinTheSixCardBonus) {
  auto* server = Make<FourCardServer>(&table);
  Decimal win, lose;
  server->GetHigherHandRankWinMoney(win, lose);
  EXPECT_EQ(win, 0) << "no round";
  server->Suppose({Cards("Ks Kh 5s 5h 9d"), Cards("Qs Qh 4c 6d 8s")}, {.ante = 100, .sixCard = 10}, 1);
  for (const auto& [next, credit] : {std::pair("Kc", 260), {"2c", 0}}) {
    StackShoe(next);
    server->GetHigherHandRankWinMoney(win, lose);
    EXPECT_EQ(win, 200 + 200 + 100 + credit) << next;
  }
  EXPECT_EQ(user.BankRoll(), 100);
}

TEST_F(EnginesTest, CaribbeanStud) {
  auto* server = Make<PokerStudServer>(&table);
  EXPECT_FALSE(server->RequestBet() || server->RequestFold() || server->RequestSwitchCard({0}));
  StackShoe("Qs Qh 9d 5c 3s 9s 9h 7c 4d 2s Ad");
  ASSERT_TRUE(server->RequestDealCard({.ante = 20}, PokerStudGameVariant::Oasis));
  EXPECT_FALSE(server->RequestSwitchCard(Cards("9s"))) << "the dealer's";
  EXPECT_FALSE(server->RequestSwitchCard(Cards("3s 3s")));
  EXPECT_FALSE(server->RequestSwitchCard(Cards("9d 5c 3s"))) << "no money would be left for the bet";
  EXPECT_EQ(user.BankRoll(), 80);
  user.BankRoll(79);
  EXPECT_FALSE(server->RequestSwitchCard(Cards("5c 3s"))) << "nor here";
  user.BankRoll(80);
  EXPECT_TRUE(server->RequestSwitchCard(Cards("5c 3s")));
  EXPECT_FALSE(server->RequestSwitchCard(Cards("Qs"))) << "once a round";
  EXPECT_TRUE(server->RequestBet());
  EXPECT_FALSE(server->RequestBet());
}

TEST_F(EnginesTest, PokerWar) {
  auto* server = Make<PokerWarServer>(&table);
  EXPECT_FALSE(server->RequestTrade() || server->RequestEndGame(PokerWarAction::Stand));
  ASSERT_TRUE(server->RequestStartGame(40, 0));
  EXPECT_FALSE(server->RequestEndGame(PokerWarAction::Trade));
  EXPECT_FALSE(server->RequestTrade()) << "no money would be left for a raise";
  EXPECT_EQ(user.BankRoll(), 60);
  EXPECT_TRUE(server->RequestEndGame(PokerWarAction::Raise));
  EXPECT_FALSE(server->RequestEndGame(PokerWarAction::Stand));

  // Six decks are played down to a hundred cards.
  size_t fewest = 312;
  for (int round = 0; round < 200; ++round) {
    user.BankRoll(100);
    ASSERT_TRUE(server->RequestStartGame(1, 0));
    server->RequestEndGame(PokerWarAction::Stand);
    fewest = std::min(fewest, server->Shoe().size());
  }
  EXPECT_EQ(fewest, 99u);
}
