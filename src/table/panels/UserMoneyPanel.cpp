#include "table/panels/UserMoneyPanel.h"

#include "app/panels/UserMoneyPanelOnClick.h"
#include "app/sound/SoundManager.h"
#include "engine/view/AtEdge.h"
#include "table/panels/AdsTestPanel.h"
#include "values/MoneyText.h"

namespace {
constexpr int kSteps = 10;
constexpr float kInterval = 0.05f;  // seconds
// A small change goes slowly enough to be seen.
constexpr Decimal kSmallStep = Decimal::FromParts(0, 2, 1);

Decimal StepOf(const Decimal& change) {
  const Decimal step = change / kSteps;
  if (step.Abs() < 1) return change > 0 ? kSmallStep : -kSmallStep;
  return step.Round(1);
}
}  // namespace

UserMoneyPanel* UserMoneyPanel::MakeBankroll(Object* parent) {
  const MoneyPill made = MoneyPill::Make(parent, "BANKROLL", -936, 430, "chips/s25");
  Object* pill = made.Plate();
  pill->Add<AtEdge>(Vec2{-1, 1});
  auto* onClick = pill->Add<UserMoneyPanelOnClick>();
  Build::MakeButton(pill, [onClick] { onClick->OnClick(); });
  // A tap brings more chips.
  Object* more = Build::Picture(pill, "ui/circle", {24 - pill->Size().x / 2, -20}, {32, 32})->Owner();
  more->Get<Image>()->SetColor(kGold);
  Build::Picture(more, "icons/plus", {}, {24, 24})->SetColor(kInk);
  return pill->Add<UserMoneyPanel>(made);
}

UserMoneyPanel* UserMoneyPanel::MakeBet(Object* parent) {
  const MoneyPill made = MoneyPill::Make(parent, "BET", -486, 250);
  Object* pill = made.Plate();
  pill->Add<AtEdge>(Vec2{-1, 1});
#ifdef DEVELOPER_BUILD
  auto* test = pill->Add<AdsTestPanel>();
  Build::MakeButton(pill, [test] { test->OnClickTestAdsButton(); });
#endif
  auto* panel = pill->Add<UserMoneyPanel>(made);
  panel->SetMoney(0);
  return panel;
}

void UserMoneyPanel::UpdateMoneyValue(const Decimal& nextValue, bool isWinMoney) {
  Show();
  _count.Stop();
  _currentValue = std::exchange(_nextValue, nextValue);
  if (!Owner()->Active()) return Finish();
  _count = Run(Count(StepOf(_nextValue - _currentValue), isWinMoney));
}

Task UserMoneyPanel::Count(Decimal step, bool isWinMoney) {
  if (isWinMoney) SoundManager::PlayKachingSound();
  const bool isRising = _nextValue > _currentValue;
  if (isRising) _moneyText->SetColor(kGold);
  while (_currentValue != _nextValue) {
    _currentValue += step;
    if (isRising == (_currentValue > _nextValue)) _currentValue = _nextValue;
    Write(_currentValue);
    co_await Seconds(kInterval);
  }
  Finish();
}

void UserMoneyPanel::Finish() {
  _currentValue = _nextValue;
  _moneyText->SetColor(kCream);
  Write(_nextValue);
}

void UserMoneyPanel::Write(const Decimal& money) {
  const Decimal whole = money.Round();
  _moneyText->SetText(_convertKM ? Utility::ConvertToKM(whole) : Utility::ConvertMoneyNormal(whole));
}

void UserMoneyPanel::OnDisable() {
  if (_currentValue != _nextValue) Finish();
}

void UserMoneyPanel::SetMoney(const Decimal& money) {
  _moneyText->SetText(Utility::ConvertMoneyNormal(money));
}
