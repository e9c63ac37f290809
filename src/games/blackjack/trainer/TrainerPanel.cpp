#include "games/blackjack/trainer/TrainerPanel.h"

#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"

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
  _panel = Build::Panel(Owner(), heading, size, close ? WithSound(std::move(close)) : Action());
}

Button* TrainerPanel::AddButton(const std::string& caption, Vec2 place, Vec2 size, Action action,
                                const std::string& color) {
  return Build::Push(_panel, caption, place, size, WithSound(std::move(action)), color);
}

TrainerPanel::Action TrainerPanel::WithSound(Action action) {
  return [action = std::move(action)] {
    SoundManager::PlayButtonTapSound();
    action();
  };
}

}  // namespace trainer
