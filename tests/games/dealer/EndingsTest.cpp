// The endings of the dealer's poker tables, through the screen and to the last chip. Each has its cards, its taps and
// what's left of 1000, reckoned by hand; 2 of them go to the jackpot where a table has one.
#include <gmock/gmock.h>

#include "engine/device/Clients.h"
#include "engine/view/PlaceholderPanel.h"
#include "play/DealerTableTest.h"
#include "play/RandomPlayer.h"
#include "stats/records/StatController.h"
#include "table/settings/BaseSettingPanel.h"
#include "values/MyPlayerDataSaver.h"
#include "values/SceneName.h"

namespace {

class EndingsTest : public DealerTableTest {};

}  // namespace

TEST_F(EndingsTest, ThreeCardPoker) {
  const char *kKing = "Ks 9h 4c", *kQueen = "Qs 8h 2d", *kJack = "Js 8h 2d";
  const auto play = [](const std::string& last) { return Fifty({"NO PAIR PLUS", "NO SIX CARD", last}); };
  enum { kStandard, kFaceUp, kUltimate };
  Play(
      SceneName::ThreeCardPoker,
      {
          {"won", kStandard, kKing, kQueen, "", play("PLAY 50"), 998 + 100},
          {"lost", kStandard, kQueen, kKing, "", play("PLAY 50"), 998 - 100},
          {"tied", kStandard, "Qh 8c 2s", kQueen, "", play("PLAY 50"), 998},
          {"the dealer doesn't qualify", kStandard, "10s 9h 4c", kJack, "", play("PLAY 50"), 998 + 50},
          {"folded", kStandard, kKing, kQueen, "", play("FOLD"), 998 - 50},
          {"folded with a straight: the ante's bonus stays", kStandard, "As 2h 3d", kQueen, "", play("FOLD"), 998},
          {"all bets won", kStandard, "7s 7h 7d", "Ks 2c Kh", "",
           Fifty({"PAIR PLUS BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL", "PLAY 50"}),
           998 + 250 + 200 + 100 + 250},
          {"all bets lost", kStandard, "10s 9h 4c", kKing, "",
           Fifty({"PAIR PLUS BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL", "FOLD"}), 998 - 70},
          {"Face Up keeps its fee",
           kFaceUp,
           "10s 9h 4c",
           kJack,
           "",
           {"chip 100", "chip 25", "chip 25", "OK", "NO PAIR PLUS", "NO SIX CARD", "PLAY 150"},
           998 - 2},
          {"Ultimate, three antes on a flush", kUltimate, "Ks 9s 4s", "Jd 8h 2d", "", play("PLAY 150"), 998 + 150 + 50},
          {"Ultimate, a tie loses the blind", kUltimate, "Qh 8c 2s", kQueen, "", play("PLAY 50"), 998 - 50},
          {"Ultimate, a pair returns the blind", kUltimate, "5h 5c 2s", kQueen, "", play("PLAY 100"), 998 + 150},
          {"Ultimate, folded", kUltimate, kKing, kQueen, "", play("FOLD"), 998 - 100},
      });
}

TEST_F(EndingsTest, ThreeCardHoldemVariant) {
  const char *kNines = "9s 9h", *kFours = "4c 4d", *kBoard = "2s Kh 7c";
  const auto play = [](const Taps& last) {
    Taps taps = Fifty({"NO PAIR SUITED", "NO STRAIGHT UP", "NO SIX CARD"});
    taps.insert(taps.end(), last.begin(), last.end());
    return taps;
  };
  constexpr int kHoldem = 3;
  Play(SceneName::ThreeCardPoker,
       {
           {"two raises won", kHoldem, kNines, kFours, kBoard, play({"RAISE 50", "RAISE 50"}), 998 + 150},
           {"checked", kHoldem, kNines, kFours, kBoard, play({"RAISE 50", "CHECK"}), 998 + 100},
           {"threes don't qualify", kHoldem, kNines, "3c 3d", kBoard, play({"RAISE 50", "RAISE 50"}), 998 + 100},
           {"lost", kHoldem, kFours, kNines, kBoard, play({"RAISE 50", "RAISE 50"}), 998 - 150},
           {"folded", kHoldem, kNines, kFours, kBoard, play({"FOLD"}), 998 - 50},
           {"folded, and the side bets are told", kHoldem, "7s 7h", kFours, "7c Kh 2s",
            Fifty({"PAIR SUITED BET", "chip 10", "OK", "STRAIGHT UP BET", "chip 10", "OK", "SIX CARD BET", "chip 10",
                   "DEAL", "FOLD"}),
            998 - 50 + 40 + 90 + 50},
       });
}

TEST_F(EndingsTest, CrazyFourPoker) {
  const char *kAces = "As Ah 9d 5c 3s", *kNines = "9s 9h 7c 4d 2s", *kQueen = "Qs 10h 7c 4d 2s";
  const auto play = [](const std::string& last) { return Fifty({"NO QUEEN UP", "NO SIX CARD", last}); };
  Play(SceneName::CrazyFourPoker,
       {
           {"three antes on aces", 0, kAces, kNines, "", play("BET 150"), 998 + 200},
           {"lost", 0, "8s 8h 9d 5c 3s", kNines, "", play("BET 50"), 998 - 150},
           {"the dealer doesn't qualify", 0, "Jh 10c 7d 4s 2h", kQueen, "", play("BET 50"), 998 + 50},
           {"a straight loses, but for its Super Bonus", 0, "5s 6h 7d 8c Js", "2h 5h 7h 9h Jd", "", play("BET 50"),
            998 - 100 + 50},
           {"folded", 0, kAces, kNines, "", play("FOLD"), 998 - 100},
           {"all bets won", 0, "6s 6h 6c 4d 2h", kNines, "2c",
            Fifty({"QUEEN UP BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL", "BET 50"}),
            998 + 80 + 100 + 100 + 250},
       },
       true);
}

TEST_F(EndingsTest, FourCardPoker) {
  const char *kAces = "As Ah 9d 5c 3s", *kNines = "9s 9h 7c 4d 2s Qh", *kFourKings = "Ks Kh Kc Kd 2s Qh";
  const char *kSixes = "6s 6h 6c 4d 2h", *kRed = "6d 6h 9h 4d 2h";
  const auto play = [](const std::string& last) { return Fifty({"NO ACE UP", "NO SIX CARD", last}); };
  const auto prime = [](const std::string& last) { return Fifty({"NO ACE BABY", "NO PRIME", "NO SIX CARD", last}); };
  Play(SceneName::FourCardPoker,
       {
           {"won", 0, kAces, kNines, "", play("BET 150"), 998 + 200},
           {"a tie wins", 0, "9c 9d 7s 4c Qs", kNines, "", play("BET 50"), 998 + 100},
           {"lost, but for the bonus", 0, kSixes, kFourKings, "", play("BET 100"), 998 - 150 + 100},
           {"folded", 0, kSixes, kNines, "", play("FOLD"), 998 - 50},
           {"Ace Up", 0, kAces, kNines, "", Fifty({"ACE UP BET", "chip 10", "OK", "NO SIX CARD", "BET 50"}),
            998 + 10 + 100},
           {"Prime, a bad beat", 1, kSixes, kFourKings, "", prime("BET 100"), 998 - 100 + 100},
           {"Prime, won with a copy", 1, kSixes, kNines, "", prime("BET 50"), 998 + 100 + 100},
           {"Prime, its side bets", 1, kRed, kNines, "Ah",
            Fifty({"ACE BABY BET", "chip 10", "OK", "PRIME BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL",
                   "FOLD"}),
            998 - 50 - 10 + 60 - 10},
       },
       true);
}

TEST_F(EndingsTest, CaribbeanStud) {
  const char *kQueens = "Qs Qh 9d 5c 3s", *kNines = "9s 9h 7c 4d 2s", *kNothing = "Jd 10h 7c 4d 2s";
  const auto play = [](const std::string& last) { return Fifty({"NO SIX CARD", "NO POWER PLAY", last}); };
  const auto powerPlay = [](const std::string& last) {
    return Fifty({"NO SIX CARD", "POWER PLAY BET", "chip 10", "DEAL", last});
  };
  constexpr int kOasis = 1;
  Play(SceneName::StudPoker,
       {
           {"won", 0, kQueens, kNines, "", play("BET 100"), 998 + 150},
           {"a straight is paid four times", 0, "5s 6h 7d 8c 9c", kNines, "", play("BET 100"), 998 + 50 + 400},
           {"lost", 0, "8s 8h 9d 5c 3s", kNines, "", play("BET 100"), 998 - 150},
           {"the dealer doesn't qualify", 0, "8s 8h 9d 5c 3s", kNothing, "", powerPlay("BET 100"), 998 + 50 - 10},
           {"Power Play won", 0, kQueens, kNines, "", powerPlay("BET 100"), 998 + 150 + 60},
           {"Power Play comes back", 0, "9c 9d 7s 4h 2h", kNines, "", powerPlay("BET 100"), 998},
           {"folded", 0, kQueens, kNines, "", powerPlay("FOLD"), 998 - 60},
           {"the six-card bonus", 0, "9c 9d 7s 4h 2h", kNines, "Ad",
            Fifty({"SIX CARD BET", "chip 10", "OK", "NO POWER PLAY", "FOLD"}), 998 - 50 + 50},
           // The first card after the deal is set aside.
           {"one card switched", kOasis, kQueens, kNines, "Ad Qd",
            Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH", "3s", "SWITCH 50", "BET 100"}), 998 - 50 + 50 + 300},
           {"three cards switched: the bet follows by itself", kOasis, kQueens, kNines, "Ad 2h 3h 6h",
            Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH", "9d", "5c", "3s", "SWITCH 250"}), 998 - 150 + 150},
           {"nothing switched", kOasis, kQueens, kNines, "",
            Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH", "9d", "CANCEL", "BET 100"}), 998 + 150},
       });
}

// Three cards are switched, and meanwhile the player chooses a smaller bankroll.
TEST_F(EndingsTest, ABetThatCantFollowByItselfIsAskedFor) {
  OpenVariant(SceneName::StudPoker, 1);
  StackShoe("Qs Qh 9d 5c 3s 9s 9h 7c 4d 2s Ad 2h 3h 6h");
  Tap(Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH", "9d", "5c", "3s", "SWITCH 250"}));
  user.BankRoll(99);
  Tap({"BET 100", "CANCEL", "FOLD", "REBET"});
}

TEST_F(EndingsTest, PokerWar) {
  const auto play = [](const Taps& last) {
    Taps taps = Fifty({"NO PERFECT MATCH"});
    taps.insert(taps.end(), last.begin(), last.end());
    return taps;
  };
  Play(
      SceneName::PokerWar,
      {
          {"stood and won", 0, "As", "Kd 2h", "", play({"STAND"}), 1050},
          {"raised and lost", 0, "Qs", "Kd 2h", "", play({"RAISE 50"}), 900},
          {"traded, raised and won", 0, "2s", "Kd 2h", "Ah", play({"TRADE 50", "RAISE 50"}), 1100},
          {"traded and lost", 0, "2s", "Kd 2h", "3h", play({"TRADE 50", "STAND"}), 900},
          {"a tie returns all", 0, "2s", "Kd 2h", "Ks", play({"TRADE 50", "RAISE 50"}), 1000},
          {"Perfect Match", 0, "Ks", "Ks 2h", "", Fifty({"PERFECT MATCH BET", "chip 10", "DEAL", "STAND"}), 1000 + 100},
      });
}

TEST_F(EndingsTest, AfterSomeFoldsNothingIsBetAutomatically) {
  for (const char* scene : {SceneName::StudPoker, SceneName::Kavari, SceneName::ThreeCardHoldem}) {
    SCOPED_TRACE(scene);
    Open(scene);
    MyPlayerDataSaver::SetBool(BaseSettingPanel::GetAutoRebetKey(), true);
    Open(scene, {.money = 1000});
    Tap({"REBET", "FOLD", "REBET"});
  }
}

// Wins, losses, pushes, folds and rounds follow the money, each table in its own way.
TEST_F(EndingsTest, Statistics) {
  struct Case {
    const char* scene;
    GameType game;
    bool isInTurn;
    const char* counts;
    Ending ending;
  };
  const Taps plain = Fifty({"NO PAIR PLUS", "NO SIX CARD", "PLAY 50"}),
             fold = Fifty({"NO PAIR PLUS", "NO SIX CARD", "FOLD"});
  const Taps crazyFold = Fifty({"NO QUEEN UP", "NO SIX CARD", "FOLD"});
  const Taps four = Fifty({"NO ACE UP", "NO SIX CARD", "BET 50"}),
             fourFold = Fifty({"NO ACE UP", "NO SIX CARD", "FOLD"});
  const Taps studFold = Fifty({"NO SIX CARD", "NO POWER PLAY", "FOLD"});
  const char *kNines = "9s 9h 7c 4d 2s", *kAces = "As Ah 9d 5c 3s";
  const Case cases[] = {
      {SceneName::ThreeCardPoker,
       GameType::THREE_CARD_POKER,
       false,
       "W1 L0 D0 F0 R1",
       {"a lower hand that is paid counts as won", 0, "10s 9h 4c", "Js 8h 2d", "", plain, 0}},
      {SceneName::ThreeCardPoker,
       GameType::THREE_CARD_POKER,
       false,
       "W0 L0 D0 F1 R1",
       {"folded", 0, "10s 9h 4c", "Js 8h 2d", "", fold, 0}},
      {SceneName::CrazyFourPoker,
       GameType::CRAZY_FOUR,
       true,
       "W0 L1 D0 F1 R1",
       {"folded", 0, kAces, kNines, "", crazyFold, 0}},
      {SceneName::FourCardPoker,
       GameType::FOUR_CARD_POKER,
       true,
       "W0 L0 D1 F0 R1",
       {"a tie that is paid counts as a tie", 0, "9c 9d 7s 4c Qs", "9s 9h 7c 4d 2s Qh", "", four, 0}},
      {SceneName::FourCardPoker,
       GameType::FOUR_CARD_POKER,
       true,
       "W1 L0 D0 F0 R1",
       {"won", 0, kAces, "9s 9h 7c 4d 2s Qh", "", four, 0}},
      {SceneName::FourCardPoker,
       GameType::FOUR_CARD_POKER,
       true,
       "W0 L0 D0 F1 R1",
       {"folded", 0, kAces, "9s 9h 7c 4d 2s Qh", "", fourFold, 0}},
      {SceneName::StudPoker,
       GameType::CARIBEAN_POKER,
       false,
       "W0 L1 D0 F1 R1",
       {"folded", 0, kAces, kNines, "", studFold, 0}},
      {SceneName::PokerWar,
       GameType::POKER_WAR,
       false,
       "W1 L0 D0 F0 R1",
       {"won", 0, "As", "Kd 2h", "", Fifty({"NO PERFECT MATCH", "STAND"}), 0}},
  };
  for (const Case& round : cases) {
    SCOPED_TRACE(round.scene + std::string(": ") + round.ending.what);
    EXPECT_EQ(CountsOf(round.scene, round.game, round.ending, round.isInTurn), round.counts);
  }
}

// The dealer's weak hand is still the better one.
TEST_F(EndingsTest, ALostRoundIsCalledLost) {
  OpenVariant(SceneName::ThreeCardPoker, 2);
  Begin({"", 2, "10s 9h 4c", "Js 8h 2d", "", Fifty({"NO PAIR PLUS", "NO SIX CARD", "PLAY 50"}), 0}, false);
  bool isTold = false;
  for (int i = 0; i < 600 && !player->CanTap("REBET"); ++i) {
    isTold |= player->Sees("YOU LOSE");
    player->Wait(0.1);
  }
  EXPECT_TRUE(isTold);
  EXPECT_EQ(user.BankRoll(), 998 - 100);
}

// The ante and the Super Bonus are gone at once; the six-card bonus is yet to be told.
TEST_F(EndingsTest, AFoldLeavesTheSideBetsAtStake) {
  OpenVariant(SceneName::CrazyFourPoker, 0);
  Begin({"", 0, "As Ah 9d 5c 3s", "9s 9h 7c 4d 2s", "", Fifty({"NO QUEEN UP", "SIX CARD BET", "chip 10", "DEAL"}), 0},
        true);
  WaitFor("FOLD");
  EXPECT_EQ(player->TextOf("BET"), "110");
  Tap({"FOLD"});
  player->Wait(1.5);
  EXPECT_EQ(player->TextOf("BET"), "10");
}

TEST_F(EndingsTest, TheSixCardBonusCountsForTheBiggestWin) {
  StatController::Record(GameType::CRAZY_FOUR).Reset();
  Play(SceneName::CrazyFourPoker,
       {{"all bets won", 0, "6s 6h 6c 4d 2h", "9s 9h 7c 4d 2s", "2c",
         Fifty({"QUEEN UP BET", "chip 10", "OK", "SIX CARD BET", "chip 10", "DEAL", "BET 50"}),
         998 + 80 + 100 + 100 + 250}},
       true);
  EXPECT_EQ(StatController::Record(GameType::CRAZY_FOUR).GetBiggestWin(), 200 + 100 + 80 + 250);
}

// With the fee the bankroll doesn't cover the ante: no chip of it is laid.
TEST_F(EndingsTest, TheFeeOfFaceUpNeedsCoverFromTheFirstChip) {
  OpenVariant(SceneName::ThreeCardPoker, 1);
  user.BankRoll(102);
  Tap({"chip 100"});
  player->Wait(1);
  EXPECT_EQ(player->TextOf("BET"), "0");
}

TEST_F(EndingsTest, PerfectMatchIsAWinInALostRound) {
  StatController::Record(GameType::POKER_WAR).Reset();
  Play(SceneName::PokerWar,
       {{"lost", 0, "2s", "Kd 2h", "", Fifty({"PERFECT MATCH BET", "chip 10", "DEAL", "STAND"}), 1000 - 50 + 30}});
  EXPECT_EQ(StatController::Record(GameType::POKER_WAR).GetBiggestWin(), 30);
}

// People go on tapping where the last button was.
TEST_F(EndingsTest, TapsThatGoOnCostNothing) {
  struct Case {
    const char* scene;
    int variant;
    Taps taps;  // the last one goes on
  };
  const Case cases[] = {
      {SceneName::ThreeCardPoker, 2, Fifty({"NO PAIR PLUS", "NO SIX CARD", "PLAY 50"})},
      {SceneName::ThreeCardPoker, 3, Fifty({"NO PAIR SUITED", "NO STRAIGHT UP", "NO SIX CARD", "FOLD"})},
      {SceneName::CrazyFourPoker, 0, Fifty({"NO QUEEN UP", "NO SIX CARD", "BET 50"})},
      {SceneName::StudPoker, 1, Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH"})},
      {SceneName::PokerWar, 0, Fifty({"NO PERFECT MATCH", "TRADE 50"})},
      {SceneName::PokerWar, 0, Fifty({"NO PERFECT MATCH", "STAND"})},
  };
  for (const Case& round : cases) EXPECT_EQ(StakedByTappingOn(round.scene, round.variant, round.taps), 0);
}

TEST_F(EndingsTest, TheFeltShowsWhatIsPaid) {
  struct Case {
    const char* scene;
    int variant;
    const char *shown, *choice, *then;
  };
  const Case cases[] = {
      {SceneName::ThreeCardPoker, 0, "PAIR PLUS\n50 to 1", "Pair Plus pays 1", "PAIR PLUS\n80 to 1"},
      {SceneName::CrazyFourPoker, 0, "QUEEN UP\n50 to 1\nFour of a kind\n30 to 1", "Queen Up pays 2",
       "QUEEN UP\n50 to 1\nFour of a kind\n40 to 1"},
      {SceneName::FourCardPoker, 0, "ACE UP\n50 to 1\nFour of a kind\n40 to 1", "Ace Up pays 2",
       "ACE UP\n50 to 1\nFour of a kind\n30 to 1"},
      {SceneName::FourCardPoker, 1, "ACE BABY\n500 to 1", "Ace Baby pays 3", "ACE BABY\n50 to 1"},
  };
  for (const Case& table : cases) {
    SCOPED_TRACE(table.shown);
    OpenVariant(table.scene, table.variant);
    EXPECT_THAT(Screen(), testing::HasSubstr(table.shown));
    Tap({"icons/settings", "SIDE BETS", table.choice});
    EXPECT_THAT(Screen(), testing::HasSubstr(table.then));
  }
}

// A chip lies on the ante when the player picks another variant.
TEST_F(EndingsTest, AnotherVariantGivesTheBetsBack) {
  OpenVariant(SceneName::ThreeCardPoker, 0);
  Tap({"chip 25", "icons/settings", "Variant", "Ultimate Three Card"});
  player->Wait(1);
  Tap({"OK"});
  player->Wait(1);
  Tap({"icons/close", "chip 25"});
  player->Wait(1);
  EXPECT_EQ(player->TextOf("BET"), "50") << "the ante and the blind";
  StackShoe("Ks 9h 4c Qs 8h 2d");
  Tap({"OK", "NO PAIR PLUS", "NO SIX CARD", "PLAY 25", "REBET"});
  EXPECT_EQ(user.BankRoll(), 998 + 50);
}

// The first variants are played at random with all other tables.
TEST_F(EndingsTest, OtherVariantsAtRandom) {
  const std::pair<const char*, int> variants[] = {{SceneName::ThreeCardPoker, 1},
                                                  {SceneName::ThreeCardPoker, 2},
                                                  {SceneName::ThreeCardPoker, 3},
                                                  {SceneName::FourCardPoker, 1},
                                                  {SceneName::StudPoker, 1}};
  for (const auto& [scene, variant] : variants) {
    SCOPED_TRACE(scene + std::to_string(variant));
    OpenVariant(scene, variant);
    Clients::Current().placeholder->view = ShowPlaceholder;
    RandomPlayer random(*application, static_cast<uint64_t>(variant));
    EXPECT_EQ(random.Play(RandomPlayer::RoundsOfATable() / 10), "");
  }
}

// What was staked but not yet played comes back, what the cards have decided is paid.
TEST_F(EndingsTest, WhoeverLeavesGoesOnWithoutAnotherChip) {
  Leave(SceneName::ThreeCardPoker,
        {
            {"the ante and the blind", 2, "Ks 9h 4c", "Qs 8h 2d", "", Fifty({"NO PAIR PLUS", "NO SIX CARD"}), 1000},
            {"a bet that hidden cards decide", 0, "Ks Kh 4c", "Kd 8h 2d", "",
             Fifty({"NO PAIR PLUS", "SIX CARD BET", "chip 10", "DEAL"}), 1000},
            {"Face Up keeps its fee",
             1,
             "Ks 9h 4c",
             "Qs 8h 2d",
             "",
             {"chip 100", "OK", "NO PAIR PLUS", "NO SIX CARD"},
             1000 - 1},
            {"played", 0, "Ks 9h 4c", "Qs 8h 2d", "", Fifty({"NO PAIR PLUS", "NO SIX CARD", "PLAY 50"}), 998 + 100},
            {"after a raise the player checks", 3, "9s 9h", "4c 4d", "2s Kh 7c",
             Fifty({"NO PAIR SUITED", "NO STRAIGHT UP", "NO SIX CARD", "RAISE 50"}), 998 + 100},
        });
  Leave(SceneName::CrazyFourPoker,
        {{"the ante, its bonus and the undrawn card's bet", 0, "As Ah 9d 5c 3s", "9s 9h 7c 4d 2s", "",
          Fifty({"NO QUEEN UP", "SIX CARD BET", "chip 10", "DEAL"}), 998}},
        true);
  Leave(SceneName::FourCardPoker,
        {{"Ace Up is lost", 0, "Qs Jh 9d 5c 3s", "9s 9h 7c 4d 2s Qh", "",
          Fifty({"ACE UP BET", "chip 10", "OK", "NO SIX CARD"}), 998 - 10}},
        true);
  Leave(SceneName::StudPoker, {{"undecided", 0, "Qs Qh 9d 5c 3s", "9s 9h 7c 4d 2s", "",
                                Fifty({"NO SIX CARD", "POWER PLAY BET", "chip 10", "DEAL"}), 998}});
  Leave(SceneName::StudPoker, {{"folded after a switch", 1, "Qs Qh 9d 5c 3s", "9s 9h 7c 4d 2s", "Ad Qd",
                                Fifty({"NO SIX CARD", "NO POWER PLAY", "SWITCH", "3s", "SWITCH 50"}), 998 - 100}});
  Leave(SceneName::PokerWar,
        {{"undecided", 0, "As", "Kd 2h", "", Fifty({"NO PERFECT MATCH"}), 1000},
         {"who has traded stands", 0, "2s", "Kd 2h", "Ah", Fifty({"NO PERFECT MATCH", "TRADE 50"}), 1050}});
}

// Here they are the player's three and two of the dealer's.
TEST_F(EndingsTest, TheJackpotNamesTheHandOfItsFiveCards) {
  OpenVariant(SceneName::ThreeCardPoker, 0);
  Begin({"", 0, "Ks Kd Kh", "Kc 4c 2d", "", Fifty({"NO PAIR PLUS", "NO SIX CARD", "PLAY 50", "OK"}), 0}, false);
  ExpectSeen("Four Kings");
  WaitFor("REBET");
  ExpectSeen("Three Kings");
}
