/*
 * Makes the record of a game when it's first asked for, keeps it, and books, sums and saves
 * through it. A table names the class of its record with SetRecord, which must come before the
 * first request, since a record once made isn't replaced. Sums go over the list of all games and
 * so load their records; SaveStat and Init touch the loaded ones alone.
 */
#include "stats/records/StatController.h"

#include "engine/base/Random.h"
#include "values/Clock.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {

// By the scene's name. Filled before the game begins, so it can't be a plain static.
std::map<std::string_view, StatController::Maker>& Makers() {
  static std::map<std::string_view, StatController::Maker> makers;
  return makers;
}

// The getter comes as a member pointer, so that one loop serves rounds, wins, losses and draws.
int64_t Sum(int (BaseStatReporter::*figure)() const) {
  int64_t total = 0;
  for (const BaseStatReporter* record : Utility::GetListReporter()) total += (record->*figure)();
  return total;
}

constexpr int kFewRounds = 20;
// Exactly 40 percent, as 8 wins in 20 rounds, still counts as poor.
constexpr float kPoorWinRate = 40;
constexpr int kPercentLeftAlone = 80;

// Year to second, without leading zeros.
std::string TimeText(DateTime time) {
  // The time is split at midnight; the rest is the time of day, giving a text such as
  // 2024,3,5,14,7,9.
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

int64_t StatController::GetTotalRound(GameType gameType) {
  if (gameType == GameType::ALL_IN_ONE) return Sum(&BaseStatReporter::GetRound);
  return Utility::GetStatReporterFromGameType(gameType).GetRound();
}

int64_t StatController::GetTotalWin() {
  return Sum(&BaseStatReporter::GetWin);
}
int64_t StatController::GetTotalLose() {
  return Sum(&BaseStatReporter::GetLose);
}
int64_t StatController::GetTotalDraw() {
  return Sum(&BaseStatReporter::GetDraw);
}

void StatController::Book(GameType gameType, const char* GameInfo::Results::*result, const Decimal& winMoney) {
  const std::string_view entries = GameCatalogue::Of(gameType).results.*result;
  // Returning here keeps a result that counts nothing from loading the record.
  if (entries.empty()) return;
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(gameType);
  // Each letter counts by itself: "WRB" adds a win and a round and offers winMoney as the biggest
  // win. Other letters do nothing.
  for (const char entry : entries) {
    if (entry == 'W') reporter.ReportWin(1);
    if (entry == 'L') reporter.ReportLose(1);
    // ReportDraw and ReportFold add one to what they're given, hence the 0.
    if (entry == 'D') reporter.ReportDraw(0);
    if (entry == 'F') reporter.ReportFold(0);
    if (entry == 'R') reporter.ReportRound(1);
    if (entry == 'B') reporter.ReportBiggestWin(winMoney);
  }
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
  // Whole hundreds only: 90 wins in 250 rounds become 92 in 252, while fewer than 100 rounds add
  // nothing.
  const int added = rounds / 100;
  reporter.ReportWin(added);
  reporter.ReportRound(added);
  MyPlayerDataSaver::SetString(PlayerPrefKey::LastTimeCheckStats, TimeText(Utility::VietnamNow()));
}

void StatController::SetRecord(const char* scene, Maker maker) {
  // The map keeps a view of the name, not a copy, so the text must last as long as the program, as
  // a literal does.
  Makers()[scene] = maker;
}

BaseStatReporter& Utility::GetStatReporterFromGameType(GameType gameType) {
  static std::map<GameType, std::unique_ptr<BaseStatReporter>> records;
  // The first lookup finds which game's record is used, the second that game's row. Games that
  // share a record thus get the same object.
  const GameInfo& game = GameCatalogue::Of(GameCatalogue::Of(gameType).reporter);
  std::unique_ptr<BaseStatReporter>& record = records[game.type];
  if (!record) {
    const auto maker = Makers().find(game.scene);
    record = maker == Makers().end() ? std::make_unique<BaseStatReporterPoker>() : maker->second();
    record->Open(game);
  }
  return *record;
}

const std::vector<BaseStatReporter*>& Utility::GetListReporter() {
  static const std::vector<BaseStatReporter*> list = [] {
    std::vector<BaseStatReporter*> reporters;
    for (const GameInfo& game : GameCatalogue::All()) {
      // Only the game that owns a record is listed, so a shared record enters the sums once.
      if (game.HasScene() && game.reporter == game.type) reporters.push_back(&GetStatReporterFromGameType(game.type));
    }
    return reporters;
  }();
  return list;
}
