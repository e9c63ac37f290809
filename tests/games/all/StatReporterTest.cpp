// The statistics records: what is counted, when it reaches the store, what a reset leaves, and the sums over games.
#include <gtest/gtest.h>

#include <set>

#include "app/player/UserController.h"
#include "engine/base/MemoryStore.h"
#include "engine/base/Random.h"
#include "games/blackjack/ban_luck/BanLuckStats.h"
#include "games/blackjack/lucky_lady/LuckyLadyStats.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "games/holdem/ultimate/UltimateStats.h"
#include "games/house/hi_lo/HighLowStats.h"
#include "games/house/red_dog/RedDogStats.h"
#include "games/house/war/CasinoWarStats.h"
#include "games/paytable/bonus_six/BonusSixStats.h"
#include "games/paytable/video_poker/VideoPokerStats.h"
#include "stats/records/StatController.h"
#include "values/Clock.h"

namespace {

class StatReporterTest : public testing::Test {
 protected:
  StatReporterTest() {
    PreferenceStore::Use(&store);
    StatController::Init();
  }
  ~StatReporterTest() override { PreferenceStore::Use(nullptr); }

  int Stored(const std::string& key) { return store.GetInt(key, -1); }

  MemoryStore store;
};

}  // namespace

TEST_F(StatReporterTest, RoundsReachTheStoreAtOnce) {
  auto& record = StatController::Record<BaseStatReporterPoker>(GameType::KAVARI);
  EXPECT_FALSE(store.Has("StatReportPokerKVR_totalRound")) << "loading writes nothing";
  record.ReportRound(1);
  record.ReportWin(1);
  record.ReportFold(0);
  record.ReportDraw(0);
  record.ReportRoyalFlush();
  record.ReportBiggestWin(250);
  record.ReportBiggestWin(90);
  record.ReportBiggestLose(-40);
  record.ReportBiggestLose(-10);

  BaseStatReporterPoker restarted;
  restarted.ReporterName = "StatReportPokerKVR";
  restarted.Init();
  EXPECT_EQ(restarted.GetRound(), 1);
  EXPECT_EQ(restarted.GetWin(), 1);
  EXPECT_EQ(restarted.GetLose(), 0);
  EXPECT_EQ(restarted.GetFold(), 1);
  EXPECT_EQ(restarted.GetDraw(), 1);
  EXPECT_EQ(restarted.GetRoyalFlushCount(), 1);
  EXPECT_EQ(restarted.GetBiggestWin(), 250);
  EXPECT_EQ(restarted.GetBiggestLose(), -40);
  EXPECT_EQ(store.GetString("StatReportPokerKVR_biggestWin", ""), "250");
}

// A locked phone: the game began without the player's store, and got it later.
TEST_F(StatReporterTest, ARecordThatCouldBeReadOnlyLaterIsNotOverwritten) {
  EXPECT_EQ(StatController::Record(GameType::KAVARI).GetRound(), 0);
  store.SetInt("StatReportPokerKVR_totalRound", 700);
  for (const auto& call : PreferenceStore::wasRead) call();
  StatController::SaveStat();
  EXPECT_EQ(Stored("StatReportPokerKVR_totalRound"), 700);
}

TEST_F(StatReporterTest, CountersWaitForTheSaveWhereTheyShould) {
  StatController::Record<ban_luck::BanLuckStats>(GameType::BAN_LUCK).ReportFiveDragon();
  StatController::Record<ultimate::UltimateStats>(GameType::ULTIMATE_TEXAS_HOLDEM).ReportFlush();
  StatController::Record<paytable::VideoPokerStats>(GameType::VIDEO_POKER).ReportFlush();
  EXPECT_FALSE(store.Has("StatReportBanBan_totalFiveDragon"));
  EXPECT_FALSE(store.Has("StatReporterVideoPoker_totalFlush"));
  EXPECT_EQ(Stored("StatReportUltimateTexasHoldem_totalFlush"), 1);

  StatController::Record<paytable::BonusSixStats>(GameType::BONUS_SIX).ReportInsurrance();
  EXPECT_EQ(Stored("StatReporterBonusSix_insurranceCount"), 1);
  EXPECT_EQ(Stored("StatReporterBonusSix_totalRound"), 0) << "the whole record is saved with it";

  // Every record in use is saved with the player, whichever game is open.
  UserController::GetInstance().Save();
  EXPECT_EQ(Stored("StatReportBanBan_totalFiveDragon"), 1);
  EXPECT_EQ(Stored("StatReporterVideoPoker_totalFlush"), 1);
}

TEST_F(StatReporterTest, ResetKeepsSomeCounters) {
  auto& war = StatController::Record<war::CasinoWarStats>(GameType::WAR);
  war.ReportTie();
  war.ReportRound(3);
  war.ReportRoyalFlush();
  war.ReportBiggestWin(5);
  auto& blackjack = StatController::Record<blackjack::lucky_lady::LuckyLadyStats>(GameType::LUCKY_LADY_BLACKJACK);
  blackjack.ReportBusted();
  blackjack.ReportQheart();
  StatController::SaveStat();

  for (const GameType game : {GameType::WAR, GameType::LUCKY_LADY_BLACKJACK})
    Utility::GetStatReporterFromGameType(game).Reset();
  EXPECT_EQ(war.GetRound() + war.GetRoyalFlushCount(), 0);
  EXPECT_EQ(war.GetBiggestWin(), 0);
  EXPECT_EQ(war.GetTieCount(), 1);
  EXPECT_EQ(Stored("StatReportCasinoWar_totalRoyalFlush"), 0);
  EXPECT_EQ(blackjack.GetBusted(), 0);
  EXPECT_EQ(Stored("StatReportLuckyLadyBlackjack_totalBusted"), 0);
  EXPECT_EQ(blackjack.GetQheartCount(), 1);
}

TEST_F(StatReporterTest, LengthsSpreadsAndStreaksHaveBounds) {
  auto& flush = StatController::Record<flush::FlushLengthStats>(GameType::HIGH_CARD_FLUSH);
  for (const int length : {0, 2, 3, 4, 7, 9}) flush.ReportHighFlush(length);
  EXPECT_EQ(flush.GetFlushCount(2), 0);
  EXPECT_EQ(flush.GetFlushCount(3), 3);
  EXPECT_EQ(flush.GetFlushCount(4), 1);
  EXPECT_EQ(flush.GetFlushCount(7), 2);
  EXPECT_EQ(flush.GetFlushCount(8), 0);
  EXPECT_EQ(Stored("StatReportHighCardFlush_highFlush3"), 3);

  auto& redDog = StatController::Record<red_dog::RedDogStats>(GameType::RED_DOG);
  for (const int spread : {0, 1, 9}) redDog.ReportSpreadCount(spread);
  EXPECT_EQ(redDog.GetSpreadCount(1), 1);
  EXPECT_EQ(redDog.GetSpreadCount(6), 1);

  auto& highLow = StatController::Record<hi_lo::HighLowStats>(GameType::HIGH_LOW);
  for (const int streak : {2, 5, 4}) highLow.ReportHighestStreak(streak);
  EXPECT_EQ(highLow.GetHighestStreak(), 5);
}

TEST_F(StatReporterTest, EachGameHasItsOwnRecord) {
  std::set<std::string> names;
  for (const GameInfo& game : GameCatalogue::All()) {
    const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game.type);
    EXPECT_EQ(record.ReporterType, game.reporter) << game.name;
    names.insert(record.ReporterName);
  }
  EXPECT_GE(names.size(), 33u);
  EXPECT_EQ(names.size(), Utility::GetListReporter().size());
}

TEST_F(StatReporterTest, SumsCoverAllGamesAndHoldTheLargestCounts) {
  for (BaseStatReporter* record : Utility::GetListReporter()) {
    record->ReportRound(INT32_MAX);
    record->ReportRound(1);
    record->ReportWin(2);
  }
  const auto games = static_cast<int64_t>(Utility::GetListReporter().size());
  EXPECT_EQ(StatController::GetTotalRound(GameType::ALL_IN_ONE), games * INT32_MAX);
  EXPECT_EQ(StatController::GetTotalRound(GameType::BLACKJACK), INT32_MAX);
  EXPECT_EQ(StatController::GetTotalWin(), games * 2);
}

TEST_F(StatReporterTest, APoorRecordIsLiftedNowAndThen) {
  Utility::SetUtcClock(
      [] { return std::chrono::sys_days(std::chrono::year(2024) / 3 / 7) + std::chrono::seconds(7505); });
  struct Case {
    int rounds, wins, roundsLater;
  };
  for (const auto& [rounds, wins, roundsLater] : {Case{19, 0, 19}, Case{250, 101, 250}, Case{250, 100, 252}}) {
    auto& record = StatController::Record<blackjack::BlackjackStats>(GameType::BLACKJACK);
    record.Reset();
    record.ReportRound(rounds);
    record.ReportWin(wins);
    for (int tries = 0; tries < 200 && record.GetRound() == rounds; ++tries)
      StatController::CheckStats(GameType::BLACKJACK);
    EXPECT_EQ(record.GetRound(), roundsLater);
    EXPECT_EQ(record.GetWin(), wins + roundsLater - rounds);
  }
  EXPECT_EQ(store.GetString("LastTimeCheckStats", ""), "2024,3,7,9,5,5");
  Utility::SetUtcClock(nullptr);
}
