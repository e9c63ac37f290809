#include "app/panels/ChangeLogPanel.h"

#include "app/start/MySceneManager.h"
#include "app/texts/LongText.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1240, 960}, kButton{440, 108};

void ChangeLogPanel::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "WHAT'S NEW", kPanel);
  _text = LongText::Make(panel, {0, 36}, {kPanel.x - 80, kPanel.y - 310});
  _text->SetText(LongText::Read("changelog"));
  const float y = 100 - kPanel.y / 2;
  Build::Push(
      panel, "SEE THE NEW GAME", {-240, y}, kButton, [this] { OnClickCheckoutNewGame(); }, "gold");
  Build::Push(panel, "OK", {240, y}, kButton, [this] { OnClickOK(); });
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
    MySceneManager::LoadSceneFromGameType(GameType::NINE_CARD_FORTUNE_FLUSH);
  });
}
