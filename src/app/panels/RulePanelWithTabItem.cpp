#include "app/panels/RulePanelWithTabItem.h"

#include "engine/view/Build.h"

RulePanelWithTabItem* RulePanelWithTabItem::Make(Object* parent, const std::string& caption, Vec2 place, Vec2 size,
                                                 std::function<void()> clicked) {
  Toggle* tab = Build::Tab(parent, caption, place, size, nullptr);
  tab->show(false);
  tab->OnChange([tab, clicked = std::move(clicked)](bool on) {
    tab->SetSilently(!on);
    clicked();
  });
  auto* item = tab->Owner()->Add<RulePanelWithTabItem>();
  item->_fakeCheckMark = tab;
  return item;
}
