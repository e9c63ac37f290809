// A little stack of chips that pops up, rises and fades away: it shows an amount in passing.
#pragma once

#include "table/chips/BaseChipController.h"

class ChipBlockPanel : public BaseChipController {
 public:
  explicit ChipBlockPanel(float jumpHeight) : BaseChipController(Places()), _jumpHeight(jumpHeight) {}
  // Hidden until it's asked for. Its place is that of the lowest chip.
  static ChipBlockPanel* Make(Object* parent, const Place& place, float jumpHeight = 120);

  void Show(const Decimal& money);
  void Dismiss() { Owner()->SetActive(false); }

 private:
  Task Rise(Decimal money);

  const float _jumpHeight;
  Vec3 _home;
};
