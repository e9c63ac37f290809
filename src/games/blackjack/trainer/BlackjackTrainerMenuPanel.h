// The trainer's entrance: practice, charts, the calculator, statistics, and pages to read. During a drill it lies over
// the table and leads back to it.
#pragma once

#include "games/blackjack/trainer/TrainerPanel.h"

class SoundSettingPanel;

namespace trainer {

class BlackjackTrainerHouseEdgeCalculatorPanel;
class BlackjackTrainerPracticeSettingPanel;
class BlackjackTrainerServer;
class BlackjackTrainerSettingPanel;
class BlackjackTrainerStatPanel;
class TrainerPage;

// The sound settings alone.
class TrainerSoundPanel : public TrainerPanel {
 public:
  static TrainerSoundPanel* Make(Object* canvas) {
    return TrainerPanel::Make<TrainerSoundPanel>(canvas, "sound panel");
  }
  void Layout();
  // Brings the stored volumes and the music into force.
  void Init();
  void Show();

 private:
  SoundSettingPanel* _soundSettingPanel = nullptr;
};

class BlackjackTrainerMenuPanel : public TrainerPanel {
 public:
  static BlackjackTrainerMenuPanel* Make(Object* canvas) {
    return TrainerPanel::Make<BlackjackTrainerMenuPanel>(canvas, "menu");
  }
  void Layout();

  void Show();
  void ShowFromGamePlay(Action resume);
  // Shown while no drill waits to be resumed.
  const Button* StartButton() const { return _startPracticeButton; }
  // Offers the way back to the drill, from now on; `resume` runs there.
  void LeadBackTo(Action resume);

  // Wired by the layout.
  BlackjackTrainerServer* _server = nullptr;
  BlackjackTrainerPracticeSettingPanel* _practicePanel = nullptr;
  BlackjackTrainerSettingPanel* _chart = nullptr;
  BlackjackTrainerHouseEdgeCalculatorPanel* _houseEdgeCalculator = nullptr;
  BlackjackTrainerStatPanel* _statPanel = nullptr;
  TrainerSoundPanel* _soundSettingObject = nullptr;
  TrainerPage* _page = nullptr;

 private:
  void AddPage(size_t index);
  void OnClickStartPractice();
  void OnClickCharts();
  void OnClickHouseEdgeCalculator();

  Button *_startPracticeButton = nullptr, *_resumeButton = nullptr;
  Action _resume;
};

}  // namespace trainer
