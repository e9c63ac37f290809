#include "games/house/horse_race/HorseRaceBetPanel.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/show/Animation.h"
#include "table/rules/BaseGameServer.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/CustomSlider.h"

namespace horse_race {

std::string SuitPicture(CardSuit suit) {
  return std::string("suits/") + "scdh"[static_cast<size_t>(suit)];
}

static std::string Ace(CardSuit suit) {
  return std::string("cards/a") + "scdh"[static_cast<size_t>(suit)];
}

// ---- how it looks

void HorseRaceBetPanel::OnAdd() {
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), "YOUR BET", {1300, 900}, [this] { close(); });
  _tabs = Build::Tabs(_panel, {"ONE HORSE", "SEVERAL HORSES"}, {0, 300}, 1180, [this](int tab) { Open(tab); });
  LayoutOne(_one = Build::Group(_panel));
  LayoutSeveral(_several = Build::Group(_panel));
  _bet = Build::Push(_panel, "BET", {0, -368}, {420, 116}, [this] { bet(); });
  Owner()->SetActive(false);
}

void HorseRaceBetPanel::LayoutOne(Object* page) {
  constexpr Vec2 kField{280, 350};
  for (size_t i = 0; i < kHorses; ++i) {
    const Vec2 at{-441 + 294 * static_cast<float>(i), 60};
    Object* field = Build::Picture(page, "table/cell", at, kField)->Owner();
    field->name = "horse " + std::to_string(i);
    Image* light = Build::Picture(field, "table/cell-light", {}, kField);
    light->SetColor(kGold);
    _lights[i] = light->Owner();
    Build::Picture(field, Ace(HorseRaceRules::kHorses[i]), {0, 36})->Owner()->SetScale(0.9f);
    _onePays[i] = Build::Text(field, "", {0, -138}, 54, kGold);
    _onePays[i]->SetHeavy(true);
    Build::MakeButton(field, [this, i] { Choose(i); });
  }
  _stake = CustomSlider::Make(page, {0, -214}, 1180, 39);
}

void HorseRaceBetPanel::LayoutSeveral(Object* page) {
  for (size_t i = 0; i < kHorses; ++i) {
    const float y = 176 - 128 * static_cast<float>(i);
    Build::Picture(page, "ui/knob", {-545, y}, {100, 100});
    Build::Picture(page, SuitPicture(HorseRaceRules::kHorses[i]), {-545, y}, {62, 62});
    _severalPays[i] = Build::Text(page, "", {-430, y}, 46, kGold);
    _severalPays[i]->SetHeavy(true);
    _stakes[i] = CustomSlider::Make(page, {120, y}, 940, 10);
    _stakes[i]->changed = [this] { Limit(); };
  }
}

// ---- what the player does

void HorseRaceBetPanel::Open(int tab) {
  static constexpr int kLeastMoney[] = {3, 12};
  _one->SetActive(tab == 0);
  _several->SetActive(tab == 1);
  if (!BaseGameServer::CanCover(kLeastMoney[tab])) DialogManager::ShowNotEnoughMoney(kLeastMoney[tab]);
}

void HorseRaceBetPanel::Choose(size_t horse) {
  _chosen = horse;
  for (size_t i = 0; i < kHorses; ++i) _lights[i]->SetActive(i == horse);
}

void HorseRaceBetPanel::Limit() {
  const Decimal money = UserController::GetInstance().BankRoll().Truncate();
  _stake->Init(1, money, _stake->GetCurrentValue());
  Decimal total;
  for (const CustomSlider* stake : _stakes) total += stake->GetCurrentValue();
  const Decimal left = money - total;
  for (CustomSlider* stake : _stakes) {
    stake->Init(0, money, stake->GetCurrentValue());
    stake->LimitTo(stake->GetCurrentValue() + left);
  }
}

void HorseRaceBetPanel::Show(const HorseRaceRules::Race& race) {
  const Decimal money = UserController::GetInstance().BankRoll().Truncate();
  for (size_t i = 0; i < kHorses; ++i) {
    const int pay = HorseRaceRules::GetPayoutOfCount(race.CountOf(HorseRaceRules::kHorses[i]));
    for (Label* label : {_onePays[i], _severalPays[i]}) label->SetText(std::to_string(pay) + ":1");
    _stakes[i]->Init(0, money, 0);
    _stakes[i]->Show();
  }
  _stake->InitThenShow(1, money, 0);
  _tabs->Toggles()[0]->SetSilently(true);
  Choose(0);
  Utility::AnimShow(Owner());
  Open(0);
}

void HorseRaceBetPanel::Hide() {
  Utility::AnimHide(Owner());
}

Bets HorseRaceBetPanel::GetListBet() const {
  if (_one->ActiveSelf()) return {{HorseRaceRules::kHorses[_chosen], _stake->GetCurrentValue()}};
  Bets bets;
  for (size_t i = 0; i < kHorses; ++i) {
    if (_stakes[i]->GetCurrentValue() > 0) bets.emplace_back(HorseRaceRules::kHorses[i], _stakes[i]->GetCurrentValue());
  }
  return bets;
}

void HorseRaceBetPanel::Update() {
  Decimal total;
  for (const auto& [suit, stake] : GetListBet()) total += stake;
  ButtonSets::Priced(_bet, total);
}

}  // namespace horse_race
