// The drill without a table: which hands it asks, and how it judges answers.
#include <gtest/gtest.h>

#include "Cards.h"
#include "cards/BlackjackHandRanker.h"
#include "games/blackjack/trainer/Drill.h"
#include "games/blackjack/trainer/HouseEdge.h"

using namespace trainer;
using enum BlackjackAction;

namespace {

// A strategy with the same play in every cell.
BlackjackTrainerCorrectAction Always(const std::string& code) {
  // Builds the text that FromText reads: 40 lines, each with an empty label before the first tab
  // and then ten cells.
  std::string text;
  for (int line = 0; line < 40; ++line) {
    for (int cell = 0; cell < 10; ++cell) text += "\t" + code;
    text += "\n";
  }
  return *BlackjackTrainerCorrectAction::FromText(text);
}

TEST(Drill, AsksEachTotalAgainstEachDealerCardOnce) {
  const BlackjackTrainerCorrectAction table = Always("H");
  Random random(1);
  const auto count = [&](HandKinds kinds) { return Drill(table, 0, 1, kinds, random).HandsLeft(); };
  // Ten dealer's values times the totals: hard hands run from 5 to 20, which is 16. Soft ones have
  // 8, from ace and 2 to ace and 9, as ace and ten is a blackjack. Pairs have 10.
  EXPECT_EQ(count({true, false, false}), 160u);
  EXPECT_EQ(count({false, true, false}), 80u);
  EXPECT_EQ(count({false, false, true}), 100u);

  // The hands are drawn at random, so many full drills are run to catch a rare wrong one.
  for (int round = 0; round < 50; ++round) {
    Drill drill(table, 0, 1, {}, random);
    std::map<std::pair<std::string, int>, int> asked;  // kind and total against the dealer's points
    while (drill.HandsLeft() > 0) {
      const Drill::Hand hand = drill.NextHand(random);
      ASSERT_NE(hand[0], hand[1]);
      // Four ids in a row share a rank. A ten with a king is therefore no pair but a hard 20.
      const bool isPair = hand[0] / 4 == hand[1] / 4;
      const int aces = BlackjackHandRanker::CountAce({hand[0], hand[1]});
      const int total = BlackjackHandRanker::GetPointOfCard(hand[0]) + BlackjackHandRanker::GetPointOfCard(hand[1]);
      const std::string kind = isPair ? "pair " : aces > 0 ? "soft " : "hard ";
      EXPECT_EQ(Drill::KindOf(hand), isPair     ? BlackjackTrainerPlayerHandKind::Pair
                                     : aces > 0 ? BlackjackTrainerPlayerHandKind::Soft
                                                : BlackjackTrainerPlayerHandKind::Hard);
      ++asked[{kind + std::to_string(total), BlackjackHandRanker::GetPointOfCard(hand[2])}];
      // Only a right answer uses up a hand. A refused one would keep this loop going forever, so
      // the test stops there.
      ASSERT_TRUE(drill.Answer(Hit));
    }
    // 160 + 80 + 100: as many different questions as hands, so none came twice.
    EXPECT_EQ(asked.size(), 340u);
  }
}

TEST(Drill, ResolvesTheTablesAnswer) {
  // A code of two letters names the wished play and then the one to fall back on. RH surrenders
  // where surrenderKind permits it, and with 0 it becomes a hit.
  const struct {
    const char *code, *hand;
    int surrenderKind;
    BlackjackAction correct;
  } kCases[] = {{"P", "8s 8d 5s", 0, Split},      {"H", "8s 8d 5s", 0, Hit},         {"DH", "6s 5d 5s", 0, Double},
                {"DS", "As 7d 5s", 0, Double},    {"RH", "10s 6d Ks", 1, Surrender}, {"RH", "10s 6d Ks", 0, Hit},
                {"RP", "8s 8d As", 2, Surrender}, {"RP", "8s 8d As", 0, Split},      {"RS", "10s 7d As", 0, Stand}};
  Random random(1);
  for (const auto& each : kCases) {
    const BlackjackTrainerCorrectAction table = Always(each.code);
    const Drill drill(table, each.surrenderKind, 4, {}, random);
    EXPECT_EQ(drill.GetCorrectAction(Cards(each.hand)), each.correct) << each.code << " " << each.surrenderKind;
  }
}

TEST(Drill, OffersASplitForEqualRanksOnly) {
  const BlackjackTrainerCorrectAction table = Always("S");
  Random random(1);
  const Drill drill(table, 2, 4, {}, random);
  // The expected order counts too, since vectors are compared item by item.
  const std::vector<BlackjackAction> tens = {Stand, Hit, Double, Surrender},
                                     pair = {Stand, Hit, Double, Split, Surrender};
  EXPECT_EQ(drill.GetListAction(Cards("10s Kd 5s")), tens);
  EXPECT_EQ(drill.GetListAction(Cards("Ks Kd 5s")), pair);
}

TEST(Drill, AWrongAnswerKeepsTheHand) {
  const BlackjackTrainerCorrectAction table = Always("H");
  Random random(1);
  Drill drill(table, 0, 4, {false, false, true}, random);
  drill.NextHand(random);
  EXPECT_FALSE(drill.Answer(Stand));
  // No action at all is judged as a wrong answer and leaves the count at 100.
  EXPECT_FALSE(drill.Answer(None));
  EXPECT_EQ(drill.HandsLeft(), 100u);
  EXPECT_TRUE(drill.Answer(Hit));
  EXPECT_EQ(drill.HandsLeft(), 99u);
}

TEST(HouseEdge, SumsTheRules) {
  const struct {
    HouseEdgeRules rules;
    const char* text;
  } kCases[] = {
      {{}, "0.66%"},
      {{.table = {.deck = 6}}, "0.64%"},
      {{.table = {.deck = 4}}, "0.58%"},
      {{.table = {.deck = 1, .hit17 = false, .surrenderKind = 1}}, "-0.14%"},
      {{.blackjackPayOutRule = 1}, "2.05%"},
      {{.splitTime = 0, .canResplitAce = true}, "1.23%"},
      {{.table = {.deck = 4}, .blackjackPayOutRule = 1}, "1.97%"},
      {{.table = {.deck = 5, .allowDouble = false, .peekBlackjack = false}, .doubleRule = 3, .canResplitAce = true},
       "0.96%"}};
  for (const auto& each : kCases) EXPECT_EQ(HouseEdgeText(CalculateHouseEdge(each.rules)), each.text);
}

}  // namespace
