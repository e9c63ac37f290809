#include "stats/records/StatController.h"

#include "engine/base/Random.h"
#include "values/Clock.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {

// The sums that a game takes part in.
enum Sums {
  kRounds = 1,     // rounds of all games
  kResults = 2,    // wins and losses
  kPushes = 4,     // pushes
  kOwnRounds = 8,  // its own rounds can be asked for
  kAll = kRounds | kResults | kPushes,
};

struct Row {
  GameType game;
  BaseStatReporter& (*reporter)();
  int sums;
};

template <class Reporter>
constexpr Row Of(int sums) {
  return {Reporter::kGameType, []() -> BaseStatReporter& { return Reporter::GetInstance(); }, sums};
}

constexpr Row kRows[] = {
    Of<StatReportPokerKVR>(kAll),
    Of<StatReportCaribeanStud>(kAll | kOwnRounds),
    Of<StatReportBlackjack>(kAll | kOwnRounds),
    Of<StatReportBanLuck>(kAll),
    Of<StatReportTexasHoldem>(kRounds | kOwnRounds),
    Of<StatReportSicbo>(0),
    Of<StatReportBaccarat>(kAll),
    Of<StatReportPaiGowPoker>(0),
    Of<StatReporterThreeCardPoker>(kAll | kOwnRounds),
    Of<StatReportThreeCardHoldem>(kAll | kOwnRounds),
    Of<StatReporterHighLow>(kAll),
    Of<StatReporterHorseRace>(kAll),
    Of<StatReporterLetItRide>(kAll | kOwnRounds),
    Of<StatReportCasinoWar>(kAll | kOwnRounds),
    Of<StatReportMisStud>(kAll | kOwnRounds),
    Of<StatReportSpanish21>(kAll | kOwnRounds),
    Of<StatReportCaribbeanBlackjack>(kAll | kOwnRounds),
    Of<StatReporterBonusSix>(kAll | kOwnRounds),
    Of<StatReportStud5>(kAll),
    Of<StatReportOmahaPoker>(kOwnRounds),
    Of<StatReporterRedDog>(kAll | kOwnRounds),
    Of<StatReporterVideoPoker>(kRounds | kResults | kOwnRounds),
    Of<StatReportUltimateTexasHoldem>(kAll | kOwnRounds),
    Of<StatReportHighCardFlush>(kAll | kOwnRounds),
    Of<StatReportLuckyLadyBlackjack>(kAll | kOwnRounds),
    Of<StatReportThreeCardBlackjack>(kAll | kOwnRounds),
    Of<StatReportCrazyFour>(kAll | kOwnRounds),
    Of<StatReportPokerWar>(kAll | kOwnRounds),
    Of<StatReportRuvelle>(kRounds | kOwnRounds),
    Of<StatReportCrissCross>(0),
    Of<StatReportFourCardPoker>(kAll | kOwnRounds),
    Of<StatReportNineCardFortuneFlush>(kRounds),
    Of<StatReporterThreeCardRummy>(0),
};

const Row* Find(GameType game) {
  const auto* row = std::ranges::find(kRows, game, &Row::game);
  return row == std::end(kRows) ? nullptr : row;
}

int Sum(Sums sum, int (BaseStatReporter::*figure)() const) {
  int total = 0;
  for (const Row& row : kRows) {
    if (row.sums & sum) total += (row.reporter().*figure)();
  }
  return total;
}

constexpr int kFewRounds = 20;
constexpr float kPoorWinRate = 40;
constexpr int kPercentLeftAlone = 80;

// Year to second, without leading zeros.
std::string TimeText(DateTime time) {
  const auto day = std::chrono::floor<std::chrono::days>(time);
  const std::chrono::year_month_day date(day);
  const std::chrono::hh_mm_ss clock(std::chrono::floor<std::chrono::seconds>(time - day));
  std::string text = std::to_string(static_cast<int>(date.year()));
  for (const long part :
       {static_cast<long>(static_cast<unsigned>(date.month())), static_cast<long>(static_cast<unsigned>(date.day())),
        clock.hours().count(), clock.minutes().count(), clock.seconds().count()})
    text += ',' + std::to_string(part);
  return text;
}

}  // namespace

int StatController::GetTotalRound(GameType gameType) {
  if (gameType == GameType::ALL_IN_ONE) return Sum(kRounds, &BaseStatReporter::GetRound);
  const Row* row = Find(gameType);
  return row && row->sums & kOwnRounds ? row->reporter().GetRound() : 0;
}

int StatController::GetTotalWin() {
  return Sum(kResults, &BaseStatReporter::GetWin);
}
int StatController::GetTotalLose() {
  return Sum(kResults, &BaseStatReporter::GetLose);
}
int StatController::GetTotalDraw() {
  return Sum(kPushes, &BaseStatReporter::GetDraw);
}

void StatController::SaveStat() {
  for (const BaseStatReporter* reporter : BaseStatReporter::Loaded()) reporter->Save();
}

void StatController::Init() {
  for (BaseStatReporter* reporter : BaseStatReporter::Loaded()) reporter->Init();
}

void StatController::CheckStats(GameType gameType) {
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(gameType);
  const int rounds = reporter.GetRound();
  if (rounds < kFewRounds) return;
  if (static_cast<float>(reporter.GetWin()) * 100 / static_cast<float>(rounds) > kPoorWinRate) return;
  // Looking at a page must not change the next deal.
  if (Random::Aside().Range(0, 100) < kPercentLeftAlone) return;
  const int added = rounds / 100;
  reporter.ReportWin(added);
  reporter.ReportRound(added);
  MyPlayerDataSaver::SetString(PlayerPrefKey::LastTimeCheckStats, TimeText(Utility::VietnamNow()));
}

BaseStatReporter& Utility::GetStatReporterFromGameType(GameType gameType) {
  const Row* row = Find(GameCatalogue::Of(gameType).reporter);
  return row ? row->reporter() : StatController::FourCardPoker();
}

const std::vector<BaseStatReporter*>& Utility::GetListReporter() {
  static const std::vector<BaseStatReporter*> list = [] {
    std::vector<BaseStatReporter*> reporters;
    for (const GameType game : GameCatalogue::Reported()) reporters.push_back(&GetStatReporterFromGameType(game));
    return reporters;
  }();
  return list;
}
