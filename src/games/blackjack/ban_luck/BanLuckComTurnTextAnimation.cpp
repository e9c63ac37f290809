#include "games/blackjack/ban_luck/BanLuckComTurnTextAnimation.h"

namespace ban_luck {

void BanLuckComTurnTextAnimation::AnimWaiting() {
  Owner()->SetActive(true);
  StopTasks();
  Run(AnimateWaitingPlayer());
}

Task BanLuckComTurnTextAnimation::AnimateWaitingPlayer() {
  auto* label = Owner()->Get<Label>();
  for (size_t dots = 0;; dots = (dots + 1) % 4) {
    label->SetText(_defaultText + std::string(dots, '.'));
    co_await Seconds(0.25f);
  }
}

}  // namespace ban_luck
