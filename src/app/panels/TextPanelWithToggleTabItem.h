// A pop-up with tabs and the text of the one that is picked. The tabs can come in several sets, such as one a game,
// with a line of further tabs to pick the set; each set remembers its tab.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "app/panels/RulePanelWithTabItem.h"
#include "engine/view/Label.h"
#include "engine/view/ScrollView.h"

class TextPanelWithToggleTabItem : public Component {
 public:
  struct Set {
    std::string caption;
    std::vector<TabText> tabs;
  };
  static constexpr int kSingleSet = -1;

  // Builds the panel on its object. With `confirmed` it has an OK button.
  void Layout(const std::string& heading, std::vector<Set> sets, std::function<void()> confirmed = {});

  // Shows a tab of a set, and forgets what was picked in the others.
  virtual void Init(int index, std::function<void(int)> valueChangeCallBack, int gameIndex = kSingleSet);
  virtual void UpdateTextInfo(int index);

  // Shows the text of a tab without picking it.
  void Describe(int index);

  int CurrentIndex() const { return _currentIndex[VisibleSet()]; }
  int CurrentGameIndex() const { return _currentGameIndex; }

  void OnTabItemClick(int index);
  void OnTabGameItemClick(int index);
  void Show(float targetScale = 1);
  void Dissmiss(bool isNow);
  bool IsShowing() const { return Owner()->Active(); }
  void ScrollTo(float value) { _scrollBar->SetPlace(value); }

  // Both hear of the tab that was picked; the first one may still change the text.
  std::function<void(int)> UpdateTextPanel, OnValueChangeCallBack;

 protected:
  Label* _textItem = nullptr;

 private:
  size_t VisibleSet() const { return static_cast<size_t>(std::max(0, _currentGameIndex)); }
  void LayoutSets(Object* panel);
  void LayoutTabs(Object* panel, Vec2 place, float height);
  void ShowSet(int gameIndex);
  void FitText();

  std::vector<Set> _sets;
  ScrollView* _scrollBar = nullptr;
  ScrollView* _tabs = nullptr;
  std::vector<Object*> _listToggleContainer;
  std::vector<std::vector<RulePanelWithTabItem*>> _listDoubleToggle;
  std::vector<RulePanelWithTabItem*> _listTogglesGameIndex;
  std::vector<int> _currentIndex;
  int _currentGameIndex = kSingleSet;
};
