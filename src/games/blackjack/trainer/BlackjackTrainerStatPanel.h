// The trainer's counts: of this session or of all times, and of a drill that has just ended.
#pragma once

#include "games/blackjack/trainer/BlackjackTrainerStatResult.h"
#include "games/blackjack/trainer/TrainerPanel.h"

namespace trainer {

class BlackjackTrainerStatPanel : public TrainerPanel {
 public:
  static BlackjackTrainerStatPanel* Make(Object* canvas, const BlackjackTrainerStatsController* stats);
  void Layout();
  void Show(Action closed = {});

 private:
  void UpdateData();

  const BlackjackTrainerStatsController* _statController = nullptr;
  BlackjackTrainerStatResult* _statResult = nullptr;
  Action _closed;
  bool _isAllTime = false;
};

class BlackjackTrainerDrillResultPanel : public TrainerPanel {
 public:
  static BlackjackTrainerDrillResultPanel* Make(Object* canvas) {
    return TrainerPanel::Make<BlackjackTrainerDrillResultPanel>(canvas, "drill result");
  }
  void Layout();
  void Show(const BlackjackTrainerStatReporter& stats);

  // Opens when this one closes.
  std::function<void()> _showMenu;

 private:
  BlackjackTrainerStatResult* _statResultPanel = nullptr;
};

}  // namespace trainer
