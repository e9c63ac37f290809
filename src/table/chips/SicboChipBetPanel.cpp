#include "table/chips/SicboChipBetPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr float kDisabled = 0.5f;

static SicboChipBetPanelItem* AsItem(ChipBetItem* item) {
  return static_cast<SicboChipBetPanelItem*>(item);
}

// ---- a chip

void SicboChipBetPanelItem::OnAdd() {
  constexpr Vec2 kGlow{86, 86}, kChip{76, 76};  // so small that the chosen one fits its place in the row
  Image* glow = Build::Picture(Owner(), "ui/ring", {}, kGlow);
  glow->SetColor(kGold);
  _hightLight = glow->Owner();
  _hightLight->SetActive(false);
  ChipBetItem::OnAdd();
  _img->Owner()->SetSize(kChip);
}

void SicboChipBetPanelItem::OnClick() {
  Events::Send(MessengerDefine::ChipBetClick, _itemBetAmount);
}

// Its glow pulses.
void SicboChipBetPanelItem::Update() {
  constexpr double kPulse = 0.7;  // seconds
  if (!IsChoosen() || Build::IsCalm()) return;
  _hightLight->SetAlpha(static_cast<float>(0.75 + 0.25 * std::cos(World::GameTime() / kPulse * 2 * 3.14159265)));
}

void SicboChipBetPanelItem::DoSelected() {
  if (IsChoosen()) return;
  _hightLight->SetActive(true);
  Owner()->SetScale(1.3f);
}

void SicboChipBetPanelItem::DoUnSelect() {
  _hightLight->SetActive(false);
  Owner()->SetScale(1);
}

// ---- the row

void SicboChipBetPanel::InitListChipBet(const Decimal& userMoney) {
  InitLastBet();
  ChipBetPanelController::InitListChipBet(userMoney);
}

void SicboChipBetPanel::InitLastBet() {
  constexpr int kFirst = 1;
  HighlightItem(MyPlayerDataSaver::GetInt(PlayerPrefKey::SicboLastBet, kFirst));
  if (Chosen() < 0) HighlightItem(kFirst);  // there's none like it
}

void SicboChipBetPanel::HighlightItem(const Decimal& money) {
  for (ChipBetItem* item : _listChipBet) {
    item->ItemBetAmount() == money ? AsItem(item)->DoSelected() : AsItem(item)->DoUnSelect();
  }
}

int SicboChipBetPanel::Chosen() const {
  const auto chosen = std::ranges::find_if(_listChipBet, [](ChipBetItem* item) { return AsItem(item)->IsChoosen(); });
  return chosen == _listChipBet.end() ? -1 : static_cast<int>(chosen - _listChipBet.begin());
}

Decimal SicboChipBetPanel::GetCurrentSelectedChipBetMoney() const {
  return _listChipBet[static_cast<size_t>(std::max(0, Chosen()))]->ItemBetAmount();
}

void SicboChipBetPanel::DoDisable(bool isDisable) {
  Tween::KillAll(Owner());
  Owner()->SetAlpha(isDisable ? kDisabled : 1);
}

void SicboChipBetPanel::DoDisableEffect() {
  Tween::Fade(Owner(), kDisabled, 0.5f);
}
