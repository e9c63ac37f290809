#include "app/panels/TextPanelWithToggleTabItem.h"

#include "app/show/Animation.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1300, 980}, kTab{404, 84}, kSetTab{330, 76};
// The list of tabs is wider than they are, by its scroll bar.
static constexpr float kGap = 12, kInner = 1220, kTabs = 420;

void TextPanelWithToggleTabItem::Layout(const std::string& heading, std::vector<Set> sets,
                                        std::function<void()> confirmed) {
  _sets = std::move(sets);
  _currentIndex.assign(_sets.size(), 0);
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), heading, kPanel, [this] { Dissmiss(false); });
  float top = kPanel.y / 2 - 116, bottom = 40 - kPanel.y / 2;
  if (confirmed) {
    bottom += 124;
    Build::Push(panel, "OK", {0, bottom - 70}, {340, 108}, std::move(confirmed));
  }
  if (_sets.size() > 1) {
    LayoutSets(panel);
    top -= 100;
  }
  const float y = (top + bottom) / 2, height = top - bottom;
  LayoutTabs(panel, {(kTabs - kInner) / 2, y}, height);

  const Vec2 text{kInner - kTabs - 20, height};
  Build::Plate(panel, {(kInner - text.x) / 2, y}, text, "ui/row");
  _scrollBar = Build::List(panel, {(kInner - text.x) / 2, y}, {text.x - 16, height - 16});
  _textItem = Build::Text(_scrollBar->content, "", {28 - text.x / 2, -20}, 34, kCream, Align::Left, text.x - 64);
  LongText::MakeReadable(_textItem);
}

void TextPanelWithToggleTabItem::LayoutSets(Object* panel) {
  ScrollView* line = Build::List(panel, {0, kPanel.y / 2 - 158}, {kInner, 96}, true);
  float x = kSetTab.x / 2;
  for (const Set& set : _sets) {
    const int index = static_cast<int>(_listTogglesGameIndex.size());
    _listTogglesGameIndex.push_back(RulePanelWithTabItem::Make(line->content, set.caption, {x, 0}, kSetTab,
                                                               [this, index] { OnTabGameItemClick(index); }));
    x += kSetTab.x + kGap;
  }
  line->content->SetSize({x - kGap - kSetTab.x / 2, 96});
}

void TextPanelWithToggleTabItem::LayoutTabs(Object* panel, Vec2 place, float height) {
  _tabs = Build::List(panel, place, {kTabs, height});
  for (const Set& set : _sets) {
    Object* container = Build::Group(_tabs->content, {}, set.caption);
    std::vector<RulePanelWithTabItem*> tabs;
    for (const TabText& tab : set.tabs) {
      const int index = static_cast<int>(tabs.size());
      const float y = -kTab.y / 2 - static_cast<float>(index) * (kTab.y + kGap);
      tabs.push_back(RulePanelWithTabItem::Make(container, tab.caption, {(kTab.x - kTabs) / 2, y}, kTab,
                                                [this, index] { OnTabItemClick(index); }));
    }
    _listToggleContainer.push_back(container);
    _listDoubleToggle.push_back(std::move(tabs));
  }
}

// ---- what is picked

void TextPanelWithToggleTabItem::Init(int index, std::function<void(int)> valueChangeCallBack, int gameIndex) {
  _currentIndex.assign(_sets.size(), 0);
  OnValueChangeCallBack = std::move(valueChangeCallBack);
  ShowSet(gameIndex);
  UpdateTextInfo(index);
}

void TextPanelWithToggleTabItem::ShowSet(int gameIndex) {
  _currentGameIndex = gameIndex;
  for (size_t i = 0; i < _sets.size(); ++i) {
    _listToggleContainer[i]->SetActive(i == VisibleSet());
    if (i < _listTogglesGameIndex.size()) _listTogglesGameIndex[i]->DismissFakeCheckMark();
  }
  if (!_listTogglesGameIndex.empty()) _listTogglesGameIndex[VisibleSet()]->ShowFakeCheckMark();
  const float count = static_cast<float>(_sets[VisibleSet()].tabs.size());
  _tabs->content->SetSize({kTabs, count * (kTab.y + kGap) - kGap});
  _tabs->SetPlace(1);
}

void TextPanelWithToggleTabItem::UpdateTextInfo(int index) {
  const size_t set = VisibleSet(), tab = static_cast<size_t>(index);
  for (RulePanelWithTabItem* item : _listDoubleToggle[set]) item->DismissFakeCheckMark();
  _listDoubleToggle[set][tab]->ShowFakeCheckMark();
  _textItem->SetText(_sets[set].tabs[tab].text);
  _currentIndex[set] = index;
  if (UpdateTextPanel) UpdateTextPanel(index);

  Object* text = _textItem->Owner();
  text->SetSize({text->Size().x, _textItem->TextSize().y});
  _scrollBar->content->SetSize({_scrollBar->content->Size().x, text->Size().y + 40});
  ScrollTo(1);
  if (OnValueChangeCallBack) OnValueChangeCallBack(index);
}

void TextPanelWithToggleTabItem::OnTabItemClick(int index) {
  UpdateTextInfo(index);
}

void TextPanelWithToggleTabItem::OnTabGameItemClick(int index) {
  ShowSet(index);
  UpdateTextInfo(CurrentIndex());
}

// ---- on the screen

void TextPanelWithToggleTabItem::Show(float targetScale) {
  Owner()->SetAsLastSibling();
  Utility::AnimShow(Owner(), {targetScale, targetScale, targetScale});
}

void TextPanelWithToggleTabItem::Dissmiss(bool isNow) {
  isNow ? Owner()->SetActive(false) : Utility::AnimHide(Owner());
}
