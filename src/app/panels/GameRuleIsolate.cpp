#include "app/panels/GameRuleIsolate.h"

#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1360, 1000};

void GameRuleIsolate::Layout() {
  Build::Mask(Owner(), [this] { OnClickOK(); });
  Object* panel = Build::Panel(Owner(), "", kPanel, [this] { OnClickOK(); });
  _title = Build::Heading(panel, "", {0, kPanel.y / 2 - 58});
  _ruleContentText = LongText::Make(panel, {0, -38}, {kPanel.x - 80, kPanel.y - 156});
}

void GameRuleIsolate::ShowRule() {
  std::string name = Utility::GetGameTitle();
  for (char& letter : name) letter = static_cast<char>(std::toupper(static_cast<unsigned char>(letter)));
  _title->SetText(name);
  Utility::AnimShow(Owner());
  _ruleContentText->SetText(LongText::RulesOf(Utility::GetCurrentGameType()));
}

void GameRuleIsolate::ScrollToBottom() {
  _ruleContentText->ScrollTo(0);
}

void GameRuleIsolate::OnClickOK() {
  Utility::AnimHide(Owner());
}
