#include "games/blackjack/trainer/BlackjackTrainerStatResult.h"

#include "engine/view/Build.h"

namespace trainer {

using Stats = BlackjackTrainerStatReporter;
using Kind = BlackjackTrainerPlayerHandKind;

// A count and what it's a part of.
struct StatLine {
  const char* name;
  int64_t (*count)(const Stats&);
  int64_t (*total)(const Stats&);
};

template <Kind kKind>
static constexpr auto kOfKind = [](const Stats& stats) { return stats.Kind(kKind).total; };
template <Kind kKind>
static constexpr auto kRightOfKind = [](const Stats& stats) { return stats.Kind(kKind).correct; };
template <BlackjackAction kPlay>
static constexpr auto kOfPlay = [](const Stats& stats) { return stats.Play(kPlay).total; };
template <BlackjackAction kPlay>
static constexpr auto kRightOfPlay = [](const Stats& stats) { return stats.Play(kPlay).correct; };
static constexpr auto kAll = [](const Stats& stats) { return stats.totalHand; };

// Behind the first one in pairs: how many there were, and how many of them right.
static constexpr StatLine kLines[] = {
    {"Hands played: ", kAll, nullptr},
    {"Accuracy: ", [](const Stats& stats) { return stats.GetTotalCorrect(); }, kAll},
    {"Hard hands: ", kOfKind<Kind::Hard>, kAll},
    {"Hard accuracy: ", kRightOfKind<Kind::Hard>, kOfKind<Kind::Hard>},
    {"Soft hands: ", kOfKind<Kind::Soft>, kAll},
    {"Soft accuracy: ", kRightOfKind<Kind::Soft>, kOfKind<Kind::Soft>},
    {"Pairs: ", kOfKind<Kind::Pair>, kAll},
    {"Pair accuracy: ", kRightOfKind<Kind::Pair>, kOfKind<Kind::Pair>},
    {"Hits: ", kOfPlay<BlackjackAction::Hit>, kAll},
    {"Hit accuracy: ", kRightOfPlay<BlackjackAction::Hit>, kOfPlay<BlackjackAction::Hit>},
    {"Stands: ", kOfPlay<BlackjackAction::Stand>, kAll},
    {"Stand accuracy: ", kRightOfPlay<BlackjackAction::Stand>, kOfPlay<BlackjackAction::Stand>},
    {"Doubles: ", kOfPlay<BlackjackAction::Double>, kAll},
    {"Double accuracy: ", kRightOfPlay<BlackjackAction::Double>, kOfPlay<BlackjackAction::Double>},
    {"Splits: ", kOfPlay<BlackjackAction::Split>, kAll},
    {"Split accuracy: ", kRightOfPlay<BlackjackAction::Split>, kOfPlay<BlackjackAction::Split>},
    {"Surrenders: ", kOfPlay<BlackjackAction::Surrender>, kAll},
    {"Surrender accuracy: ", kRightOfPlay<BlackjackAction::Surrender>, kOfPlay<BlackjackAction::Surrender>},
};

BlackjackTrainerStatResult* BlackjackTrainerStatResult::Make(Object* parent, float top) {
  auto* result = Build::Group(parent)->Add<BlackjackTrainerStatResult>();
  result->_rows = StatRows::Make(result->Owner(), top, kPitch, std::size(kLines));
  return result;
}

void BlackjackTrainerStatResult::ShowResult(const Stats& stats) {
  std::vector<StatRows::Stat> rows;
  for (const StatLine& line : kLines) {
    rows.push_back({line.name, line.count(stats)});
    if (line.total) rows.back().total = line.total(stats);
  }
  _rows->Show(rows);
}

void TrainerRecord::AddRows(StatPage& page) const {
  BlackjackTrainerStatsController stored;
  stored.Init();
  const Stats stats = stored.GetAllTimeStat();
  page.Number(kLines[0].name, static_cast<int>(kLines[0].count(stats)));
  for (size_t i = 1; i < std::size(kLines); i += 2) {
    page.base = kLines[i].total(stats);
    page.Share(kLines[i].name, kLines[i].count(stats));
  }
}

}  // namespace trainer
