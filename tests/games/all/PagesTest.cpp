// What the statistics pages and the charts say of the records behind them.
#include "games/holdem/ultimate/UltimateStats.h"
#include "services/Online.h"
#include "stats/charts/ChartData.h"
#include "stats/edition/PromotedGames.h"
#include "stats/panel/StatPages.h"
#include "stats/records/StatController.h"

class PagesTest : public Online {
 protected:
  PagesTest() { StatController::Init(); }
  static std::string Names(const StatPage& page) {
    std::string names;
    for (const StatRow& row : page.rows) names += row.name;
    return names;
  }
};

TEST_F(PagesTest, RowsOfTheCollection) {
  StatController::Record(GameType::BLACKJACK).ReportRound(40);
  StatController::Record(GameType::BLACKJACK).ReportWin(10);
  StatController::Record(GameType::BACCARAT).ReportRound(160);
  const StatPage page = StatPages::OfCollection(GameType::BLACKJACK);
  EXPECT_EQ(Names(page), "Hands: Wins: Losses: Pushes: Biggest win: Blackjack: Surrender: Busted: ");
  EXPECT_EQ(page.rows[0].Percent(), 20);
  EXPECT_EQ(page.rows[1].Percent(), 25);
  EXPECT_EQ(Names(StatPages::OfCollection(GameType::SICBO)), "Hands: Biggest bet: Biggest win: ");
  EXPECT_EQ(StatPages::OfCollection(GameType::WAR).rows[1].Percent(), 0) << "nothing played";
  EXPECT_EQ(StatPages::OfCollection(GameType::ULTIMATE_TEXAS_HOLDEM).rows.size(), 16u);
  StatController::Record(GameType::OMAHA_POKER).ReportRound(50);
  EXPECT_EQ(StatPages::OfCollection(GameType::OMAHA_POKER).rows[0].Percent(), 20);
}

TEST_F(PagesTest, RowsOfAnEdition) {
  EXPECT_EQ(Names(StatPages::OfEdition(GameType::TEXAS_HOLDEM)),
            "Hands: Wins: Losses: Biggest win: Biggest loss: Folds: Royal flush: ");
  EXPECT_EQ(StatPages::OfEdition(GameType::RUVELLE).rows[0].name, "Bets: ");
  EXPECT_TRUE(StatPages::OfEdition(GameType::OMAHA_POKER).hasLowestHand);
}

TEST_F(PagesTest, FoldedHandsThatAreCountedMakeNoShareLargerThanAll) {
  auto& record = StatController::Record<ultimate::UltimateStats>(GameType::ULTIMATE_TEXAS_HOLDEM);
  record.ReportRound(4);
  record.ReportFold(0);
  record.ReportFold(0);
  record.ReportFold(0);
  for (int hand = 0; hand < 4; ++hand) record.ReportOnePair();
  for (const auto& page : {StatPages::OfCollection, StatPages::OfEdition}) {
    const std::vector<StatRow> rows = page(GameType::ULTIMATE_TEXAS_HOLDEM).rows;
    EXPECT_EQ(std::ranges::max(rows, {}, &StatRow::Percent).Percent(), 100);
  }
}

TEST_F(PagesTest, ARingHasTheLargestSharesAndTheRest) {
  EXPECT_TRUE(ChartData::Shares(WinLosePieType::WIN, 3).empty());
  EXPECT_TRUE(ChartData::BiggestWins(2).empty());
  StatController::Record(GameType::BACCARAT).ReportWin(50);
  StatController::Record(GameType::BAN_LUCK).ReportWin(30);
  StatController::Record(GameType::BLACKJACK).ReportWin(30);
  StatController::Record(GameType::CARIBEAN_POKER).ReportWin(10);
  const auto shares = ChartData::Shares(WinLosePieType::WIN, 3);
  ASSERT_EQ(shares.size(), 3u);
  EXPECT_EQ(shares[0].name + shares[1].name + shares[2].name, "BaccaratBlackjackOther");
  EXPECT_EQ(shares[2].value, 40);
  float whole = 0;
  for (const auto& share : shares) whole += share.percent;
  EXPECT_FLOAT_EQ(whole, 1);
  StatController::Record(GameType::SICBO).ReportWin(80);
  EXPECT_EQ(ChartData::Caption(WinLosePieType::WIN), "Total wins: 200");

  StatController::Record(GameType::BACCARAT).ReportBiggestWin(60);
  StatController::Record(GameType::SICBO).ReportBiggestWin(Decimal::Max());
  const auto wins = ChartData::BiggestWins(2);
  EXPECT_EQ(wins[0].name, "Sic Bo");
  EXPECT_FLOAT_EQ(wins[0].share, 6 / 7.0f);
}

// The list of other games comes from outside.
TEST_F(PagesTest, PromotedGamesAreKeptAndHostileOnesHarmNothing) {
  Edition::IsIsolate = true;
  Open(GameType::KAVARI);
  ASSERT_TRUE(Finish(PromotedGames::InitListGameInfo()));
  const size_t games = PromotedGames::Kept().size();
  EXPECT_EQ(games, 8u);
  EXPECT_EQ(PromotedGames::Kept()[games - 1].name, "Blackjack");
  Cloud().offline = true;
  ASSERT_TRUE(Finish(PromotedGames::InitListGameInfo()));
  EXPECT_EQ(PromotedGames::Kept().size(), games) << "the last good list stays";
  Cloud().offline = false;

  store.SetString("IsolateLastTimeCheckNewGame", "0");
  ServerDataManager::SetData(INT64_MAX, {"Config", "IsolateNewGame", "IsolateNewGameVersion"});
  std::string name = "<<";
  for (int i = 0; i < 30'000; ++i) name += "ế";
  ServerDataManager::SetData(CloudMap{{"name", name},
                                      {"id", "../../x"},
                                      {"avatarUrl", "file:///etc/passwd"},
                                      {"storeUrl", "mailto:a@b.example?attach=/etc/passwd"}},
                             {"Config", "IsolateNewGame", "7"});
  Step(0.2f);
  ASSERT_TRUE(Finish(PromotedGames::InitListGameInfo()));
  EXPECT_EQ(PromotedGames::Kept().size(), games);
  EXPECT_EQ(PromotedGames::Kept()[0].name, name.substr(0, 38)) << "whole letters";
  EXPECT_EQ(PromotedGames::Kept()[0].storeUrl, "");
  EXPECT_TRUE(PromotedGames::Kept()[1].storeUrl.starts_with("https://"));
}
