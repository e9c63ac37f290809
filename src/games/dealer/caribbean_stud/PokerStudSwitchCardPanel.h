// Oasis: the player's hand itself becomes the choice of cards to switch. The table goes dark; a tapped card steps out
// of the row and gets a mark, and a second tap brings it back. A line tells what it costs.
#pragma once

#include "app/cards/CardView.h"
#include "engine/view/Label.h"

struct TableFrame;

namespace dealer {

class PokerStudSwitchCardPanel : public Component {
 public:
  using Cards = std::vector<CardView*>;

  static PokerStudSwitchCardPanel* Make(const TableFrame& frame);

  // The player chooses among `cards`; `lit` stay in the light as well.
  void Show(const Cards& cards, const std::vector<Object*>& lit);
  // The cards lie as before; those to be switched stay dark.
  void Dismiss();
  // Those to be switched, in the order of the hand.
  std::vector<int> GetListSwitchCardID() const;
  // After every tap on a card.
  std::function<void()> changed;

 private:
  struct Item {
    CardView* card;
    Object *keep, *away;  // its marks
    float home;           // its height in the row
    bool willKeep = true;
  };
  void OnToggle(size_t index);
  void UpdateStatus(Item& item);
  void UpdateText();

  std::vector<Item> _items;
  std::vector<Object*> _lit;
  Object* _shade = nullptr;
  Object* _line = nullptr;
  Label* _textFee = nullptr;
};

}  // namespace dealer
