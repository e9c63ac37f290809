/*
 * Builds a row of a statistics page and lets its figures grow from nought to their end within a
 * second. Make places the labels and, for a share, the bar, then starts Count, which takes a step
 * each frame and writes the exact figures at the end. Shares are drawn through ShowShare, other
 * kinds straight into the right-hand label.
 */
#include "stats/panel/StatInfoItem.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "values/MoneyText.h"

// Count and ShowShare use the elapsed seconds directly as the fraction done, which holds only
// while this is 1.
static constexpr float kSeconds = 1;  // of the count

StatInfoItem* StatInfoItem::Make(Object* parent, const StatRow& row, Vec2 place, Vec2 size, bool isSlim) {
  Object* plate = Build::Plate(parent, place, size, "ui/row")->Owner();
  plate->name = row.name;
  auto* item = plate->Add<StatInfoItem>();
  plate->Add<TouchArea>();  // a finger that scrolls finds no gap
  // A heading leaves before any figure label exists, so Count must not be started for it.
  if (row.kind == StatRow::Heading) return Build::Heading(plate, row.name, {}, 32), item;
  item->_row = row;
  const float half = size.x / 2, middle = isSlim && row.kind == StatRow::Share ? 5 : 0;
  // The text is 0.46 of the height within limits: a row 70 high gets 32.2, one of 58 gets 28.
  const float large = std::clamp(size.y * 0.46f, 28.0f, 36.0f);
  Label* name = Build::Text(plate, row.name, {26 - half, middle}, large, kCream, Align::Left);
  name->SetShrinks(true);
  item->_percent = Build::Text(plate, "", {half - 28, middle}, large * 1.1f, kGold, Align::Right);
  item->_percent->SetHeavy(true);
  if (row.kind == StatRow::Share) {
    // The count has what the name leaves free.
    const float end = size.x - 200;
    name->Owner()->SetSize({isSlim ? end - 26 - 210 : 250, size.y});
    name->SetWraps(isSlim && size.y > 96);
    item->_count = Build::Text(plate, "", {end - half, middle}, large, kCream, Align::Right);
    item->_count->SetShrinks(true);
    // Needs the name's final size and wrapping, set above. With a slim row of 662 and a name 150
    // wide, the count gets 462 - 26 - 150 - 16 = 270.
    item->_count->Owner()->SetSize({isSlim ? end - 26 - name->TextSize().x - 16 : 290, size.y});
    const Vec2 bar = isSlim ? Vec2{size.x - 52, 6} : Vec2{530, 16};
    const Vec2 from = isSlim ? Vec2{26 - half, 9 - size.y / 2} : Vec2{-376, 0};
    Object* track = Build::Plate(plate, from + Vec2{bar.x / 2, 0}, bar, "ui/slider-track")->Owner();
    track->SetAlpha(0.35f);
    item->_bar = Build::Plate(plate, from, {bar.y, bar.y}, "ui/slider-fill")->Owner();
    // Held at its left end, the fill grows to the right. Its place is therefore the left end of
    // the track, whereas the track is placed by its middle.
    item->_bar->SetPivot({0, 0.5f});
    item->_barLength = bar.x;
  } else {
    name->Owner()->SetSize({size.x * 0.6f, size.y});
  }
  item->Run(item->Count());
  return item;
}

void StatInfoItem::ShowShare(float elapsed) {
  const float share = std::min(elapsed, 1.0f);
  // Cuts off fractions. For 40 of 100 the text is "10/50" after a quarter of a second and "20/100"
  // after half.
  const auto part = [](int64_t whole, float of) {
    return static_cast<int64_t>(whole * static_cast<double>(std::min(of, 1.0f)));
  };
  // The total is there when the count is half way.
  _count->SetText(std::to_string(part(_row.count, share)) + "/" + std::to_string(part(_row.total, share * 2)));
  const float full = std::clamp(_row.Percent() / 100, 0.0f, 1.0f) * _barLength;
  _bar->SetActive(_row.count > 0);
  // The fill is never shorter than it is high, so a count of nought has to hide it instead.
  _bar->SetSize({std::max(full * Eased(Ease::OutQuad, share), _bar->Size().y), _bar->Size().y});
}

Task StatInfoItem::Count() {
  const bool isMoney = _row.kind == StatRow::Money;
  for (float elapsed = 0; elapsed < kSeconds; elapsed += World::RealDelta()) {
    if (_row.kind == StatRow::Share) {
      ShowShare(elapsed);
    } else {
      const Decimal now = Utility::RoundDecial(_row.value * Decimal(elapsed), 0);
      _percent->SetText(isMoney ? Utility::ConvertMoneyNormal(now) : now.ToText());
    }
    co_await NextFrame();
  }
  // The loop ends without having drawn the full second, so the end values are written here from
  // the row itself. Money also changes its format at this point.
  if (_row.kind == StatRow::Share) {
    ShowShare(1);
    _count->SetText(std::to_string(_row.count) + "/" + std::to_string(_row.total));
    char text[32];
    std::snprintf(text, sizeof text, "%.1f%%", static_cast<double>(_row.Percent()));
    _percent->SetText(_row.total ? text : "0%");
  } else {
    const Decimal whole = Utility::RoundDecial(_row.value, 0);
    _percent->SetText(isMoney ? Utility::ConvertToKM(whole) : whole.ToText());
  }
}
