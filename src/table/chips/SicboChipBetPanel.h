// A chip picker that keeps one chip chosen, for tables where the player taps the spots: the chosen one glows, and goes
// to whatever spot is tapped. A tap on a chip only tells its value; the table then lets it be chosen.
#pragma once

#include "table/chips/ChipBetPanelController.h"

class SicboChipBetPanelItem : public ChipBetItem {
 public:
  void OnAdd() override;
  void OnClick() override;
  void Update() override;
  bool IsChoosen() const { return _hightLight->ActiveSelf(); }
  void DoSelected();
  void DoUnSelect();

 private:
  Object* _hightLight = nullptr;
};

class SicboChipBetPanel : public ChipBetPanelController {
 public:
  // Its row opens where the chosen chip can be seen.
  void InitListChipBet(const Decimal& userMoney) override;
  // Chooses the chip that was chosen last, in an earlier run as well.
  void InitLastBet();
  // Chooses the chip of this value, and no other.
  void HighlightItem(const Decimal& money);
  // The first chip when none is chosen.
  Decimal GetCurrentSelectedChipBetMoney() const;
  void DoDisable(bool isDisable);
  void DoDisableEffect();

 protected:
  ChipBetItem* MakeItem(Object* object) override { return object->Add<SicboChipBetPanelItem>(); }
  int Chosen() const override;
};
