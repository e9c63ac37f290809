// Rounds of Ultimate Texas Hold'em as a player sees them: every variant, with all of its side bets.
#include "engine/scene/World.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "table/chips/ChipItem.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class UltimateSceneTest : public TableTest {
 protected:
  void OpenVariant(int variant, int money = 2000) {
    Open("UltimateTexasHoldem", {.money = money});
    MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), variant);
    for (int spot = 0; spot < 6; ++spot) user.LastBet(spot, 10);
    Open("UltimateTexasHoldem");
  }
  static int ChipsOnTable() {
    int chips = 0;
    World::Scene()->ForEach<ChipItem>([&](const ChipItem* chip) { chips += chip->Owner()->Active(); });
    return chips;
  }
  void ExpectTableOpen() {
    WaitFor("REBET");
    player->Wait(1.5);
    EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
    EXPECT_EQ(player->TextOf("BET"), "0");
    EXPECT_FALSE(RunningTable::IsRoundRunning());
  }
};

// Each bet is 10, and the jackpot takes 2. The cards are the player's, the board's and the dealer's.
TEST_F(UltimateSceneTest, EveryVariantPaysToTheLastChip) {
  const struct {
    const char* name;
    int variant;
    const char* cards;
    std::vector<std::string> taps;
    const char* told;
    int change;
  } cases[] = {
      // ante 10, play 40, hole cards 300; three side bets lost
      {"aces against kings", 0, "As Ah  2s 5d 8s 10d 3h  Kd Kc", {"BET 40"}, "Pair of Aces", 318},
      {"a fold", 0, "2d 7c  3s 4h 9d Js Qc  Kd Kc", {"CHECK", "CHECK", "FOLD"}, "LOST", -62},
      // trips pay 500 for the royal flush on the board
      {"a draw", 0, "2d 3c  As Ks Qs Js 10s  4d 5c", {"CHECK", "CHECK", "BET 10"}, "PUSH", 468},
      // play 10, hole cards 100
      {"own cards count", 1, "Ks Kh  5c 6d 7h 8c 9d  Ad 2c", {"CHECK", "CHECK", "BET 10"}, "Ante push", 78},
      // six cards 70, hole cards 30; the trips lose with the hand
      {"trips folded", 2, "7h 7c  7d 2c Kd 9c 4h  Ks Kh", {"CHECK", "CHECK", "FOLD"}, "LOST", 58},
      // odds 80, trips 70, bad beat 300
      {"a beaten flush", 3, "9s 8s  2s 3d 5s 7h 10s  As Js", {"CHECK", "CHECK", "BET 10"}, "Odds win", 408},
      // play 30, X-tra 15, player bonus 70
      {"no pair for the dealer", 4, "As 9s  2s 8h 5s 10d 3s  Kd Jc", {"BET 30"}, "X-tra win", 83},
      // ante 10, play 20, trips 30, six cards 70, hole cards 30, eights 300
      {"three eights", 5, "8h 8c  8d 3s Kd 9c 4h  Ks Qh", {"CHECK", "BET 20"}, "Pocket 8s", 448},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(one.name);
    OpenVariant(one.variant);
    if (HasFatalFailure()) return;
    const Decimal before = user.BankRoll();
    const int rounds = StatController::Record(GameType::ULTIMATE_TEXAS_HOLDEM).GetRound();
    StackShoe(one.cards);
    Tap({"REBET"});
    Tap(one.taps);
    for (int i = 0; !player->Sees(one.told); ++i) {
      ASSERT_LT(i, 600) << one.told << " was never said";
      player->Wait(0.1);
    }
    ExpectTableOpen();
    ExpectSeen(FirstCards(2, one.cards));
    EXPECT_EQ(user.BankRoll() - before, one.change);
    EXPECT_EQ(StatController::Record(GameType::ULTIMATE_TEXAS_HOLDEM).GetRound() - rounds, 1);
  }
}

TEST_F(UltimateSceneTest, AVariantChangesTheClothAndRepeatsTheLastRound) {
  OpenVariant(0);
  StackShoe("2d 7c  3s 4h 9d Js Qc  Kd Kc");
  Tap({"chip 10", "OK", "NO TRIPS", "NO BAD BEAT", "NO SIX CARD", "NO HOLE CARDS", "CHECK", "CHECK", "FOLD"});
  ExpectTableOpen();
  EXPECT_EQ(player->TextOf("REBET"), "REBET 22");

  Tap({"chip 10", "icons/settings", "Variant", "Hold'em 88", "OK", "icons/close"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Bonus 88"));
  EXPECT_TRUE(player->Sees("7-Card Bonus"));
  EXPECT_TRUE(player->Sees("7-CARD BONUS"));
  EXPECT_EQ(player->TextOf("BET"), "0") << "the chips went back";
  EXPECT_EQ(ChipsOnTable(), 0);
  EXPECT_EQ(player->TextOf("REBET"), "REBET 22") << "the side bets were declined";
  Tap({"icons/settings", "Variant", "Standard", "OK", "icons/close"});
  player->Wait(1);
  EXPECT_FALSE(player->Sees("Bonus 88"));
  EXPECT_EQ(player->TextOf("REBET"), "REBET 22");
}

TEST_F(UltimateSceneTest, ASideBetThatIsSwitchedOffLeavesTheRebetAtOnce) {
  OpenVariant(0);
  EXPECT_EQ(player->TextOf("REBET"), "REBET 62");
  Tap({"icons/settings", "SIDE BETS", "Bad Beat", "icons/close"});
  EXPECT_EQ(player->TextOf("REBET"), "REBET 52");
  const Decimal before = user.BankRoll();
  Tap({"REBET"});
  WaitFor("CHECK");
  EXPECT_EQ(before - user.BankRoll(), 52) << "with the jackpot's 2";
}

TEST_F(UltimateSceneTest, HintsFollowTheirSwitchWhileADecisionWaits) {
  const auto arrows = [] {
    int count = 0;
    World::Scene()->ForEach<Image>(
        [&](const Image* image) { count += image->Owner()->Active() && image->PictureName() == "table/pointer"; });
    return count;
  };
  OpenVariant(0);
  StackShoe("As Ah  2s 5d 8s 10d 3h  Kd Kc");
  Tap({"REBET"});
  WaitFor("CHECK");
  EXPECT_EQ(arrows(), 2) << "three antes or four";
  for (const int count : {0, 2}) {
    Tap({"icons/settings", "Hints", "icons/close"});
    EXPECT_EQ(arrows(), count);
  }
}
