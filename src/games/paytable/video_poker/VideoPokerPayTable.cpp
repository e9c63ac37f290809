#include "games/paytable/video_poker/VideoPokerPayTable.h"

#include "app/show/Animation.h"
#include "cards/HandText.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "games/paytable/video_poker/VideoPokerHandNames.h"
#include "games/paytable/video_poker/VideoPokerRules.h"

namespace paytable {

namespace {
constexpr Vec2 kLarge{0, 226}, kLargeSize{1264, 400}, kColumn{-736, 226}, kColumnSize{400, 400}, kLight{152, 384};
constexpr float kRow = 42, kText = 32, kEdge = 30, kFirst = -112, kStep = 160, kFigure = 50;

float RowY(size_t row) {
  return kRow * (4 - static_cast<float>(row));
}
std::string PayOf(size_t row, int credits) {
  return std::to_string(VideoPokerRules::GetPayoutRate(kVideoPokerHands[row].type, credits) * credits);
}
}  // namespace

VideoPokerPayTable* VideoPokerPayTable::Make(Object* parent) {
  return Build::Group(parent, {}, "pay table")->Add<VideoPokerPayTable>();
}

void VideoPokerPayTable::OnAdd() {
  _column = Build::Plate(Owner(), kColumn, kColumnSize)->Owner();
  _column->Add<AtEdge>(Vec2{-1, 0});
  _large = Build::Plate(Owner(), kLarge, kLargeSize)->Owner();
  for (int credits = 1; credits <= VideoPokerRules::kMostCredits; ++credits) {
    const float x = kFirst + kStep * static_cast<float>(credits - 1);
    _lights.push_back(Build::Plate(_large, {x, 0}, kLight, "ui/white"));
    _lights.back()->SetColor(kGreen);
  }
  for (size_t row = 0; row < std::size(kVideoPokerHands); ++row) {
    const auto light = [row](Object* table) {
      Image* plate = Build::Plate(table, {0, RowY(row)}, {table->Size().x - 24, kRow}, "ui/white");
      plate->SetColor(kVideoPokerHands[row].plate);
      return plate->Owner();
    };
    _rows.push_back({light(_large), light(_column)});
  }
  DarkenRows();
  for (int credits = 1; credits <= VideoPokerRules::kMostCredits; ++credits) {
    const float x = kFirst + kStep * static_cast<float>(credits - 1);
    std::vector<Label*> figures;
    for (size_t row = 0; row < std::size(kVideoPokerHands); ++row) {
      figures.push_back(Build::Text(_large, PayOf(row, credits), {x + kFigure, RowY(row)}, kText, kGold, Align::Right));
    }
    _figures.push_back(figures);
  }
  for (size_t row = 0; row < std::size(kVideoPokerHands); ++row) {
    Build::Text(_large, kVideoPokerHands[row].name, {kEdge - kLargeSize.x / 2, RowY(row)}, kText, kCream, Align::Left);
    Build::Text(_column, kVideoPokerHands[row].name, {kEdge - 6 - kColumnSize.x / 2, RowY(row)}, kText, kCream,
                Align::Left);
    _own.push_back(Build::Text(_column, "", {kColumnSize.x / 2 - 24, RowY(row)}, kText, kGold, Align::Right));
  }
  _column->SetActive(false);
}

void VideoPokerPayTable::LightRow(PokerHandType won) {
  const auto* hand = std::ranges::find(kVideoPokerHands, won, &VideoPokerHandName::type);
  const auto row = static_cast<size_t>(hand - kVideoPokerHands);
  for (Object* light : _rows.at(row)) light->SetActive(true);
  _own[row]->SetColor(kCream);
  for (const auto& figures : _figures) figures[row]->SetColor(kCream);
}

void VideoPokerPayTable::DarkenRows() {
  for (const auto& row : _rows) {
    for (Object* light : row) light->SetActive(false);
  }
  for (Label* figure : _own) figure->SetColor(kGold);
  for (size_t i = 0; i < _figures.size(); ++i) {
    for (Label* figure : _figures[i]) figure->SetColor(_lights[i]->Owner()->ActiveSelf() ? kCream : kGold);
  }
}

void VideoPokerPayTable::UpdatePayTable(int credits) {
  for (int i = 0; i < VideoPokerRules::kMostCredits; ++i) _lights[i]->Owner()->SetActive(i == credits - 1);
  DarkenRows();
  for (size_t row = 0; row < _own.size(); ++row) _own[row]->SetText(PayOf(row, credits));
}

void VideoPokerPayTable::ShowForHands(int handCount) {
  DarkenRows();
  // Over the hands nothing shines through.
  _large->Get<Image>()->SetPicture(handCount == 1 ? "ui/plate" : "ui/panel");
  if (handCount > 1) {
    _large->SetActive(false);
  } else if (!_large->ActiveSelf() || _column->ActiveSelf()) {  // hidden, or still fading out
    Utility::AnimShow(_large);
  }
  _column->SetActive(handCount > 1);
}

void VideoPokerPayTable::ToggleSeePays() {
  const bool isLarge = !_column->ActiveSelf();  // they have no room beside each other
  _column->SetActive(isLarge);
  isLarge ? Utility::AnimHide(_large) : Utility::AnimShow(_large);
}

}  // namespace paytable
