#include "games/blackjack/trainer/TrainerStats.h"

#include <sstream>

#include "engine/base/Clamped.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace trainer {

template <class Record, class Visit>
void BlackjackTrainerStatReporter::VisitCounts(Record& record, Visit visit) {
  auto& [hard, soft, pair] = record.kinds;
  auto& [split, hit, stand, twice, surrender] = record.plays;
  visit("_totalHand", record.totalHand);
  visit("_totalSoft", soft.total);
  visit("_totalHard", hard.total);
  visit("_totalPair", pair.total);
  visit("_totalDouble", twice.total);
  visit("_totalHit", hit.total);
  visit("_totalStand", stand.total);
  visit("_totalSplit", split.total);
  visit("_totalSurrender", surrender.total);
  visit("_softCorrect", soft.correct);
  visit("_pairCorrect", pair.correct);
  visit("_hardCorrect", hard.correct);
  visit("_doubleCorrect", twice.correct);
  visit("_hitCorrect", hit.correct);
  visit("_standCorrect", stand.correct);
  visit("_SplitCorrect", split.correct);
  visit("_surrenderCorrect", surrender.correct);
}

BlackjackTrainerStatReporter BlackjackTrainerStatReporter::CreateFromName(const std::string& name) {
  BlackjackTrainerStatReporter record;
  record.ReporterName = name;
  VisitCounts(record, [&](const char* suffix, int64_t& count) { count = MyPlayerDataSaver::GetCount(name + suffix); });
  return record;
}

void BlackjackTrainerStatReporter::Save() const {
  VisitCounts(*this,
              [&](const char* suffix, int64_t count) { MyPlayerDataSaver::SetLong(ReporterName + suffix, count); });
}

void BlackjackTrainerStatReporter::ReportAnswer(BlackjackAction action, BlackjackTrainerPlayerHandKind kind,
                                                bool isCorrect) {
  const auto report = [&](Count& count) {
    count.total = AddClamped(count.total, 1);
    count.correct = AddClamped(count.correct, isCorrect);
  };
  totalHand = AddClamped(totalHand, 1);
  report(kinds[static_cast<size_t>(kind)]);
  if (const auto play = static_cast<size_t>(action); play < plays.size()) report(plays[play]);
}

void BlackjackTrainerStatReporter::AddData(const BlackjackTrainerStatReporter& other) {
  std::vector<int64_t> more;
  VisitCounts(other, [&](const char*, int64_t count) { more.push_back(count); });
  auto next = more.begin();
  VisitCounts(*this, [&](const char*, int64_t& count) { count = AddClamped(count, *next++); });
}

int64_t BlackjackTrainerStatReporter::GetTotalCorrect() const {
  int64_t sum = 0;
  for (const Count& kind : kinds) sum = AddClamped(sum, kind.correct);
  return sum;
}

void BlackjackTrainerStatsController::Init() {
  *this = {};
  std::istringstream index(MyPlayerDataSaver::GetString(PlayerPrefKey::BlackjackTrainerStatIndex, ""));
  for (std::string name; std::getline(index, name, ';');)
    if (!name.empty()) _allTime.push_back(BlackjackTrainerStatReporter::CreateFromName(name));
}

void BlackjackTrainerStatsController::SetDrillReporter(const TrainerRules& rules) {
  SaveStats();
  _drill = {};
  _drill.ReporterName = rules.Name();
  _isDrilling = true;
}

void BlackjackTrainerStatsController::ReportAnswer(BlackjackAction action, BlackjackTrainerPlayerHandKind kind,
                                                   bool isCorrect) {
  _drill.ReportAnswer(action, kind, isCorrect);
  BlackjackTrainerStatReporter stored = Find(_allTime, _drill.ReporterName);
  stored.AddData(_drill);
  stored.Save();
  std::string index;
  for (const auto& record : _allTime) index += record.ReporterName + ";";
  MyPlayerDataSaver::SetString(PlayerPrefKey::BlackjackTrainerStatIndex, index);
  MyPlayerDataSaver::Save();
}

void BlackjackTrainerStatsController::SaveStats() {
  if (!_isDrilling) return;
  _isDrilling = false;
  if (_drill.totalHand == 0) return;
  for (Group* group : {&_session, &_allTime}) Find(*group, _drill.ReporterName).AddData(_drill);
}

BlackjackTrainerStatReporter& BlackjackTrainerStatsController::Find(Group& group, const std::string& name) {
  for (auto& record : group)
    if (record.ReporterName == name) return record;
  group.emplace_back().ReporterName = name;
  return group.back();
}

BlackjackTrainerStatReporter BlackjackTrainerStatsController::Sum(const Group& group) const {
  BlackjackTrainerStatReporter sum;
  for (const auto& record : group) sum.AddData(record);
  if (_isDrilling) sum.AddData(_drill);
  return sum;
}

}  // namespace trainer
