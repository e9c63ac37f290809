// A button that opens a list of choices, of which some can be greyed out. A tap on a grey one changes nothing, but the
// owner hears of it.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/view/Label.h"

class DropDownPanelController : public Component {
 public:
  static DropDownPanelController* Make(Object* parent, const std::vector<std::string>& items, Vec2 place, Vec2 size);

  // Told of every tap on an item: whether it was one that can be chosen.
  void SetCallBack(std::function<void(bool)> callBack) { _onValueChangedCallBack = std::move(callBack); }

  void OnClickDropDown();
  // Opens the list. Items from `activeIndex` on are grey.
  void Show(int activeIndex);
  void SetActiveIndex(int activeIndex);
  // Closes the list with this choice.
  void SetCurrentIndex(int index);
  int GetCurrentIndex() const { return _currentIndex; }

 private:
  void OnItemClicked(int index);

  struct Item {
    std::string text;
    Object* row;
    bool isEnabled = true;
  };
  std::vector<Item> _listItem;
  Object* _dropDownPanel = nullptr;
  Label* _currentItemText = nullptr;
  int _currentIndex = 0;
  std::function<void(bool)> _onValueChangedCallBack;
};
