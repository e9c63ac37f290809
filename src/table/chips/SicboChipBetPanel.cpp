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
  Image* glow = Build::Picture(Owner(), "ui/ring", {}, {122, 122});
  glow->SetColor(kGold);
  _hightLight = glow->Owner();
  _hightLight->SetActive(false);
  ChipBetItem::OnAdd();
}

void SicboChipBetPanelItem::OnClick() {
  Events::Send(MessengerDefine::ChipBetClick, _itemBetAmount);
}

void SicboChipBetPanelItem::DoSelected() {
  constexpr float kHalf = 0.35f;  // seconds of one way of its pulse
  if (IsChoosen()) return;
  _hightLight->SetActive(true);
  _hightLight->SetAlpha(1);
  Tween::Fade(_hightLight, 0.5f, kHalf).PingPong(999);
  Owner()->SetScale(1.3f);
}

void SicboChipBetPanelItem::DoUnSelect() {
  Tween::KillAll(_hightLight);
  _hightLight->SetActive(false);
  Owner()->SetScale(1);
}

// ---- the row

void SicboChipBetPanel::InitLastBet() {
  HighlightItem(MyPlayerDataSaver::GetInt(PlayerPrefKey::SicboLastBet, 1));
}

void SicboChipBetPanel::HighlightItem(const Decimal& money) {
  for (ChipBetItem* item : _listChipBet) {
    item->ItemBetAmount() == money ? AsItem(item)->DoSelected() : AsItem(item)->DoUnSelect();
  }
}

Decimal SicboChipBetPanel::GetCurrentSelectedChipBetMoney() const {
  const auto chosen = std::ranges::find_if(_listChipBet, [](ChipBetItem* item) { return AsItem(item)->IsChoosen(); });
  return (chosen == _listChipBet.end() ? _listChipBet.front() : *chosen)->ItemBetAmount();
}

void SicboChipBetPanel::DoDisable(bool isDisable) {
  Tween::KillAll(Owner());
  Owner()->SetAlpha(isDisable ? kDisabled : 1);
}

void SicboChipBetPanel::DoDisableEffect() {
  Tween::Fade(Owner(), kDisabled, 0.5f);
}
