// The trainer's counts: what an answer counts under, and what is left of them after the game was killed.
#include <gtest/gtest.h>

#include "engine/base/MemoryStore.h"
#include "games/blackjack/trainer/TrainerStats.h"
#include "values/MyPlayerDataSaver.h"

using namespace trainer;
using enum BlackjackAction;
using Kind = BlackjackTrainerPlayerHandKind;

namespace {

class TrainerStatsTest : public testing::Test {
 protected:
  TrainerStatsTest() {
    PreferenceStore::Use(&store);
    stats.Init();
  }
  ~TrainerStatsTest() override { PreferenceStore::Use(nullptr); }

  MemoryStore store;
  BlackjackTrainerStatsController stats;
};

TEST_F(TrainerStatsTest, CountsAnswers) {
  stats.SetDrillReporter({});
  stats.ReportAnswer(Stand, Kind::Hard, true);
  stats.ReportAnswer(Hit, Kind::Hard, false);  // stand was right
  stats.ReportAnswer(None, Kind::Soft, false);
  const BlackjackTrainerStatReporter& drill = stats.GetCurrentDrillReporter();
  EXPECT_EQ(drill.totalHand, 3);
  EXPECT_EQ(drill.GetTotalCorrect(), 1);
  EXPECT_EQ(drill.GetTotalWrong(), 2);
  EXPECT_EQ(drill.Kind(Kind::Hard).total, 2);
  EXPECT_EQ(drill.Kind(Kind::Soft).total, 1);
  EXPECT_EQ(drill.Play(Hit).total, 1);
  EXPECT_EQ(drill.Play(Hit).correct, 0);
  EXPECT_EQ(drill.Play(Stand).total, 1);
  EXPECT_EQ(drill.Play(Stand).correct, 1);
}

TEST_F(TrainerStatsTest, SumsEndAtTheLargestCount) {
  store.SetString("BlackjackTrainerStatIndex", "A;B;");
  for (const char* key : {"A_totalHand", "B_totalHand"}) MyPlayerDataSaver::SetLong(key, INT64_MAX);
  stats.Init();
  EXPECT_EQ(stats.GetAllTimeStat().totalHand, INT64_MAX);
}

// A phone may end the game at any moment, without a word.
TEST_F(TrainerStatsTest, NoAnswerIsLostOrCountedTwice) {
  const TrainerRules first, second{.deck = 1, .surrenderKind = 2};
  stats.SetDrillReporter(first);
  stats.ReportAnswer(Hit, Kind::Pair, true);
  stats.SaveStats();
  stats.SetDrillReporter(second);
  stats.ReportAnswer(Surrender, Kind::Hard, true);
  stats.SetDrillReporter(first);
  stats.ReportAnswer(Hit, Kind::Pair, true);
  stats.ReportAnswer(Double, Kind::Soft, false);
  EXPECT_EQ(stats.GetCurrentSession().totalHand, 4);
  EXPECT_EQ(stats.GetAllTimeStat().totalHand, 4);

  BlackjackTrainerStatsController later;
  later.Init();
  EXPECT_EQ(later.GetCurrentSession().totalHand, 0);
  EXPECT_EQ(later.GetAllTimeStat().totalHand, 4);
  EXPECT_EQ(later.GetAllTimeStat().Play(Hit).correct, 2);
  EXPECT_EQ(store.GetString("BlackjackTrainerStatIndex", ""),
            "Deck4_Hit17_Double_NoSurrender_Peek;Deck1_Hit17_Double_Surrender2_Peek;");
  EXPECT_EQ(BlackjackTrainerStatReporter::CreateFromName("Deck4_Hit17_Double_NoSurrender_Peek").Kind(Kind::Pair).total,
            2);

  // The drill that was killed doesn't come back, its counts do.
  later.SetDrillReporter(first);
  later.ReportAnswer(Split, Kind::Pair, true);
  EXPECT_EQ(later.GetCurrentSession().totalHand, 1);
  EXPECT_EQ(later.GetAllTimeStat().totalHand, 5);
}

}  // namespace
