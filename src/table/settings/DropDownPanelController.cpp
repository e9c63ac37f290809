#include "table/settings/DropDownPanelController.h"

#include "engine/view/Build.h"

static constexpr float kPitch = 96, kMostHeight = 5.5f * kPitch;  // a longer list scrolls

DropDownPanelController* DropDownPanelController::Make(Object* parent, const std::vector<std::string>& items,
                                                       Vec2 place, Vec2 size) {
  Object* object = Build::Plate(parent, place, size, "ui/field")->Owner();
  object->name = "drop-down";
  auto* self = object->Add<DropDownPanelController>();
  Build::MakeButton(object, [self] { self->OnClickDropDown(); });
  self->_currentItemText = Build::Text(object, "", {28 - size.x / 2, 0}, 36, kCream, Align::Left);
  Image* arrow = Build::Picture(object, "icons/right", {size.x / 2 - 42, 0}, {36, 36});
  arrow->SetColor(kGold);
  arrow->Owner()->SetRotation({0, 0, -90});

  // Below the button and over all else but dialogs; a tap beside it closes it.
  self->_dropDownPanel = Build::Group(object, {}, "items");
  Object* outside = Build::Group(self->_dropDownPanel, {}, "outside");
  outside->SetSize({4000, 2400});
  Build::MakeButton(outside, [self] { self->_dropDownPanel->SetActive(false); });
  const float whole = kPitch * static_cast<float>(items.size()), height = std::min(whole, kMostHeight) + 16;
  Object* plate =
      Build::Plate(self->_dropDownPanel, {0, -(size.y + height) / 2}, {size.x, height}, "ui/panel")->Owner();
  ScrollView* list = Build::List(plate, {}, {size.x - 8, height - 16});
  list->content->SetSize({size.x - 8, whole});
  float y = -kPitch / 2;
  for (const std::string& text : items) {
    Object* row = Build::Plate(list->content, {0, y}, {size.x - 24, kPitch - 8}, "ui/row")->Owner();
    row->name = text;
    Build::Text(row, text, {40 - size.x / 2, 0}, 36, kCream, Align::Left);
    const int index = static_cast<int>(self->_listItem.size());
    Build::MakeButton(row, [self, index] { self->OnItemClicked(index); });
    self->_listItem.push_back({text, row});
    y -= kPitch;
  }
  self->SetCurrentIndex(0);
  return self;
}

void DropDownPanelController::OnClickDropDown() {
  _dropDownPanel->SetActive(true);
}

void DropDownPanelController::Show(int activeIndex) {
  OnClickDropDown();
  SetActiveIndex(activeIndex);
}

void DropDownPanelController::SetActiveIndex(int activeIndex) {
  for (int i = 0; i < static_cast<int>(_listItem.size()); ++i) {
    Item& item = _listItem[static_cast<size_t>(i)];
    item.isEnabled = i < activeIndex;
    item.row->SetAlpha(item.isEnabled ? 1 : 0.5f);
  }
}

void DropDownPanelController::SetCurrentIndex(int index) {
  _dropDownPanel->SetActive(false);
  _currentItemText->SetText(_listItem[static_cast<size_t>(index)].text);
  _currentIndex = index;
}

void DropDownPanelController::OnItemClicked(int index) {
  const bool isEnabled = _listItem[static_cast<size_t>(index)].isEnabled;
  if (isEnabled) SetCurrentIndex(index);
  if (_onValueChangedCallBack) _onValueChangedCallBack(isEnabled);
}
