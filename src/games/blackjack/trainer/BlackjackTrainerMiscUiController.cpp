#include "games/blackjack/trainer/BlackjackTrainerMiscUiController.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace trainer {

static constexpr Vec2 kPlace{0, 85}, kBar{260, 20}, kVerdict{700, 92};
static constexpr float kBarStart = 90;

BlackjackTrainerMiscUiController* BlackjackTrainerMiscUiController::Make(Object* parent) {
  auto* made = Build::Group(parent, kPlace, "verdict")->Add<BlackjackTrainerMiscUiController>();
  made->_timePanel = Build::Group(made->Owner(), {}, "clock");
  made->_timeText = Build::Text(made->_timePanel, "", {}, 72);
  made->_timeText->SetHeavy(true);
  for (size_t i = 0; i < 2; ++i) {
    const float side = i == 0 ? -1 : 1;
    const Vec2 start{side * kBarStart, 0}, pivot{i == 0 ? 1.0f : 0.0f, 0.5f};
    Build::Plate(made->_timePanel, start, kBar, "ui/slider-track")->Owner()->SetPivot(pivot);
    made->_bars[i] = Build::Plate(made->_timePanel, start, kBar, "ui/slider-fill")->Owner();
    made->_bars[i]->SetPivot(pivot);
  }
  made->_verdict = Build::Plate(made->Owner(), {0, 12}, kVerdict, "ui/label-green");
  made->_verdictText = Build::Text(made->_verdict->Owner(), "", {}, 52);
  made->_verdictText->SetHeavy(true);
  made->_lateText =
      Build::Text(made->Owner(), "Time is up. The settings give you more, or switch the clock off.", {0, -62}, 30);
  made->DismissAll();
  return made;
}

void BlackjackTrainerMiscUiController::DismissAll() {
  _timePanel->SetActive(false);
  _verdict->Owner()->SetActive(false);
  _lateText->Owner()->SetActive(false);
}

void BlackjackTrainerMiscUiController::ShowTime(float left, float whole) {
  char text[16];
  std::snprintf(text, sizeof text, "%.1f", static_cast<double>(left));
  _timeText->SetText(left > 0 ? text : "0");
  for (Object* bar : _bars) bar->SetSize({kBar.x * left / whole, kBar.y});
}

Task BlackjackTrainerMiscUiController::ShowTimer(float time, std::function<bool()> isRunning) {
  constexpr float kStep = 0.1f;
  _timePanel->SetActive(true);
  const int steps = static_cast<int>(std::lround(time / kStep));
  for (int left = steps; left > 0;) {
    ShowTime(static_cast<float>(left) * kStep, time);
    co_await Seconds(kStep);
    if (isRunning()) --left;
  }
  ShowTime(0, time);
}

void BlackjackTrainerMiscUiController::ShowIncorrect(BlackjackAction chosen, BlackjackAction correct) {
  ShowVerdict("ui/label-red", "Correct play was " + Drill::GetActionString(correct));
  _lateText->Owner()->SetActive(chosen == BlackjackAction::None);
}

void BlackjackTrainerMiscUiController::ShowVerdict(const std::string& picture, const std::string& text) {
  DismissAll();
  _verdict->SetPicture(picture);
  _verdictText->SetText(text);
  Object* plate = _verdict->Owner();
  plate->SetSize(kVerdict);
  plate->SetActive(true);
  plate->SetAlpha(0);
  Tween::Fade(plate, 1, 0.2f * _speed);
}

}  // namespace trainer
