#include "games/blackjack/trainer/TrainerPanel.h"

#include "app/show/Animation.h"

namespace trainer {

void TrainerPanel::Open() {
  Owner()->SetAsLastSibling();
  Utility::AnimShow(Owner());
}

void TrainerPanel::Close() {
  if (Owner()->ActiveSelf()) Utility::AnimHide(Owner());
}

void TrainerPanel::AddPanel(const std::string& heading, Vec2 size, Action close) {
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), heading, size, std::move(close));
}

Button* TrainerPanel::AddButton(const std::string& caption, Vec2 place, Vec2 size, Action action,
                                const std::string& color) {
  return Build::Push(_panel, caption, place, size, std::move(action), color);
}

}  // namespace trainer
