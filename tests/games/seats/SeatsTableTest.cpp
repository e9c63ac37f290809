// Hands of the three games, played by script: who acts when, what they may do, and what everybody has in the end.
#include <gtest/gtest.h>

#include "Cards.h"
#include "games/seats/omaha/OmahaPokerRules.h"
#include "games/seats/shared/SeatsTable.h"
#include "games/seats/stud/Stud5Rules.h"
#include "games/seats/texas/TexasHoldemRules.h"

namespace seats {
namespace {

using enum Stud5Action;

// Seat 0 deals the first hand.
template <class Game>
struct HumanDeals : Game {
  int FirstDealer(int) const override { return 0; }
};

const HumanDeals<texas::TexasHoldemRules> kTexas;
const HumanDeals<omaha::OmahaPokerRules> kOmaha;
const stud::Stud5Rules kStud;

struct Start {
  const SeatsRules& rules;
  std::vector<int> stacks;  // before blinds and antes
  SeatsSetup setup = {};
};

// Plays moves such as "1c 2r60 0f | 1x 2b40": seat, then (f)old, (c)all, chec(k), (b)et, (r)aise or (a)ll-in; a bar
// ends the street. The seats must be asked in this order.
class Script {
 public:
  // The cards come in the order of the deal: seat by seat, then the board. Without any, all get the same.
  explicit Script(const Start& start, const std::string& cards = "") : _table(start.rules) {
    SeatsSetup setup = start.setup;
    setup.playerCount = static_cast<int>(start.stacks.size());
    const Ids ids = Cards(cards);
    size_t next = 0;
    EXPECT_TRUE(_table.StartHand(setup, 5000, [&] { return ids.empty() ? 0 : ids.at(next++); }));
    EXPECT_EQ(next, ids.size());
    for (size_t seat = 0; seat < start.stacks.size(); ++seat) {
      const int id = static_cast<int>(seat);
      const Decimal paid = start.rules.traits.hasBlinds ? _table.BetOf(id) : setup.stake;
      _table.Player(id).moneyLeft = start.stacks[seat] - paid;
    }
  }

  void Play(const std::string& moves) {
    static const std::string kLetters = "kcrafb";
    std::istringstream words(moves);
    for (std::string word; words >> word;) {
      if (word == "|") {
        EndStreet();
        continue;
      }
      const int seat = word[0] - '0';
      const auto action = static_cast<Stud5Action>(kLetters.find(word[1]));
      ASSERT_EQ(_table.NextTurn(), seat) << word;
      const auto possible = _table.GetListPossibleAction(seat);
      ASSERT_NE(std::find(possible.begin(), possible.end(), action), possible.end()) << word;
      _table.Act(action, word.size() > 2 ? std::stoi(word.substr(2)) : 0);
    }
  }

  void EndStreet() {
    EXPECT_EQ(_table.NextTurn(), -1) << "somebody has yet to act";
    _returned = _table.CalculatePotEndRound();
    _next = _table.NextRound();
  }

  // Deals and pays what is left of the hand.
  std::vector<Decimal> Finish() {
    do EndStreet();
    while (_next == SeatsTable::Next::Street || _next == SeatsTable::Next::RunOut);
    _table.PayPots();
    std::vector<Decimal> stacks;
    for (const Stud5Player& player : _table.Players()) stacks.push_back(player.moneyLeft);
    return stacks;
  }

  std::string Offer() {
    static constexpr const char* kNames[] = {"check", "call", "raise", "all-in", "fold", "bet"};
    const int seat = _table.NextTurn();
    if (seat < 0) return "nobody";
    std::string text = std::to_string(seat) + ":";
    for (const Stud5Action action : _table.GetListPossibleAction(seat))
      text += std::string(" ") + kNames[static_cast<int>(action)];
    return text;
  }

  SeatsTable& Table() { return _table; }

 private:
  SeatsTable _table;
  SeatsTable::Next _next = SeatsTable::Next::Street;
  Stud5PotPlayer _returned;
};

struct Hand {
  const char* name;
  Start start;
  const char* cards;
  const char* moves;
  std::vector<Decimal> ends;
};

class WholeHand : public testing::TestWithParam<Hand> {};

TEST_P(WholeHand, EndsWithTheseStacks) {
  const Hand& hand = GetParam();
  Script script(hand.start, hand.cards);
  script.Play(hand.moves);
  EXPECT_EQ(script.Finish(), hand.ends);
}

constexpr const char* kAcesKingsQueens = "As Ah Ks Kh Qs Qh 2c 5d 7h 9s Jc";
const SeatsSetup kHighLow{.isHighLow = true};

INSTANTIATE_TEST_SUITE_P(
    Seats, WholeHand,
    testing::Values(
        Hand{"AllFoldToTheBigBlind", {kTexas, {1000, 1000, 1000}}, kAcesKingsQueens, "0f 1f", {1000, 990, 1010}},
        Hand{"TheBestHandWins",
             {kTexas, {1000, 1000, 1000}},
             kAcesKingsQueens,
             "0c 1c 2k | 1b30 2f 0c | 1k 0k | 1k 0k",
             {1070, 950, 980}},
        Hand{"SidePot", {kTexas, {100, 300, 1000}}, kAcesKingsQueens, "0a 1a 2c", {300, 400, 700}},
        Hand{"WhatNobodyCallsComesBack", {kTexas, {1000, 1000, 300}}, kAcesKingsQueens, "0r500 1f 2a", {1310, 990, 0}},
        Hand{"TwoShortOnesAndASidePotWithoutThem",
             {kTexas, {40, 60, 1000, 1000}},
             "As Ah Ks Kh Qs Qh Js Jh 2c 5d 7h 9s 3c",
             "3c 0a 1a 2c 3c | 2b100 3c | 2k 3k | 2k 3k",
             {160, 60, 1040, 840}},
        Hand{"WhoFoldsLeavesTheirMoney",
             {kTexas, {1000, 1000, 1000}},
             kAcesKingsQueens,
             "0r60 1r110 2f 0c | 1b200 0r400 1f",
             {1330, 690, 980}},
        Hand{"TheDealerOfTwoPostsTheBigBlind",
             {kTexas, {1000, 1000}},
             "As Ah Ks Kh 2c 5d 7h 9s Jc",
             "1c 0k | 1k 0b50 1c | 1k 0k | 1k 0k",
             {1070, 930}},
        Hand{"TheKickerDecides",
             {kTexas, {1000, 1000}},
             "As Kh Ac Qh Ad 5d 7h 9s 2c",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {1020, 980}},
        Hand{"TheBoardPlaysForAll",
             {kTexas, {1000, 1000}},
             "2s 3h 2c 3d As Ks Qs Js 10s",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {1000, 1000}},
        // 15 and 8 chips, halved and rounded to even.
        Hand{"AnOddChip",
             {kTexas, {1000, 1000, 1000}, {.stake = 5}},
             "2s 3h 2c 4d 3s 3d As Ks Qs Js 10s",
             "0c 1f 2k | 2k 0k | 2k 0k | 2k 0k",
             {1003, 995, 1003}},
        Hand{"AnAllInCanBeARaise",
             {kTexas, {1000, 1000, 70}},
             kAcesKingsQueens,
             "0r50 1c 2a 0c 1c | 1k 0k | 1k 0k | 1k 0k",
             {1140, 930, 0}},
        Hand{"HighAndLow",
             {kOmaha, {1000, 1000}, kHighLow},
             "As 2s Kd Kc Qs Qc Jd 9d 3h 4d 8c Qh Js",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {1000, 1000}},
        Hand{"OneHandWinsBoth",
             {kOmaha, {1000, 1000}, kHighLow},
             "As 2s Kd Kc Qs Qc Jd 9d 3h 4d 5c 7h 8s",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {1020, 980}},
        Hand{"NoLowHand",
             {kOmaha, {1000, 1000}, kHighLow},
             "As 2s Kd Kc Qs Qc Jd 9d 3h 4d 10c Qh 9h",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {980, 1020}},
        Hand{"OneSuitedCardIsNoFlush",
             {kOmaha, {1000, 1000}},
             "As 2d Kd Kc Qh Qc 6d 9d 3s 4s 8s Qs Jh",
             "1c 0k | 1k 0k | 1k 0k | 1k 0k",
             {980, 1020}},
        Hand{"HalfAPotIsRoundedUp",
             {kOmaha, {1000, 1000, 1000}, {.stake = 5, .isHighLow = true}},
             "As 2s Kd Kc Qs Qc Jd 9d 10s 10h 9c 8h 3h 4d 8c Qh Js",
             "0c 1f 2k | 2k 0k | 2k 0k | 2k 0k",
             {1003, 995, 1003}},
        Hand{"TheHumanOpensEachStreet",
             {kStud, {1000, 1000, 1000}},
             "2s 5h 7s 9c Jd As Ah 4s 6c 8d Ks Kh 3s 10c Qd",
             "0b20 1c 2c | 0k 1b30 2f 0f",
             {970, 1060, 970}},
        Hand{"StudLooksAtKickersToo",
             {kStud, {1000, 1000}},
             "As Ah 7s 9c Jd Ac Ad 7h 9d Qd",
             "0k 1k | 0k 1k | 0k 1k | 0k 1k",
             {990, 1010}},
        Hand{"EqualHandsShareInStud",
             {kStud, {1000, 1000}},
             "As Ah 7s 9c Jd Ac Ad 7h 9d Jh",
             "0k 1k | 0k 1k | 0k 1k | 0b40 1c",
             {1000, 1000}}),
    [](const auto& info) { return std::string(info.param.name); });

struct Question {
  const char* name;
  Start start;
  const char* moves;
  const char* offer;  // to whom, and what
};

class Turn : public testing::TestWithParam<Question> {};

TEST_P(Turn, OffersWhatTheRulesAllow) {
  Script script(GetParam().start);
  script.Play(GetParam().moves);
  EXPECT_EQ(script.Offer(), GetParam().offer);
}

INSTANTIATE_TEST_SUITE_P(
    Seats, Turn,
    testing::Values(
        Question{"AfterTheBigBlind", {kTexas, {500, 500, 500, 500}}, "", "3: fold call raise all-in"},
        Question{"TheBigBlindsOption", {kTexas, {500, 500, 500}}, "0c 1c", "2: check raise"},
        Question{"AFreeBigBlindAfterAFold", {kTexas, {500, 500, 500}}, "0f 1c", "2: fold check raise all-in"},
        Question{"NobodyHasBet", {kTexas, {500, 500, 500}}, "0c 1c 2k |", "1: fold check bet"},
        Question{"TheDealerFolded", {kTexas, {500, 500, 500, 500}}, "3c 0f 1c 2k |", "1: fold check bet"},
        Question{"TheStackIsTheCall", {kTexas, {500, 500, 100}}, "0r100 1c", "2: fold all-in"},
        Question{"TooLittleForARaise", {kTexas, {500, 500, 110}}, "0r100 1c", "2: fold call"},
        Question{"ThreeRaisesAreEnough", {kTexas, {900, 900, 900}}, "0r40 1r60 2r100", "0: fold call"},
        Question{"AnyNumberOnTheRiver",
                 {kTexas, {900, 900, 900}, {.maxRaise = 1}},
                 "0c 1c 2k | 1k 2k 0k | 1k 2k 0k | 1b20 2r40",
                 "0: fold call raise all-in"},
        Question{"NobodyIsLeftToBetAgainst", {kTexas, {500, 500, 100}}, "0f 1r200 2a", "nobody"},
        Question{"OnlyACallAgainstAllIns", {kTexas, {500, 500, 100}}, "0f 1c 2a", "1: fold call"},
        Question{"NoAllInWithAPotLimit", {kOmaha, {500, 500, 500}, {.isPotLimit = true}}, "", "0: fold call raise"},
        Question{"ButForWhoCanNotCall", {kOmaha, {500, 500, 60}, {.isPotLimit = true}}, "0r60 1c", "2: fold all-in"},
        Question{"OneRaiseInStud", {kStud, {500, 500, 500}}, "0b20 1r40", "2: fold call"},
        Question{"AndAnyNumberInTheEnd",
                 {kStud, {500, 500}},
                 "0k 1k | 0k 1k | 0k 1k | 0b20 1r40",
                 "0: fold call raise all-in"}),
    [](const auto& info) { return std::string(info.param.name); });

TEST(SeatsTable, WhoCanNotPayTheBigBlindGetsNoCards) {
  SeatsTable table(kTexas);
  const auto draw = [] { return 0; };
  EXPECT_FALSE(table.StartHand({.stake = 10}, 19, draw));
  EXPECT_TRUE(table.Players().empty());
  EXPECT_TRUE(table.StartHand({.stake = 10}, 20, draw));
}

TEST(SeatsTable, TheDealerMovesOnAndComputersStay) {
  SeatsTable table(kTexas);
  const auto draw = [] { return 0; };
  table.StartHand({.playerCount = 4}, 1000, draw);
  table.Player(1).moneyLeft = 1000;  // a hundred stakes are enough
  table.Player(2).moneyLeft = 999;
  const std::string name = table.GetPlayer(2).name;
  table.StartHand({.playerCount = 4}, 1000, draw);
  EXPECT_EQ(table.DealerSeat(), 1);
  EXPECT_EQ(table.GetPlayer(1).moneyLeft, 1000);
  EXPECT_GE(table.GetPlayer(2).moneyLeft + table.BetOf(2), 2000);
  EXPECT_EQ(table.GetPlayer(2).name, name);
  // With fewer seats the dealer's may be gone.
  table.StartHand({.playerCount = 2}, 1000, draw);
  EXPECT_EQ(table.DealerSeat(), 0);
}

struct Leaving {
  const char* name;
  Start start;
  const char* cards;
  std::vector<std::pair<const char*, Decimal>> steps;  // what is played, and what leaving would bring then
};

class LeavingAHand : public testing::TestWithParam<Leaving> {};

TEST_P(LeavingAHand, FoldsItUnlessTheCardsDecide) {
  Script script(GetParam().start, GetParam().cards);
  for (const auto& [moves, credit] : GetParam().steps) {
    script.Play(moves);
    EXPECT_EQ(script.Table().CreditIfLeft(), credit) << "after " << moves;
  }
}

constexpr const char* kQueensKingsAces = "Qs Qh Ks Kh As Ah 2c 5d 7h 9s Jc";

INSTANTIATE_TEST_SUITE_P(
    Seats, LeavingAHand,
    testing::Values(
        Leaving{"EachStreet",
                {kTexas, {1000, 1000, 1000}},
                kAcesKingsQueens,
                {{"", 0},
                 {"0r50", 0},
                 {"1c 2c", 0},
                 {"| 1k 2b100 0c", 0},
                 {"1f", 0},
                 {"| 2k", 0},
                 {"0k | 2k", 0},
                 {"0k", 350}}},  // the river is over
        Leaving{"ABigBlindThatNobodyHasCalled", {kTexas, {1000, 1000}}, "As Ah Ks Kh 2c 5d 7h 9s Jc", {{"", 0}}},
        Leaving{"ABigBlindWithTheLastChip", {kTexas, {20, 1000}}, "As Ah Ks Kh 2c 5d 7h 9s Jc", {{"", 30}}},
        Leaving{"AllInToTheEnd",
                {kTexas, {100, 1000, 1000}},
                kAcesKingsQueens,
                {{"0a", 130}, {"1c 2c", 300}, {"| 1b200", 300}, {"2f", 300}}},
        Leaving{"AllInWithTheWorstHand",
                {kTexas, {100, 1000, 1000}},
                kQueensKingsAces,
                {{"0a", 80}, {"1c", 0}, {"2c | 1b200 2c", 0}}},
        Leaving{"AgainstAnAllIn", {kTexas, {1000, 300}}, "As Ah Ks Kh 2c 5d 7h 9s Jc", {{"1a", 0}, {"0c", 600}}},
        Leaving{"AllOthersFolded", {kTexas, {1000, 1000, 1000}}, kAcesKingsQueens, {{"0r50 1f 2f", 80}}},
        Leaving{
            "Folded", {kTexas, {1000, 1000, 1000}}, kAcesKingsQueens, {{"0r50 1c 2c | 1b50 2c 0f", 0}, {"| 1k", 0}}},
        Leaving{
            "StudsAnte", {kStud, {1000, 1000}}, "2s 5h 7s 9c Jd As Ah 4s 6c 8d", {{"", 0}, {"0b20", 0}, {"1c", 0}}}),
    [](const auto& info) { return std::string(info.param.name); });

TEST(SeatsTable, ThePotTellsItsSides) {
  Script script({kTexas, {100, 1000, 1000, 1000}});
  script.Play("3c 0a 1c 2c 3f |");
  EXPECT_EQ(script.Table().MainAndSidePots(), (std::vector<Decimal>{320}));
  script.Play("1b200 2c |");
  EXPECT_EQ(script.Table().MainAndSidePots(), (std::vector<Decimal>{320, 400}));
}

TEST(SeatsTable, ARaiseEndsWhereTheOthersDo) {
  Script script({kTexas, {1'000'000, 300, 400, 5000}});
  EXPECT_EQ(script.Table().MostRaise(0), 5000);
  script.Play("3f");
  EXPECT_EQ(script.Table().MostRaise(0), 400);
  EXPECT_EQ(script.Table().MostRaise(1), 300);
}

TEST(OmahaPokerRules, TheFirstRaiseOfferedIsARoundSum) {
  struct Case {
    Decimal least, most, offered;
  };
  for (const Case& each : {Case{347, 1000, 350}, Case{347, 350, 347}, Case{60, 1000, 60}, Case{7, 1000, 7}})
    EXPECT_EQ(kOmaha.FirstOffer(each.least, each.most), each.offered) << each.least;
}

}  // namespace
}  // namespace seats
