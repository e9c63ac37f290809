// One long text in sections, with a tab for each: a tap scrolls to its section, and the mark follows the section in
// view.
#pragma once

#include <vector>

#include "app/panels/RulePanelWithTabItem.h"
#include "engine/view/ScrollView.h"

class RulePanelWithTabToggleGroupItem : public Component {
 public:
  static RulePanelWithTabToggleGroupItem* Make(Object* parent, const std::vector<TabText>& sections, Vec2 place,
                                               Vec2 size);
  void Update() override;

 private:
  struct Section {
    RulePanelWithTabItem* tab;
    float scrollValueOnEnable;         // where it starts: 1 is the top of the text, 0 its end
    float scrollValueEnableNoTap = 0;  // above this it's the one in view
  };
  void LayoutText(const std::vector<TabText>& sections);
  void ScrollTo(float value);
  void Mark(size_t section);

  ScrollView* _scrollBar = nullptr;
  std::vector<Section> _listToggles;
  size_t _currentFakeItem = 0;
};
