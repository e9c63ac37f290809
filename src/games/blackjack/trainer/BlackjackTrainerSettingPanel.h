// The strategy chart with the rules that it holds for. It also keeps the rules that the player practises with.
#pragma once

#include "games/blackjack/trainer/BlackjackTrainerActionTable.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectActionHolder.h"
#include "games/blackjack/trainer/RulePicker.h"
#include "games/blackjack/trainer/TrainerPanel.h"

namespace trainer {

class BlackjackTrainerSettingPanel : public TrainerPanel {
 public:
  // `tables` is that of the engine.
  static BlackjackTrainerSettingPanel* Make(Object* canvas, BlackjackTrainerCorrectActionHolder* tables);
  void Layout();

  // Opens the chart of the rules practised with. A rule that's changed there is changed for practice, too.
  void Show(Action closed = {});
  // Opens the chart of any rules, such as those of a drill that runs, and changes nothing.
  void ShowOnly(const TrainerRules& rules, Action closed = {});

  const TrainerRules& Rules() const { return _rules; }
  void SetRules(const TrainerRules& rules);

 private:
  void ShowChart(const TrainerRules& rules, Action closed);
  void Draw();
  void Dismiss();

  BlackjackTrainerCorrectActionHolder* _tables = nullptr;
  BlackjackTrainerActionTable* _actionTable = nullptr;
  RulePicker* _picker = nullptr;
  TrainerRules _rules;
  Action _closed;
  bool _isForPractice = true;
};

}  // namespace trainer
