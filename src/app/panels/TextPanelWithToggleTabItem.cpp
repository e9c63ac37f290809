#include "app/panels/TextPanelWithToggleTabItem.h"

#include "app/show/Animation.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1300, 980}, kTab{404, 84}, kSetTab{330, 76};
// The list of tabs is wider than they are, by its scroll bar.
static constexpr float kGap = 12, kInner = 1220, kTabs = 420, kText = kInner - kTabs - 20;

static Label* AddText(Object* parent) {
  Label* text = Build::Text(parent, "", {28 - kText / 2, -20}, 34, kCream, Align::Left, kText - 64);
  LongText::MakeReadable(text);
  return text;
}

// What the tabs and the longest of their texts take.
static float HeightOf(const std::vector<TabText>& tabs, Object* parent) {
  float height = static_cast<float>(tabs.size()) * (kTab.y + kGap) - kGap;
  Label* text = AddText(parent);
  for (const TabText& tab : tabs) {
    text->SetText(tab.text);
    height = std::max(height, text->TextSize().y + 100);  // with a heading
  }
  text->Owner()->Destroy();
  return height;
}

void TextPanelWithToggleTabItem::Layout(const std::string& heading, std::vector<Set> sets,
                                        std::function<void()> confirmed) {
  _sets = std::move(sets);
  _currentIndex.assign(_sets.size(), 0);
  Build::Mask(Owner());
  const bool hasSets = _sets.size() > 1;  // and much to read
  const float head = hasSets ? 216 : 116, foot = confirmed ? 164 : 40;
  const float room = kPanel.y - head - foot, height = hasSets ? room : std::min(room, HeightOf(_sets[0].tabs, Owner()));
  const Vec2 size{kPanel.x, head + height + foot};
  Object* panel = Build::Panel(Owner(), heading, size, [this] { Dissmiss(false); });
  if (confirmed) Build::Push(panel, "OK", {0, foot - 70 - size.y / 2}, {340, 108}, std::move(confirmed));
  if (hasSets) LayoutSets(panel);
  const float y = (foot - head) / 2;
  LayoutTabs(panel, {(kTabs - kInner) / 2, y}, height);

  const Vec2 text{kText, height};
  Build::Plate(panel, {(kInner - text.x) / 2, y}, text, "ui/row");
  _scrollBar = Build::List(panel, {(kInner - text.x) / 2, y}, {text.x - 16, height - 16});
  _textItem = AddText(_scrollBar->content);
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
  _currentIndex[set] = index;
  _textItem->SetText(_sets[set].tabs[tab].text);
  if (UpdateTextPanel) UpdateTextPanel(index);
  FitText();
  if (OnValueChangeCallBack) OnValueChangeCallBack(index);
}

void TextPanelWithToggleTabItem::FitText() {
  Object* object = _textItem->Owner();
  object->SetSize({object->Size().x, _textItem->TextSize().y});
  _scrollBar->content->SetSize({_scrollBar->content->Size().x, object->Size().y + 40});
  ScrollTo(1);
}

void TextPanelWithToggleTabItem::Describe(int index) {
  const size_t set = VisibleSet(), tab = static_cast<size_t>(index);
  const TabText& described = _sets[set].tabs[tab];
  _textItem->SetText("<b><color=#e9c46a>" + described.caption + "</color></b>\n" + described.text);
  FitText();
  _tabs->Reveal(_listDoubleToggle[set][tab]->Owner());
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
