#include "games/blackjack/trainer/TrainerPage.h"

namespace trainer {

void TrainerPage::Layout() {
  constexpr Vec2 kSize{1480, 1020};
  AddPanel("", kSize, [this] { Close(); });
  _heading = Build::Heading(_panel, "", {0, kSize.y / 2 - 58});
  _text = LongText::Make(_panel, {0, -38}, {kSize.x - 80, kSize.y - 156});
}

void TrainerPage::Show(const std::string& heading, const std::string& text) {
  _heading->SetText(heading);
  Open();
  _text->SetText(LongText::Read("trainer/" + text));
}

}  // namespace trainer
