// A chip of the picker. A tap tells its value to the table, which decides whether the player can afford it.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Widgets.h"

class ChipBetItem : public Component {
 public:
  void OnAdd() override;
  void SetItemBetAmount(const Decimal& amount);
  const Decimal& ItemBetAmount() const { return _itemBetAmount; }
  virtual void OnClick();
  // Dims the chip when the player has less than its value.
  void UpdateAvailabilityStatus(const Decimal& userMoney);
  float Alpha() const { return _img->Owner()->Alpha(); }
  void SetAlpha(float alpha) { _img->Owner()->SetAlpha(alpha); }

 protected:
  Image* _img = nullptr;
  Decimal _itemBetAmount;
};
