// The endings of the flush tables, through the screen and to the last chip. Each has its cards in the order of the
// deal, its taps, and what's left of 1000, reckoned by hand.
#include "app/start/MySceneManager.h"
#include "engine/scene/World.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "play/DealerTableTest.h"
#include "stats/records/StatController.h"
#include "table/panels/PayoutTableItem.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/SceneName.h"

namespace {

enum { kBase, kNine, kRush, kStraight, kChase };

class FlushEndingsTest : public DealerTableTest {};

constexpr const char *kFive = "As 9s 7s 5s 3s Kh 2d", *kFour = "Kc 9c 7c 5c Qh 2h 4d",
                     *kThree = "8h 7h 2h Kc 7s 10c 4d", *kAny = "Qc Jc 10d 9d 8h 6h 4h";

}  // namespace

TEST_F(FlushEndingsTest, HighCardFlush) {
  const auto play = [](const std::string& last) { return Fifty({"NO FLUSH", "NO STRAIGHT FLUSH", last}); };
  Play(
      SceneName::HighCardFlush,
      {
          {"raised twice the ante and won", kBase, kFive, kFour, "", play("RAISE 100"), 1150},
          {"lost", kBase, kFour, kFive, "", play("RAISE 50"), 900},
          {"the dealer doesn't qualify", kBase, kFive, kThree, "", play("RAISE 100"), 1050},
          {"tied", kBase, "Ks 9s 7s 5s 2h 3d 4c", "Kh 9h 7h 5h 2s 3c 4d", "", play("RAISE 50"), 1000},
          {"folded, but the flush pays", kBase, kFive, kFour, "",
           Fifty({"FLUSH BET", "chip 10", "OK", "STRAIGHT FLUSH BET", "chip 10", "DEAL", "FOLD"}), 1000 - 50 + 50 - 10},
      },
      true);
}

TEST_F(FlushEndingsTest, FlushRush) {
  const auto play = [](const Taps& last) {
    Taps taps = Fifty({"NO ALL OR NOTHING", "NO FLUSH", "NO STRAIGHT FLUSH"});
    taps.insert(taps.end(), last.begin(), last.end());
    return taps;
  };
  Play(SceneName::HighCardFlush,
       {
           {"a flush of five pays 9", kRush, kFive, kAny, "", play({"RAISE 50", "RAISE 50"}), 1000 + 450 + 100},
           {"lost", kRush, kThree, kAny, "", play({"RAISE 50", "RAISE 50"}), 850},
           {"folded at once", kRush, kFive, kAny, "", play({"FOLD"}), 950},
           {"folded after a raise, but the side bets count", kRush, kFive, kAny, "",
            Fifty({"ALL OR NOTHING BET", "chip 10", "OK", "FLUSH BET", "chip 10", "OK", "STRAIGHT FLUSH BET", "chip 10",
                   "DEAL", "RAISE 50", "FOLD"}),
            1000 - 100 + 300 + 50 - 10},
       },
       true);
}

TEST_F(FlushEndingsTest, AFoldAlsoTakesTheRaise) {
  OpenVariant(SceneName::HighCardFlush, kRush);
  Begin({"", kRush, kThree, kAny, "",
         Fifty({"NO ALL OR NOTHING", "FLUSH BET", "chip 10", "OK", "NO STRAIGHT FLUSH", "RAISE 50", "FOLD"}), 0},
        true);
  for (int i = 0; i < 100 && !player->Sees("No Flush win"); ++i) player->Wait(0.1);
  EXPECT_EQ(std::ranges::count(player->Texts(), "LOST"), 3) << "ante, raise and the bet on a flush:\n" << Screen();
}

TEST_F(FlushEndingsTest, KeepItStraight) {
  const char *kSix = "2s 3h 4d 5c 6s 7h Kd", *kRunOfFour = "8s 9h 10d Jc 2h 4h 6d", *kNone = "2c 4c 6h 8h 10h Qh Ac";
  const auto play = [](const std::string& last) { return Fifty({"NO SECOND CHANCE", "NO STRAIGHT FLUSH", last}); };
  Play(SceneName::HighCardFlush,
       {
           {"six in a row win the raise twice", kStraight, kSix, kRunOfFour, "", play("RAISE 50"), 1000 + 50 + 100},
           {"lost", kStraight, kRunOfFour, kSix, "", play("RAISE 50"), 900},
           {"the dealer doesn't qualify", kStraight, kSix, kNone, "", play("RAISE 50"), 1050},
           {"folded, with a second chance", kStraight, "2s 3s 9h 5h 3d Kh 7d", kRunOfFour, "4s 5s Qc",
            Fifty({"SECOND CHANCE BET", "chip 10", "OK", "STRAIGHT FLUSH BET", "chip 10", "DEAL", "FOLD"}),
            1000 - 50 + 200 - 10},
       },
       true);
}

TEST_F(FlushEndingsTest, ChaseTheFlush) {
  const auto play = [](const Taps& last) {
    Taps taps = Fifty({"NO FLUSH", "NO SAME SUIT"});
    taps.insert(taps.end(), last.begin(), last.end());
    return taps;
  };
  const auto bets = [](const Taps& last) {
    Taps taps = Fifty({"FLUSH BET", "chip 10", "OK", "SAME SUIT BET", "chip 10", "DEAL"});
    taps.insert(taps.end(), last.begin(), last.end());
    return taps;
  };
  const char *kSpades = "As 9s 7s", *kOther = "Kh 2d 4c", *kBoard = "5s 3s 9h 8h";
  Play(SceneName::HighCardFlush,
       {
           {"raised at once", kChase, kSpades, kOther, kBoard, play({"RAISE 150"}), 1000 + 50 + 150 + 250},
           {"checked, with side bets", kChase, kSpades, kOther, kBoard, bets({"CHECK", "RAISE 100"}),
            1000 + 50 + 100 + 250 + 50 + 50},
           {"checked twice: they are told once", kChase, kSpades, kOther, kBoard, bets({"CHECK", "CHECK", "RAISE 50"}),
            1000 + 50 + 50 + 250 + 50 + 50},
           {"lost", kChase, kOther, kSpades, kBoard, play({"RAISE 150"}), 1000 - 250},
           {"folded", kChase, kSpades, kOther, kBoard, bets({"CHECK", "CHECK", "FOLD"}), 1000 - 100 + 50 + 50},
           {"the dealer doesn't qualify", kChase, kSpades, "Ks 2d 4c", "5d 3c 6h 7h", play({"RAISE 150"}), 1150},
       },
       true);
}

TEST_F(FlushEndingsTest, NineCardFortuneFlush) {
  const char *kHearts = "4h 9d Kh", *kLater = "2h 7h Jc 5d Ah 8s";
  const Taps plain = {"chip 25", "chip 25", "OK", "NO FIRST 3", "NO PLAYER 6", "NO 9-CARD BONUS"};
  const Taps all = {"chip 25", "chip 25", "OK", "FIRST 3 BET 50", "PLAYER 6 BET 50", "9-CARD BONUS BET 50"};
  const auto play = [](const std::string& colour, Taps bets, const std::string& last) {
    bets.insert(bets.begin(), colour);
    bets.push_back(last);
    return bets;
  };
  Play(SceneName::NineCardFortuneFlush,
       {
           {"won", 0, kHearts, kLater, "", play("RED", plain, "RAISE 50"), 1100},
           {"the wrong colour", 0, kHearts, kLater, "", play("BLACK", plain, "RAISE 50"), 900},
           {"three cards come back", 0, "4s 9c Kd", "2d 7s 8s 5d Ah 10c", "", play("BLACK", plain, "RAISE 50"), 1000},
           {"folded", 0, kHearts, kLater, "", play("RED", plain, "FOLD"), 950},
           {"all bets won", 0, kHearts, kLater, "", play("RED", all, "RAISE 50"), 1000 + 100 + 100 + 100 + 500},
           {"folded, and two side bets are still told", 0, kHearts, kLater, "", play("RED", all, "FOLD"),
            1000 - 50 + 100 + 100 + 500},
           {"all bets lost", 0, kHearts, kLater, "", play("BLACK", all, "FOLD"), 800},
       },
       false);
}

TEST_F(FlushEndingsTest, ThreeCardRummy) {
  const char *kTwenty = "Kh 9c Ac", *kFlushRun = "7h 8h 9h";
  const auto play = [](const std::string& last) { return Fifty({"NO PAIR PLUS", "NO BONUS", "NO SIX CARD", last}); };
  // 2 of it go to the jackpot.
  Play(SceneName::ThreeCardRummy,
       {
           {"no points win the raise four times", 0, kFlushRun, kTwenty, "", play("RAISE 50"), 998 + 50 + 200},
           {"lost", 0, "Kd 9h 2c", kTwenty, "", play("RAISE 50"), 898},
           {"tied", 0, "Kd 9h As", kTwenty, "", play("RAISE 50"), 998},
           {"the dealer doesn't qualify", 0, "Kd Qh 10c", "Kh Qc Ac", "", play("RAISE 50"), 1048},
           {"folded, but the side bets count", 0, "5h 5c Ks", "5d 9c As", "",
            Fifty({"PAIR PLUS BET", "chip 10", "OK", "BONUS BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL",
                   "FOLD"}),
            998 - 50 + 10 + 10 + 50},
       },
       false);
}

// The jackpot looks at the player's cards and two of the dealer's, after a fold too.
TEST_F(FlushEndingsTest, RummyJackpot) {
  Open(SceneName::ThreeCardRummy, {.money = 1000});
  StackShoe("2h 5h 9h Jh Kh 4c");
  Tap(Fifty({"NO PAIR PLUS", "NO BONUS", "NO SIX CARD", "FOLD", "OK"}));
  WaitFor("REBET");
  EXPECT_GT(user.BankRoll(), 1000);
}

// What was staked but not played comes back; what the cards have decided is paid.
TEST_F(FlushEndingsTest, WhoeverLeavesGoesOnWithoutAnotherChip) {
  Leave(
      SceneName::HighCardFlush,
      {{"before the raise", kBase, kFive, kFour, "", Fifty({"FLUSH BET", "chip 10", "OK", "NO STRAIGHT FLUSH"}), 1050}},
      true);
  Leave(SceneName::HighCardFlush,
        {{"folded after a raise", kRush, kFive, kAny, "",
          Fifty({"NO ALL OR NOTHING", "NO FLUSH", "NO STRAIGHT FLUSH", "RAISE 50"}), 1000 - 50 - 50}},
        true);
  Leave(
      SceneName::HighCardFlush,
      {{"All or Nothing is won, the rest comes back", kRush, kFive, kAny, "",
        Fifty({"ALL OR NOTHING BET", "chip 10", "OK", "FLUSH BET", "chip 10", "OK", "NO STRAIGHT FLUSH"}), 1000 + 300},
       {"nothing is chased yet", kChase, "As 9s 7s", "Kh 2d 4c", "5s 3s 9h 8h",
        Fifty({"FLUSH BET", "chip 10", "OK", "NO SAME SUIT"}), 1000},
       {"checked twice, and the side bet is paid", kChase, "As 9s 7s", "Kh 2d 4c", "5s 3s 9h 8h",
        Fifty({"FLUSH BET", "chip 10", "OK", "NO SAME SUIT", "CHECK", "CHECK"}), 1000 - 100 + 50},
       {"folded while chasing", kChase, "As 9s 7s", "Kh 2d 4c", "5s 3s 9h 8h",
        Fifty({"FLUSH BET", "chip 10", "OK", "NO SAME SUIT", "CHECK"}), 1000 - 100 + 50}},
      true);
  Leave(SceneName::NineCardFortuneFlush,
        {{"nine cards",
          0,
          "4h 9d Kh",
          "2h 7h Jc 5d Ah 8s",
          "",
          {"RED", "chip 25", "chip 25", "OK", "FIRST 3 BET 50", "NO PLAYER 6", "9-CARD BONUS BET 50"},
          1000 + 100}},
        false);
  Leave(SceneName::ThreeCardRummy,
        {{"rummy", 0, "5h 5c Ks", "5d 9c As", "",
          Fifty({"PAIR PLUS BET", "chip 10", "OK", "NO BONUS", "SIX CARD BET", "chip 10", "DEAL"}), 1000 + 10}},
        false);
}

// Each table in its own way.
TEST_F(FlushEndingsTest, Statistics) {
  struct Case {
    const char* scene;
    GameType game;
    bool isInTurn;
    const char* counts;
    Ending ending;
  };
  const Taps base = {"NO FLUSH", "NO STRAIGHT FLUSH"};
  const auto with = [](Taps taps, const std::string& last) {
    taps.push_back(last);
    return Fifty(taps);
  };
  const Taps nine = {"RED", "chip 25", "chip 25", "OK", "NO FIRST 3", "NO PLAYER 6", "NO 9-CARD BONUS", "RAISE 50"};
  const Taps rush = Fifty({"NO ALL OR NOTHING", "NO FLUSH", "NO STRAIGHT FLUSH", "RAISE 50", "RAISE 50"});
  const Taps rummy = {"NO PAIR PLUS", "NO BONUS", "NO SIX CARD"};
  const Case cases[] = {
      {SceneName::HighCardFlush,
       GameType::HIGH_CARD_FLUSH,
       true,
       "W1 L0 D0 F0 R1",
       {"won", kBase, kFive, kFour, "", with(base, "RAISE 50"), 0}},
      {SceneName::HighCardFlush,
       GameType::HIGH_CARD_FLUSH,
       true,
       "W0 L0 D0 F1 R1",
       {"folded", kBase, kFive, kFour, "", with(base, "FOLD"), 0}},
      {SceneName::HighCardFlush,
       GameType::MIS_STUD,
       true,
       "W1 L0 D0 F0 R1",
       {"Flush Rush counts at the other table", kRush, kFive, kAny, "", rush, 0}},
      {SceneName::NineCardFortuneFlush,
       GameType::NINE_CARD_FORTUNE_FLUSH,
       false,
       "W1 L0 D0 F0 R1",
       {"won", 0, "4h 9d Kh", "2h 7h Jc 5d Ah 8s", "", nine, 0}},
      {SceneName::ThreeCardRummy,
       GameType::THREE_CARD_RUMMY,
       false,
       "W0 L1 D0 F0 R1",
       {"lost", 0, "Kd 9h 2c", "Kh 9c Ac", "", with(rummy, "RAISE 50"), 0}},
      {SceneName::ThreeCardRummy,
       GameType::THREE_CARD_RUMMY,
       false,
       "W0 L0 D0 F1 R1",
       {"folded", 0, "Kd 9h 2c", "Kh 9c Ac", "", with(rummy, "FOLD"), 0}},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.scene + std::string(": ") + round.ending.what);
    EXPECT_EQ(CountsOf(round.scene, round.game, round.ending, round.isInTurn), round.counts);
  }
}

// Against a dealer who doesn't qualify the raise only comes back.
TEST_F(FlushEndingsTest, AReturnedRaiseIsNoWin) {
  OpenVariant(SceneName::HighCardFlush, kBase);
  StatController::Record(GameType::HIGH_CARD_FLUSH).Reset();
  Begin({"", kBase, kFive, kThree, "", Fifty({"NO FLUSH", "NO STRAIGHT FLUSH", "RAISE 100"}), 0}, true);
  WaitFor("REBET");
  EXPECT_EQ(StatController::Record(GameType::HIGH_CARD_FLUSH).GetBiggestWin(), 50);
}

// Flush Rush counts the length of a suit only when there was a bet on it.
TEST_F(FlushEndingsTest, FlushRushCountsItsFlushes) {
  const auto counted = [this](const Taps& flushBet) {
    Taps taps = {"NO ALL OR NOTHING"};
    taps.insert(taps.end(), flushBet.begin(), flushBet.end());
    taps.insert(taps.end(), {"NO STRAIGHT FLUSH", "FOLD"});
    OpenVariant(SceneName::HighCardFlush, kRush);
    const int before = StatController::Record<flush::FlushLengthStats>(GameType::HIGH_CARD_FLUSH).GetFlushCount(5);
    Begin({"", kRush, kFive, kAny, "", Fifty(taps), 0}, true);
    WaitFor("REBET");
    return StatController::Record<flush::FlushLengthStats>(GameType::HIGH_CARD_FLUSH).GetFlushCount(5) - before;
  };
  EXPECT_EQ(counted({"FLUSH BET", "chip 10", "OK"}), 1);
  EXPECT_EQ(counted({"NO FLUSH"}), 0);
}

TEST_F(FlushEndingsTest, TapsThatGoOnCostNothing) {
  const auto staked = [this](const char* scene, int variant, const Taps& taps) {
    return StakedByTappingOn(scene, variant, taps);
  };
  EXPECT_EQ(staked(SceneName::HighCardFlush, kBase, Fifty({"NO FLUSH", "NO STRAIGHT FLUSH", "RAISE 50"})), 0);
  EXPECT_EQ(staked(SceneName::HighCardFlush, kChase, Fifty({"NO FLUSH", "NO SAME SUIT", "RAISE 150"})), 0);
  EXPECT_EQ(
      staked(SceneName::HighCardFlush, kRush, Fifty({"NO ALL OR NOTHING", "NO FLUSH", "NO STRAIGHT FLUSH", "FOLD"})),
      0);
  EXPECT_EQ(staked(SceneName::NineCardFortuneFlush, 0,
                   {"RED", "chip 25", "OK", "NO FIRST 3", "NO PLAYER 6", "NO 9-CARD BONUS", "RAISE 25"}),
            0);
  EXPECT_EQ(staked(SceneName::ThreeCardRummy, 0, Fifty({"NO PAIR PLUS", "NO BONUS", "NO SIX CARD", "FOLD"})), 0);
}

// What a longer suit would have allowed is printed with its price.
TEST_F(FlushEndingsTest, ALockedRaiseNamesItsPrice) {
  OpenVariant(SceneName::HighCardFlush, kBase);
  Begin({"", kBase, kFour, kFive, "", Fifty({"NO FLUSH", "NO STRAIGHT FLUSH"}), 0}, true);
  WaitFor("RAISE 50");
  EXPECT_NE(Screen().find("RAISE 150"), std::string::npos);
}

// The pay table marks what was paid. Against a dealer with too many points a raise only comes back.
TEST_F(FlushEndingsTest, RummyMarksARaiseThatWon) {
  const auto marks = [this](const char* dealer) {
    Begin({"", 0, "7h 8h 9h", dealer, "", Fifty({"NO PAIR PLUS", "NO BONUS", "NO SIX CARD", "RAISE 50"}), 0}, false);
    int count = 0;
    for (float waited = 0; waited < 5; waited += 0.5f) {
      player->Wait(0.5);
      int now = 0;
      World::Scene()->ForEach<PayoutTableItem>(
          [&](const PayoutTableItem* row) { now += row->Owner()->Child(0)->ActiveSelf(); });
      count = std::max(count, now);
    }
    return count;
  };
  Open(SceneName::ThreeCardRummy, {.money = 1000});
  EXPECT_EQ(marks("Kh 9c Ac"), 1);
  Open(SceneName::ThreeCardRummy, {.money = 1000});
  EXPECT_EQ(marks("Kh Qc Ac"), 0);
}

// The variants stand in one list, whichever table is open.
TEST_F(FlushEndingsTest, AVariantOpensItsTable) {
  Open("", {.money = 1000});
  MySceneManager::LoadSceneFromGameType(GameType::NINE_CARD_FORTUNE_FLUSH);
  player->Wait(3);
  Tap({"icons/settings", "Variant", "Chase The Flush", "OK"});
  player->Wait(3);
  EXPECT_EQ(World::SceneName(), SceneName::HighCardFlush);
  Tap({"chip 25", "OK", "NO FLUSH", "NO SAME SUIT", "CHECK"});
}

// Side bets with sums of their own.
TEST_F(FlushEndingsTest, DifferentBets) {
  Open(SceneName::NineCardFortuneFlush, {.money = 1000});
  MyPlayerDataSaver::SetBool(PlayerPrefKey::NineCardBonusSettingDifferentBet, true);
  Open(SceneName::NineCardFortuneFlush);
  StackShoe("4h 9d Kh 2h 7h Jc 5d Ah 8s");
  Tap({"RED", "chip 25", "OK", "FIRST 3 BET", "chip 10", "OK", "NO PLAYER 6", "NO 9-CARD BONUS", "FOLD"});
  WaitFor("REBET");
  EXPECT_EQ(user.BankRoll(), 1000 - 25 + 20);
  EXPECT_EQ(StatController::Record(GameType::NINE_CARD_FORTUNE_FLUSH).GetRound(), 0);
}
