// Video Poker through the screen: credits and the money beside them, holds, and many hands.
#include "app/start/MySceneManager.h"
#include "cards/StackShoe.h"
#include "engine/scene/Object.h"
#include "games/paytable/video_poker/VideoPokerServer.h"
#include "games/paytable/video_poker/VideoPokerStats.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class VideoPokerTest : public TableTest {
 protected:
  // The edition of this game alone, where chips are credits.
  void OpenAlone(int money, int handIndex = 0, int credits = 1) { OpenAs("VideoPoker", money, handIndex, credits); }
  // In the collection credits are bought.
  void OpenInCollection(int money, int handIndex = 0, int credits = 1) {
    OpenAs("", money, handIndex, credits);
    MySceneManager::LoadSceneFromGameType(GameType::VIDEO_POKER);
    player->Wait(3);
  }
  void Hold(const std::vector<int>& cards) {
    WaitFor("DRAW");
    for (const int card : cards) Tap({"card " + std::to_string(card)});
  }
  void Draw() {
    Tap({"DRAW"});
    WaitFor("DEAL");
  }
  Decimal Shown(const char* display) {
    player->Wait(2);  // it may still count
    return Decimal::Parse(player->TextOf(display)).value_or(-1);
  }

 private:
  void OpenAs(const std::string& edition, int money, int handIndex, int credits) {
    Open(edition, {.money = money});
    MyPlayerDataSaver::SetInt(PlayerPrefKey::VideoPokerHandIndex, handIndex);
    MyPlayerDataSaver::SetInt(PlayerPrefKey::VideoPokerBetCount, credits);
    if (!edition.empty()) Open(edition, {.money = money});
  }
};

TEST_F(VideoPokerTest, HeldCardsStayAndTheRestIsDrawn) {
  struct Case {
    const char* cards;
    std::vector<int> held;
    int credits, money;
  };
  const Case cases[] = {
      {"Ks Js 4d Qs As 10s", {1, 2, 4, 5}, 5, 1000 - 5 + 4000},
      {"Ks Js 4d Qs As 10s", {1, 2, 4, 5}, 4, 1000 - 4 + 1000},
      {"10s 10h 3d 5c 7s 9d 8c 2h", {1, 2}, 1, 1000 - 1},
      {"Js Jh 3d 5c 7s 9d 8c 2h", {1, 2}, 2, 1000},
      {"Js Jh 3d 3c 7s 3h", {1, 2, 3, 4}, 1, 1000 - 1 + 9},
      {"2s 3h 5d 9c Ks  As Ah Ad Ac 2d", {}, 3, 1000 - 3 + 75},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.cards);
    OpenAlone(1000, 0, round.credits);
    StackShoe(Cards(round.cards));
    Tap({"DEAL"});
    Hold(round.held);
    Draw();
    ExpectSeen(FirstCards(5, round.cards));
    EXPECT_EQ(user.BankRoll(), round.money);
    EXPECT_EQ(Shown("CREDITS"), round.money);
    EXPECT_FALSE(player->Sees("BANKROLL")) << "all of it is credits";
  }
}

TEST_F(VideoPokerTest, ATapReleasesAHeldCard) {
  OpenAlone(1000);
  StackShoe(Cards("Js Jh 3d 5c 7s Jd Jc 2h"));
  Tap({"DEAL"});
  Hold({1, 2, 3, 3, 1, 1});
  Draw();
  EXPECT_EQ(user.BankRoll(), 1000 - 1 + 25) << "both jacks are held, the three isn't";
  EXPECT_EQ(StatController::Record<paytable::VideoPokerStats>(GameType::VIDEO_POKER).GetFourOfKindCount(), 1);
}

TEST_F(VideoPokerTest, MoneyFromElsewhereDoesNotGiveTheDrawAway) {
  OpenAlone(1000);
  StackShoe(Cards("Js Jh 3d 5c 7s Jd Jc 2h"));
  Tap({"DEAL"});
  Hold({1, 2});
  Tap({"DRAW"});
  user.BankRoll(user.BankRoll() + 500);
  Events::Send(MessengerDefine::OnChangeBankroll);
  EXPECT_EQ(player->TextOf("CREDITS"), "999");
  WaitFor("DEAL");
  EXPECT_EQ(Shown("CREDITS"), 1000 - 1 + 25 + 500);
}

TEST_F(VideoPokerTest, CreditsAreBoughtAndTheRestStaysMoney) {
  OpenInCollection(10'000);
  Tap({"BUY"});
  const Decimal price = Decimal(10'000 - Shown("BANKROLL").ToInt()) / Shown("CREDITS");
  const Decimal credits = Shown("CREDITS");
  EXPECT_EQ(price, 10);
  EXPECT_EQ(user.BankRoll(), 10'000);
  StackShoe(Cards("2s 3h 5d 9c Ks 4s 6h 8d 10c Qd"));
  Tap({"BET MAX", "DEAL"});
  WaitFor("DRAW");
  EXPECT_TRUE(player->Sees("Tap the cards to hold, then draw"));
  Draw();
  EXPECT_TRUE(player->Sees("No win"));
  EXPECT_EQ(player->TextOf("PER HAND"), "5");
  EXPECT_EQ(user.BankRoll(), 10'000 - 5 * 10);
  EXPECT_EQ(Shown("CREDITS"), credits - 5);
  // Money from elsewhere lies beside the credits.
  user.BankRoll(user.BankRoll() + 500);
  StackShoe(Cards("Js Jh 3d 5c 7s 9d 8c 2h"));
  Tap({"DEAL"});
  Hold({1, 2});
  Draw();
  EXPECT_EQ(user.BankRoll(), 10'500 - 5 * 10);
  EXPECT_EQ(Shown("CREDITS"), credits - 5);
}

TEST_F(VideoPokerTest, ThePanelOffersWhatTheBankrollCovers) {
  struct Case {
    int money;
    const char* offer;
    int left;
  };
  for (const Case& bankroll : {Case{5, "BUY FOR 3", 2}, {30, "BUY FOR 15", 15}, {2345, "BUY FOR 1170", 1175}}) {
    OpenInCollection(bankroll.money);
    EXPECT_TRUE(player->CanTap(bankroll.offer)) << Screen();
    EXPECT_TRUE(player->Sees(std::to_string(bankroll.left)));
  }
  // A higher price can be seen, but not chosen.
  OpenInCollection(30);
  Tap({"drop-down", "25"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("BUY FOR 15"));
}

TEST_F(VideoPokerTest, BetsThatAreNotCoveredAreRefused) {
  OpenAlone(14, 1, 5);
  EXPECT_FALSE(player->Sees("DEAL 5"));
  Tap({"DEAL"});
  player->Wait(1);
  EXPECT_EQ(user.BankRoll(), 14) << "three hands need 15";
  OpenAlone(20, 0, 5);
  Tap({"HAND"});
  EXPECT_TRUE(player->Sees("HANDS: 3"));
  Tap({"HAND"});
  EXPECT_TRUE(player->Sees("HANDS: 3")) << "five hands need 25";
}

TEST_F(VideoPokerTest, TenHandsDrawFromOneDeck) {
  OpenAlone(1000, 3, 1);
  StackShoe(Cards("As Ah 3d 5c 7s"));
  Tap({"DEAL"});
  Hold({1, 2});
  Tap({"DRAW"});
  WaitFor("OK");
  EXPECT_TRUE(player->Sees("Total win: "));
  Tap({"OK"});
  WaitFor("DEAL");
  EXPECT_GE(user.BankRoll(), 1000) << "a pair of aces in each of ten hands";
  EXPECT_EQ(StatController::Record(GameType::VIDEO_POKER).GetRound(), 10);
  EXPECT_EQ(StatController::Record(GameType::VIDEO_POKER).GetWin(), 10);
}

TEST_F(VideoPokerTest, TheLargePayTableIsBackAtOneHand) {
  OpenAlone(1000, 3, 1);
  Tap({"SEE PAYS"});
  player->Wait(1);
  Tap({"SEE PAYS"});
  player->Wait(1);
  Tap({"HAND"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("4000")) << Screen();
}

TEST_F(VideoPokerTest, WhoLeavesBeforeTheDrawGetsTheStakeOrTheWin) {
  for (const auto& [cards, money] : {std::pair("2s 3h 5d 9c Ks", 1000), {"Js Jh Jd 9c Ks", 1000 - 2 + 6}}) {
    OpenAlone(1000, 0, 2);
    StackShoe(Cards(cards));
    Tap({"DEAL"});
    WaitFor("DRAW");
    Close();
    OpenAlone(0, 0, 2);
    EXPECT_EQ(user.BankRoll(), money);
  }
}

namespace {
struct Hands : paytable::VideoPokerView {
  std::vector<paytable::VideoPokerHand> hands;
  Task AnimStartGame(std::vector<int>) override { co_return; }
  Task AnimGamePlay(std::vector<paytable::VideoPokerHand> drawn) override {
    hands = drawn;
    co_return;
  }
};
}  // namespace

TEST_F(VideoPokerTest, ANewDeckLeavesOutTheCardsOfTheHand) {
  OpenAlone(1'000'000);
  Hands table;
  auto* server = World::Scene()->Add<paytable::VideoPokerServer>();
  server->_view = &table;
  server->_isAllInOne = false;
  for (int round = 0; round < 500; ++round) {
    ASSERT_TRUE(server->RequestStartGame(1, 10));
    ASSERT_TRUE(server->RequestDeal({0, 2}));
    EXPECT_FALSE(server->RequestDeal({})) << "one draw a round";
    for (const auto& hand : table.hands) {
      EXPECT_EQ(std::set<int>(hand.cards.begin(), hand.cards.end()).size(), 5) << "a card twice";
    }
  }
}
