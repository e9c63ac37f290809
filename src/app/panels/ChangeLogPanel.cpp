#include "app/panels/ChangeLogPanel.h"

#include "app/start/MySceneManager.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1240, 1020}, kButton{440, 108};

void ChangeLogPanel::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "WHAT'S NEW", kPanel);
  _text = LongText::Make(panel, {0, 32}, {kPanel.x - 80, kPanel.y - 274});
  const GameInfo& newest = GameCatalogue::Of(GameCatalogue::kNewest);
  const bool isOpen = World::HasScene(newest.scene), leads = isOpen && Utility::GetCurrentGameType() != newest.type;
  _text->SetText(LongText::Read("changelog") + (isOpen ? "\n\n" + LongText::Read("newgame") : ""));
  const float y = 100 - kPanel.y / 2;
  Build::Push(panel, "OK", {leads ? 240.0f : 0, y}, kButton, [this] { OnClickOK(); });
  if (!leads) return;
  Build::Push(
      panel, "SEE THE NEW GAME", {-240, y}, kButton, [this] { OnClickCheckoutNewGame(); }, "gold");
}

void ChangeLogPanel::Show() {
  Utility::AnimShow(Owner());
}

void ChangeLogPanel::Show(const std::vector<std::string>& versions, const std::vector<std::string>& notes) {
  std::string text;
  for (size_t i = 0; i < std::min(versions.size(), notes.size()); ++i) text += versions[i] + "\n" + notes[i] + "\n \n";
  _text->SetText(text);
  Show();
}

void ChangeLogPanel::OnClickOK() {
  Utility::AnimHide(Owner());
}

void ChangeLogPanel::OnClickCheckoutNewGame() {
  Utility::AnimHide(Owner(), [this] {
    Owner()->SetActive(false);
    MySceneManager::LoadSceneFromGameType(GameCatalogue::kNewest);
  });
}
