#include "games/blackjack/trainer/BlackjackTrainerStatResult.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace trainer {

using Stats = BlackjackTrainerStatReporter;
using Kind = BlackjackTrainerPlayerHandKind;

static constexpr Vec2 kRow{836, 76};
static constexpr float kBar = kRow.x - 56;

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

static constexpr StatLine kLines[] = {
    {"Hand played: ", kAll, nullptr},
    {"Accuracy: ", [](const Stats& stats) { return stats.GetTotalCorrect(); }, kAll},
    {"Hard hand: ", kOfKind<Kind::Hard>, kAll},
    {"Hard Accuracy: ", kRightOfKind<Kind::Hard>, kOfKind<Kind::Hard>},
    {"Soft hand: ", kOfKind<Kind::Soft>, kAll},
    {"Soft Accuracy: ", kRightOfKind<Kind::Soft>, kOfKind<Kind::Soft>},
    {"Pair hand: ", kOfKind<Kind::Pair>, kAll},
    {"Pair Accuracy: ", kRightOfKind<Kind::Pair>, kOfKind<Kind::Pair>},
    {"Total Hit: ", kOfPlay<BlackjackAction::Hit>, kAll},
    {"Hit Accuracy: ", kRightOfPlay<BlackjackAction::Hit>, kOfPlay<BlackjackAction::Hit>},
    {"Total Stand: ", kOfPlay<BlackjackAction::Stand>, kAll},
    {"Stand Accuracy: ", kRightOfPlay<BlackjackAction::Stand>, kOfPlay<BlackjackAction::Stand>},
    {"Total Double: ", kOfPlay<BlackjackAction::Double>, kAll},
    {"Double Accuracy: ", kRightOfPlay<BlackjackAction::Double>, kOfPlay<BlackjackAction::Double>},
    {"Total Split: ", kOfPlay<BlackjackAction::Split>, kAll},
    {"Split Accuracy: ", kRightOfPlay<BlackjackAction::Split>, kOfPlay<BlackjackAction::Split>},
    {"Total Surrender: ", kOfPlay<BlackjackAction::Surrender>, kAll},
    {"Surrender Accuracy: ", kRightOfPlay<BlackjackAction::Surrender>, kOfPlay<BlackjackAction::Surrender>},
};

BlackjackTrainerStatResult* BlackjackTrainerStatResult::Make(Object* parent, float top) {
  auto* result = Build::Group(parent, {}, "counts")->Add<BlackjackTrainerStatResult>();
  for (const StatLine& line : kLines) {
    const size_t index = result->_rows.size();
    const Vec2 place{index % 2 == 0 ? -426.0f : 426.0f, top - kPitch * static_cast<float>(index / 2)};
    Object* row = Build::Plate(result->Owner(), place, kRow, "ui/row")->Owner();
    Build::Text(row, line.name, {28 - kRow.x / 2, 4}, 34, kCream, Align::Left);
    Label* count = Build::Text(row, "", {kRow.x / 2 - (line.total ? 172 : 28), 4}, 34, kCream, Align::Right);
    Label* percent = Build::Text(row, "", {kRow.x / 2 - 28, 4}, 38, kGold, Align::Right);
    percent->SetHeavy(true);
    if (line.total) Build::Plate(row, {0, -28}, {kBar, 6}, "ui/slider-track");
    Object* bar = Build::Plate(row, {-kBar / 2, -28}, {0, 6}, "ui/slider-fill")->Owner();
    bar->SetPivot({0, 0.5f});
    result->_rows.push_back({count, percent, bar});
  }
  return result;
}

void BlackjackTrainerStatResult::ShowResult(const Stats& stats) {
  for (size_t i = 0; i < _rows.size(); ++i) {
    const StatLine& line = kLines[i];
    const Row& row = _rows[i];
    const int64_t count = line.count(stats);
    if (!line.total) {
      row.percent->SetText(std::to_string(count));
      continue;
    }
    const int64_t total = line.total(stats);
    const float share = total > 0 ? static_cast<float>(count) / static_cast<float>(total) : 0;
    char percent[16];
    std::snprintf(percent, sizeof percent, "%.1f%%", static_cast<double>(share) * 100);
    row.count->SetText(std::to_string(count) + "/" + std::to_string(total));
    row.percent->SetText(percent);
    row.bar->SetSize({kBar * share, 6});
  }
}

}  // namespace trainer
