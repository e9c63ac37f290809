#include "stats/charts/Charts.h"

#include "app/show/MoneyRunAnimation.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"
#include "values/MoneyText.h"

namespace {
constexpr size_t kSlices = 7, kBars = 6;
constexpr float kOpenSlice = 0.5f;
constexpr float kGap = 1 / 360.0f;  // of the ring, between two slices
// White can be read on each of them.
constexpr Color kPalette[] = {Color::Hex(0xc08c2b), Color::Hex(0x2a9d5c), Color::Hex(0x2f74c4), Color::Hex(0xc23845),
                              Color::Hex(0xd9722c), Color::Hex(0x7f5ac0), Color::Hex(0x667d73)};
static_assert(std::size(kPalette) == kSlices);
constexpr float kRadius = 220, kMiddleOfSlice = 150;

std::string PercentText(float share) {
  char text[32];
  std::snprintf(text, sizeof text, "%.1f%%", static_cast<double>(share) * 100);
  return text;
}

Vec2 Towards(float degrees, float distance) {  // clockwise from the top
  const float angle = degrees * static_cast<float>(M_PI) / 180;
  return {std::sin(angle) * distance, std::cos(angle) * distance};
}
}  // namespace

void Chart::ShowNoData(const std::string& icon, const std::string& caption) {
  _hasData = false;
  Owner()->SetSize({kWide, kLow});
  Build::Picture(Owner(), icon, {-540, 0}, {84, 84})->SetColor(kGold);
  Label* text = Build::Text(Owner(), caption, {-440, 0}, 44, kGold, Align::Left);
  text->SetHeavy(true);
}

// ---- a ring

void PieChartController::OnAdd() {
  _shares = ChartData::Shares(_type, kSlices);
  const std::string caption = ChartData::Caption(_type);
  if (_shares.empty()) return ShowNoData(_icon, caption);
  Object* ring = Build::Group(Owner(), {-395, 0}, "ring");
  _slices = Build::Group(ring);
  Build::Picture(ring, "stats/rim", {});
  Build::Picture(ring, _icon, {}, {84, 84})->SetColor(kGold);
  Build::Text(Owner(), caption, {-110, 206}, 44, kGold, Align::Left)->SetHeavy(true);
  _lines = Build::Group(Owner(), {}, "lines");
}

Task PieChartController::Play() {
  float before = 0;
  for (size_t i = 0; i < _shares.size(); ++i) {
    const PieCharDataModel& share = _shares[i];
    const float y = 138 - 56 * static_cast<float>(i);
    Object* line = Build::Group(_lines, {0, y}, share.name);
    line->SetAlpha(0);
    if (i % 2 == 0) Build::Plate(line, {265, 0}, {730, 52}, "ui/row");
    Build::Picture(line, "ui/circle", {-74, 0}, {30, 30})->SetColor(kPalette[i]);
    Label* name = Build::Text(line, share.name + ":", {-40, 0}, 34, kCream, Align::Left);
    name->SetShrinks(true);
    name->Owner()->SetSize({480, 50});
    Label* value = Build::Text(line, "0", {604, 0}, 36, kCream, Align::Right);
    value->SetHeavy(true);
    Tween::Fade(line, 1, 0.3f);
    value->Owner()->Add<MoneyRunAnimation>(value)->UpdateMoneyValue(share.value);

    Image* slice = Build::Picture(_slices, "stats/disc", {}, {2 * kRadius, 2 * kRadius});
    slice->SetColor(kPalette[i]);
    slice->SetFill(Image::Fill::Radial, 0);
    // The plate shows between two slices.
    const float gap = share.percent > 0.02f && share.percent < 1 ? kGap : 0;
    slice->Owner()->SetRotation({0, 0, -360 * (before + gap / 2)});
    Tween::Value(slice->Owner(), "fill", 0, share.percent - gap, kOpenSlice,
                 [slice](float part) { slice->SetFill(Image::Fill::Radial, part); });
    if (share.percent >= 0.03f) {
      const float middle = 360 * (before + share.percent / 2);
      Label* percent = Build::Text(_slices, PercentText(share.percent), Towards(middle, kMiddleOfSlice), 28, kWhite);
      percent->SetHeavy(true);
      // Along the slice, and never upside down; level where the slice is the whole ring.
      if (share.percent < 1) percent->Owner()->SetRotation({0, 0, middle <= 180 ? 90 - middle : 270 - middle});
      percent->Owner()->SetOrder(2);
      percent->Owner()->SetAlpha(0);
      Tween::Fade(percent->Owner(), 1, 0.3f).Delay(0.3f);
    }
    before += share.percent;
    co_await Seconds(0.1f);
  }
}

// ---- bars

void BarChartUiController::OnAdd() {
  _wins = ChartData::BiggestWins(kBars);
  if (_wins.empty()) return ShowNoData("icons/trophy", "Biggest win: 0");
  Build::Text(Owner(), "Biggest win", {-618, 206}, 44, kGold, Align::Left)->SetHeavy(true);
  _bars = Build::Group(Owner(), {}, "bars");
}

Task BarChartUiController::Play() {
  for (size_t i = 0; i < _wins.size(); ++i) {
    const BarCharDataModel& win = _wins[i];
    Object* line = Build::Group(_bars, {0, 130 - 68 * static_cast<float>(i)}, win.name);
    line->SetAlpha(0);
    Tween::Fade(line, 1, 0.3f);
    Build::Picture(line, PictureOf("games/", win.myGameType), {-588, 0}, {60, 60});
    Label* name = Build::Text(line, win.name, {-544, 0}, 32, kCream, Align::Left);
    name->SetShrinks(true);
    name->Owner()->SetSize({340, 60});
    Object* bar = Build::Plate(line, {-190, 0}, {36, 36}, "ui/white")->Owner();
    bar->Get<Image>()->SetColor(kPalette[i]);
    bar->SetPivot({0, 0.5f});
    bar->SetActive(win.value > 0);
    Tween::Resize(bar, {std::max(640 * win.share, 36.0f), 36}, 0.5f);
    Label* value = Build::Text(line, "0", {618, 0}, 36, kCream, Align::Right);
    value->SetHeavy(true);
    value->Owner()->Add<MoneyRunAnimation>(value)->UpdateMoneyValue(Utility::RoundDecial(win.value, 0));
    co_await Seconds(0.2f);
  }
}

// ---- the list

StatPanelVisualStatController* StatPanelVisualStatController::Make(Object* panel, float high) {
  const float window = high - 140;
  auto* view = Build::Group(panel, {}, "charts")->Add<StatPanelVisualStatController>();
  view->_list = Build::List(view->Owner(), {258, -46}, {1332, window});
  const auto add = [view](auto make) {
    Object* plate = Build::Plate(view->_list->content, {}, {Chart::kWide, Chart::kHigh}, "ui/row")->Owner();
    Chart* chart = make(plate);
    view->_waiting.push_back(chart);
  };
  using enum WinLosePieType;
  add([](Object* plate) { return plate->Add<PieChartController>(TOTAL, "icons/cards"); });
  add([](Object* plate) { return plate->Add<PieChartController>(WIN, "icons/trophy"); });
  add([](Object* plate) { return plate->Add<PieChartController>(LOSE, "icons/down"); });
  add([](Object* plate) { return plate->Add<BarChartUiController>(); });
  float y = 0;
  for (const Chart* chart : view->_waiting) {
    const float height = chart->Owner()->Size().y;
    chart->Owner()->SetPosition({0, y - height / 2});
    y -= height + 16;
  }
  view->_list->content->SetSize({Chart::kWide, -y - 16});
  return view;
}

void StatPanelVisualStatController::Update() {
  const Object* window = _list->Owner();
  const float lowest = window->WorldPosition().y - window->Size().y / 2;
  std::erase_if(_waiting, [lowest](Chart* chart) {
    // A good piece of it can be seen.
    if (chart->Owner()->WorldPosition().y + chart->Owner()->Size().y / 2 - lowest < 120) return false;
    if (chart->HasData()) chart->Run(chart->Play());
    return true;
  });
}
