#include "games/pai_gow/PaiGowSidebetPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "values/MoneyText.h"

namespace pai_gow {

static constexpr float kWidth = 406, kRow = 48, kMargin = 16, kTop = 410;

PaiGowSidebetPanel* PaiGowSidebetPanel::Make(Object* parent) {
  Object* edge = Build::Group(parent, {733, kTop});
  edge->Add<AtEdge>(Vec2{1, 1});
  Object* plate = Build::Plate(edge, {}, {kWidth, kRow})->Owner();
  plate->name = "side bets";
  plate->SetPivot({0.5f, 1});
  auto* panel = plate->Add<PaiGowSidebetPanel>();
  for (Row& row : panel->_rows) {
    row.row = Build::Group(plate);
    row.name = Build::Text(row.row, "", {24 - kWidth / 2, 0}, 30, kCream, Align::Left);
    row.sum = Build::Text(row.row, "", {kWidth / 2 - 20, 0}, 32, kGold, Align::Right);
  }
  plate->SetActive(false);
  return panel;
}

void PaiGowSidebetPanel::Show(const std::array<const char*, kBets>& names, const std::array<Decimal, kBets>& stakes) {
  float y = -kMargin / 2 - kRow / 2;
  for (size_t bet = 0; bet < kBets; ++bet) {
    const Row& row = _rows[bet];
    row.row->SetActive(stakes[bet] > 0);
    if (stakes[bet] <= 0) continue;
    row.row->SetPosition({0, y});
    row.name->SetText(names[bet]);
    row.sum->SetText(Utility::ConvertToKM(stakes[bet]));
    row.sum->SetColor(kCream.WithAlpha(0.6f));
    row.sum->SetHeavy(false);
    y -= kRow;
  }
  Owner()->SetSize({kWidth, -y + kMargin / 2 - kRow / 2});
  Owner()->SetActive(true);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, 0.5f * _speed);
}

void PaiGowSidebetPanel::ShowResult(size_t bet, const Decimal& winMoney) {
  Label* result = _rows[bet].sum;
  result->SetHeavy(true);
  result->SetText(winMoney > 0 ? "+" + Utility::ConvertToKM(winMoney) : "LOST");
  result->SetColor(winMoney > 0 ? kGold : kCream.WithAlpha(0.4f));
  result->Owner()->SetAlpha(0);
  Tween::Fade(result->Owner(), 1, 0.5f * _speed);
}

void PaiGowSidebetPanel::Dismiss(bool now) {
  Tween::Fade(Owner(), 0, now ? 0 : 0.5f * _speed).Then([panel = Owner()] { panel->SetActive(false); });
}

}  // namespace pai_gow
