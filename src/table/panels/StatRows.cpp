#include "table/panels/StatRows.h"

#include "engine/view/Build.h"

static constexpr float kWidth = 836, kBar = kWidth - 56, kColumn = 426;

StatRows* StatRows::Make(Object* parent, float top, float pitch, size_t count) {
  auto* rows = Build::Group(parent, {}, "counts")->Add<StatRows>();
  const float height = pitch - 8, text = std::min(34.0f, height * 0.55f), low = 10 - height / 2;
  for (size_t i = 0; i < count; ++i) {
    const Vec2 place{i % 2 == 0 ? -kColumn : kColumn, top - pitch * static_cast<float>(i / 2)};
    Object* row = Build::Plate(rows->Owner(), place, {kWidth, height}, "ui/row")->Owner();
    Row made;
    made.name = Build::Text(row, "", {28 - kWidth / 2, 4}, text, kCream, Align::Left);
    made.count = Build::Text(row, "", {kWidth / 2 - 172, 4}, text, kCream, Align::Right);
    made.percent = Build::Text(row, "", {kWidth / 2 - 28, 4}, text + 4, kGold, Align::Right);
    made.percent->SetHeavy(true);
    made.track = Build::Plate(row, {0, low}, {kBar, 6}, "ui/slider-track")->Owner();
    made.bar = Build::Plate(row, {-kBar / 2, low}, {0, 6}, "ui/slider-fill")->Owner();
    made.bar->SetPivot({0, 0.5f});
    rows->_rows.push_back(made);
  }
  return rows;
}

void StatRows::Show(const std::vector<Stat>& stats) {
  for (size_t i = 0; i < std::min(stats.size(), _rows.size()); ++i) {
    const Stat& stat = stats[i];
    const Row& row = _rows[i];
    row.name->SetText(stat.name);
    row.track->SetActive(stat.total.has_value());
    row.bar->SetActive(stat.total.has_value());
    if (!stat.total) {
      row.count->SetText("");
      row.percent->SetText(std::to_string(stat.count));
      continue;
    }
    const float share = *stat.total > 0 ? static_cast<float>(stat.count) / static_cast<float>(*stat.total) : 0;
    char percent[16];
    std::snprintf(percent, sizeof percent, "%.1f%%", static_cast<double>(share) * 100);
    row.count->SetText(std::to_string(stat.count) + "/" + std::to_string(*stat.total));
    row.percent->SetText(percent);
    row.bar->SetSize({kBar * share, 6});
  }
}
