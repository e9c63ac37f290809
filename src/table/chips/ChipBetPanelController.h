// The chip picker: a row of chips to bet with, which scrolls to those that suit the player's money. A tapped chip sends
// ChipBetClick with its value. Chips that the player can't afford are dimmed, but may be tapped.
#pragma once

#include "engine/base/Place.h"
#include "engine/view/Build.h"
#include "table/chips/ChipBetItem.h"

class ChipBetPanelController : public Component {
 public:
  // At the bottom of the table, beside the buttons.
  template <class Panel = ChipBetPanelController>
  static Panel* Make(Object* parent) {
    return Build::Group(parent, kPlace, "chip picker")->Add<Panel>();
  }

  void OnAdd() override;
  void OnEnable() override;
  void OnDisable() override;

  // The chips that suit this money appear one by one. They take no taps meanwhile, since the table doesn't listen yet.
  virtual void InitListChipBet(const Decimal& userMoney);
  virtual void Show();
  void Dissmiss() { Owner()->SetActive(false); }
  // Dims what costs more than `userMoney`. The row scrolls when it's asked to, or when the last chip picked is too
  // dear. One that is just opening stands there at once, so that no finger meets another chip.
  void UpdateChipBetAvailStatus(const Decimal& userMoney, bool willScroll);
  // Where the picker that is open shows this chip; `otherwise` when it's out of sight.
  static Place PlaceOf(const Decimal& chip, const Place& otherwise);

 protected:
  static constexpr Vec2 kPlace{-299, -455};
  virtual ChipBetItem* MakeItem(Object* object) { return object->Add<ChipBetItem>(); }
  // The place in the row of a chip that must stay in sight; none: -1.
  virtual int Chosen() const { return -1; }

  std::vector<ChipBetItem*> _listChipBet;

 private:
  Task Intro();
  void EndIntro();

  ScrollView* _list = nullptr;
  Decimal _money;  // what the chips are measured by
  inline static Ref<ChipBetPanelController> _open;
  inline static Decimal _lastClickedChipAmount;
};
