// Rounds of Ban Luck as a player sees them, with stacked cards: every way that a round can end, to the last chip.
#include "app/panels/BankrollSettingPanel.h"
#include "games/blackjack/ban_luck/BanLuckStats.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"

namespace {

class BanLuckSceneTest : public TableTest {
 protected:
  // Deals these cards: those of the six seats, the bank's two, and what it draws.
  void Deal(const std::string& cards) {
    WaitFor("OK");
    before = user.BankRoll();
    StackShoe(Cards(cards));
    Tap({"OK"});
    player->Wait(3);  // all bets lie on the table
  }

  // What seat `seat` bets, as it stands on its plate.
  Decimal BetOf(size_t seat) const {
    const std::string name = GameSetting::LIST_PLAYER_NAME[seat];
    const std::vector<std::string> texts = player->Texts();
    const auto text = std::find(texts.begin(), texts.end(), name) + 1;
    return Utility::ParseInt(text->substr(5, text->find('\n') - 5));  // "Bet: 120"
  }

  Decimal before;
};

// 17, 18, over 21, five cards with 20, five with 21, 20
const std::string kSeats = "10s 7s 10d 8s 10c 2c Kh 9s 2s 3s As 5s 9d 2d 3d Ad 6d Js Jd ";

struct Ending {
  const char* name;
  std::string seats, bank;
  std::vector<std::string> taps;
  std::array<int, 6> bets;  // how many the bank wins from each seat
};

TEST_F(BanLuckSceneTest, EveryEnding) {
  const std::string special = "As Ks Ad Ac 10s 7s 10d 7d 10c 7c 10h 7h ";  // Ban Luck, Ban Ban, 17, 17, 17, 17
  const Ending kEndings[] = {
      {"the bank has two aces", special, "Ah As", {}, {3, 0, 3, 3, 3, 3}},
      {"the bank has a Ban Luck", special, "Ah Kd", {}, {0, -2, 2, 2, 2, 2}},
      {"special seats, then all", special, "9h 9c", {"REVEAL ALL"}, {-2, -3, 1, 1, 1, 1}},
      {"all at once", kSeats, "Qs 9c", {"REVEAL ALL"}, {1, 1, 1, -2, -3, -1}},
      {"one by one",
       kSeats,
       "Qs 9c",
       {"REVEAL Windy", "REVEAL Presley", "REVEAL Harley", "REVEAL Miley", "REVEAL Riley", "REVEAL Ashley"},
       {1, 1, 1, -2, -3, -1}},
      {"one, then over 21", kSeats, "Qs 6c Kc", {"REVEAL Harley", "HIT"}, {-1, -1, 1, -2, -3, -1}},
      {"five cards with 21", kSeats, "4s 4c 4h 4d 5s", {"HIT", "HIT", "HIT"}, {3, 3, 3, 0, 0, 3}},
      {"one, then the free hand", kSeats, "9c 6c", {"REVEAL Windy", "FREE HAND"}, {-1, 0, 0, 0, 0, 0}},
  };
  for (const Ending& ending : kEndings) {
    SCOPED_TRACE(ending.name);
    Open("BanLuck", {.money = 12000});
    Deal(ending.seats + ending.bank);
    Decimal won = 0;
    for (size_t seat = 0; seat < 6; ++seat) won += BetOf(seat) * ending.bets[seat];
    Tap(ending.taps);
    WaitFor("OK");
    ExpectSeen(FirstCards(2, ending.bank));
    player->Wait(1);
    EXPECT_EQ(user.BankRoll(), before + won);
    EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
    EXPECT_EQ(player->TextOf("BET"), "0");
  }
}

// Or a bank that has seen its bad hand would pay from a small one.
TEST_F(BanLuckSceneTest, TheBankrollStaysUntilTheRoundIsOver) {
  Open("BanLuck", {.money = 12000});
  Deal(kSeats + "Qs 9c");
  WaitFor("REVEAL ALL");
  BankrollSettingPanel::GetInstance()->Show(true, false);
  Tap({"A quarter", "OK"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("The chips on the table stay there"));
  EXPECT_EQ(user.BankRoll(), before);
  Tap({"OK", "REVEAL ALL"});
  WaitFor("OK");
  player->Wait(0.1);
  EXPECT_EQ(user.BankRoll(), (user.Money() / 4).Round());
}

TEST_F(BanLuckSceneTest, ChipsForAnAdvertisementAreShownDuringTheRound) {
  Open("BanLuck", {.money = 12000});
  Deal(kSeats + "Qs 9c");
  WaitFor("REVEAL ALL");
  Tap({"BANKROLL", "OK"});
  player->Wait(2);
  EXPECT_GT(user.BankRoll(), before);
  EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
}

// Of who runs away only the result counts as a record.
TEST_F(BanLuckSceneTest, TheFreeHandIsNoRecord) {
  Open("BanLuck", {.money = 12000});
  Deal(kSeats + "9c 6c");
  const Decimal won = BetOf(2);
  Tap({"REVEAL Harley", "REVEAL Windy", "FREE HAND"});
  WaitFor("OK");
  EXPECT_LT(StatController::Record(GameType::BAN_LUCK).GetBiggestWin(), won);
}

TEST_F(BanLuckSceneTest, EverySettledSeatIsCountedOnce) {
  Open("BanLuck", {.money = 12000});
  Deal(kSeats + "Qs 9c");
  Tap({"REVEAL Windy", "REVEAL ALL"});
  WaitFor("OK");
  const auto& stats = StatController::Record<ban_luck::BanLuckStats>(GameType::BAN_LUCK);
  EXPECT_EQ(stats._totalRound, 6);
  EXPECT_EQ(stats._totalWin, 3);
  EXPECT_EQ(stats._totalLose, 3);
}

TEST_F(BanLuckSceneTest, ABankThatCantPayEndsAtNothing) {
  Open("BanLuck", {.money = 12});
  Deal("As Ad Ac Ah As Ad Ac Ah As Ad Ac Ah 10s 9c");  // six Ban Ban
  WaitFor("OK");
  EXPECT_EQ(user.BankRoll(), 0);
  Tap({"CANCEL", "GET CHIPS", "OK"});  // there is a way on
  player->Wait(1);
  EXPECT_GT(user.BankRoll(), 1000);
}

// Once the bank has looked at a seat, it can't run away from the others.
TEST_F(BanLuckSceneTest, Leaving) {
  const Ending kLeft[] = {
      {"before any decision", kSeats, "Qs 9c", {}, {}},
      {"after two seats", kSeats, "Qs 9c", {"REVEAL Windy", "REVEAL Miley"}, {1, 1, 1, -2, -3, -1}},
      {"after a card", kSeats, "Qs 2c 7c", {"HIT"}, {1, 1, 1, -2, -3, -1}},
      {"with the free hand", kSeats, "9c 6c", {"REVEAL Windy"}, {-1}},
      {"after all", kSeats, "Qs 9c", {"REVEAL ALL"}, {1, 1, 1, -2, -3, -1}},
  };
  for (const Ending& left : kLeft) {
    for (const bool isKilled : {false, true}) {
      SCOPED_TRACE(std::string(left.name) + (isKilled ? ", killed" : ""));
      Open("BanLuck", {.money = 12000});
      Deal(left.seats + left.bank);
      Decimal won = 0;
      for (size_t seat = 0; seat < 6; ++seat) won += BetOf(seat) * left.bets[seat];
      WaitFor("REVEAL ALL");
      Tap(left.taps);
      isKilled ? Kill() : Close();
      Open("BanLuck");
      EXPECT_EQ(user.BankRoll(), before + won);
    }
  }
}

}  // namespace
