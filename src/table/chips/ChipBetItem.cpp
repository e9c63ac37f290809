#include "table/chips/ChipBetItem.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "table/chips/ChipSpriteHolder.h"
#include "values/MessengerDefine.h"

static constexpr float kSize = 104;

void ChipBetItem::OnAdd() {
  Owner()->SetSize({kSize, kSize});
  _img = Build::Picture(Owner(), "chips/s1", {}, {kSize, kSize});
  Build::MakeButton(Owner(), [this] { OnClick(); });
}

void ChipBetItem::SetItemBetAmount(const Decimal& amount) {
  _itemBetAmount = amount;
  _img->SetPicture(ChipSpriteHolder::GetChipSprite(amount));
  Owner()->name = "chip " + amount.ToText();
}

void ChipBetItem::OnClick() {
  Object* chip = _img->Owner();
  Tween::Scale(chip, 0.6f, 0.1f).Then([chip] { Tween::Scale(chip, 1, 0.1f); });
  Events::Send(MessengerDefine::ChipBetClick, _itemBetAmount);
}

void ChipBetItem::UpdateAvailabilityStatus(const Decimal& userMoney) {
  Tween::Fade(_img->Owner(), userMoney >= _itemBetAmount ? 1 : 0.5f, 0.35f);
}
