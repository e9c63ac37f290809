// What stands between the dealer's cards and the player's: first the clock, then the verdict.
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/view/Widgets.h"
#include "games/blackjack/trainer/Drill.h"

namespace trainer {

class BlackjackTrainerMiscUiController : public BaseUiController {
 public:
  static BlackjackTrainerMiscUiController* Make(Object* parent);

  // Counts down for as long as `isRunning` says so, in steps of a tenth.
  Task ShowTimer(float time, std::function<bool()> isRunning);
  void ShowCorrect() { ShowVerdict("ui/label-green", "Correct"); }
  // `chosen` is None when no answer came in time.
  void ShowIncorrect(BlackjackAction chosen, BlackjackAction correct);
  void DismissAll();

 private:
  void ShowTime(float left, float whole);
  void ShowVerdict(const std::string& picture, const std::string& text);

  Object* _timePanel = nullptr;
  Label* _timeText = nullptr;
  std::array<Object*, 2> _bars{};
  Image* _verdict = nullptr;
  Label *_verdictText = nullptr, *_lateText = nullptr;
};

}  // namespace trainer
