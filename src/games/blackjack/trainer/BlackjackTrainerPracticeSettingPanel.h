// What the next drill asks: the rules of the table, the kinds of hands, and the time for each.
#pragma once

#include "games/blackjack/trainer/BlackjackTrainerSettingPanel.h"
#include "games/blackjack/trainer/Drill.h"

namespace trainer {

class BlackjackTrainerServer;
class TrainerPage;

class BlackjackTrainerPracticeSettingPanel : public TrainerPanel {
 public:
  static BlackjackTrainerPracticeSettingPanel* Make(Object* canvas) {
    return TrainerPanel::Make<BlackjackTrainerPracticeSettingPanel>(canvas, "practice panel");
  }
  void Layout();
  void Show();

  // Wired by the layout.
  BlackjackTrainerSettingPanel* _settingPanel = nullptr;
  BlackjackTrainerServer* _server = nullptr;
  TrainerPage* _practiceHelpPanel = nullptr;
  TrainerPanel* _menuPanel = nullptr;

 private:
  void AddHandKind(const std::string& text, float y, bool HandKinds::*kind);
  void UpdateTextTime();
  void OnClickStartPractice();
  void OnClickViewChart();

  RulePicker* _picker = nullptr;
  HandKinds _kinds;
  Slider* _timeSlider = nullptr;
  Label* _textTime = nullptr;
  float _time = 2;  // seconds; 0 is no limit
};

}  // namespace trainer
