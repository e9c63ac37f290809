#include "app/panels/RulePanelWithTabToggleGroupItem.h"

#include "app/texts/LongText.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

static constexpr Vec2 kTab{340, 84};
static constexpr float kGap = 12, kFontSize = 32, kTabs = 356;  // the tabs and their scroll bar

RulePanelWithTabToggleGroupItem* RulePanelWithTabToggleGroupItem::Make(Object* parent,
                                                                       const std::vector<TabText>& sections, Vec2 place,
                                                                       Vec2 size) {
  Object* object = Build::Group(parent, place, "rules");
  object->SetSize(size);
  auto* group = object->Add<RulePanelWithTabToggleGroupItem>();
  ScrollView* tabs = Build::List(object, {(kTabs - size.x) / 2, 0}, {kTabs, size.y});
  float y = -kTab.y / 2;
  for (const TabText& section : sections) {
    const size_t index = group->_listToggles.size();
    const auto clicked = [group, index] { group->ScrollTo(group->_listToggles[index].scrollValueOnEnable); };
    group->_listToggles.push_back(
        {RulePanelWithTabItem::Make(tabs->content, section.caption, {(kTab.x - kTabs) / 2, y}, kTab, clicked), 0});
    y -= kTab.y + kGap;
  }
  tabs->content->SetSize({kTabs, -y - kTab.y / 2 - kGap});
  group->_scrollBar = Build::List(object, {(kTabs + kGap) / 2, 0}, {size.x - kTabs - kGap, size.y});
  group->LayoutText(sections);
  return group;
}

// The sections stand below each other. After the last one the list goes on until it can reach the top.
void RulePanelWithTabToggleGroupItem::LayoutText(const std::vector<TabText>& sections) {
  Object* content = _scrollBar->content;
  const Vec2 window = _scrollBar->Owner()->Size();
  float y = 0;
  std::vector<float> starts;
  for (const TabText& section : sections) {
    starts.push_back(y);
    Build::Heading(content, section.caption, {20 - window.x / 2, -y - 30}, 36)->SetAlign(Align::Left);
    Label* text =
        Build::Text(content, section.text, {20 - window.x / 2, -y - 70}, kFontSize, kCream, Align::Left, window.x - 50);
    LongText::MakeReadable(text);
    text->Owner()->SetSize({window.x - 50, text->TextSize().y});
    y += 70 + text->TextSize().y + 40;
  }
  const float room = starts.empty() ? 0 : starts.back();
  content->SetSize({window.x, room + window.y});
  for (size_t i = 0; i < starts.size(); ++i) {
    _listToggles[i].scrollValueOnEnable = room > 0 ? 1 - starts[i] / room : 1;
    _listToggles[i].scrollValueEnableNoTap = _listToggles[i].scrollValueOnEnable;
    if (i == 0) continue;
    Section& before = _listToggles[i - 1];
    before.scrollValueEnableNoTap = (before.scrollValueOnEnable + _listToggles[i].scrollValueOnEnable) / 2;
  }
  if (!starts.empty()) Mark(0);
}

void RulePanelWithTabToggleGroupItem::ScrollTo(float value) {
  Tween::Value(Owner(), "scroll", _scrollBar->Place(), value, 0.2f, [this](float now) { _scrollBar->SetPlace(now); });
}

void RulePanelWithTabToggleGroupItem::Update() {
  const float place = _scrollBar->Place();
  for (size_t i = 0; i < _listToggles.size(); ++i) {
    if (_listToggles[i].scrollValueEnableNoTap < place) return Mark(i);
  }
}

void RulePanelWithTabToggleGroupItem::Mark(size_t section) {
  _listToggles[_currentFakeItem].tab->DismissFakeCheckMark();
  _listToggles[section].tab->ShowFakeCheckMark();
  _currentFakeItem = section;
}
