// The engine of the strategy trainer. It runs a drill, judges the answers, and tells the table each step as a task that
// it runs itself: the table may stop all tasks of its own meanwhile. No money is staked.
#pragma once

#include "engine/scene/Component.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectActionHolder.h"
#include "games/blackjack/trainer/Drill.h"

namespace trainer {

struct HandResult {
  bool isCorrect = false;
  BlackjackAction correctAction = BlackjackAction::None;
  BlackjackAction chosenAction = BlackjackAction::None;  // None: the time ran out
  BlackjackTrainerPlayerHandKind handKind = BlackjackTrainerPlayerHandKind::Hard;
  int handLeft = 0;
};

// What the engine tells.
class DrillView {
 public:
  virtual ~DrillView() = default;
  virtual Task HandleStartDrill(TrainerRules rules, HandKinds kinds, int totalHandCount) = 0;
  // `timePerRound` in seconds; 0 for no limit.
  virtual Task HandleStartHand(float timePerRound, Drill::Hand hand) = 0;
  virtual Task HandleHandResult(HandResult result) = 0;
};

class BlackjackTrainerServer : public Component {
 public:
  DrillView* _view = nullptr;

  // A new drill in place of any that runs. False, and nothing changes, when there is no strategy table for the rules.
  bool RequestStartDrill(const TrainerRules& rules, const HandKinds& kinds, float timePerRound);
  // The next hand; false while one waits for its answer, and when none is left.
  bool RequestStartHand();
  // One answer for each hand.
  bool RequestAction(BlackjackAction action);

  // Of the drill that runs.
  const TrainerRules& Rules() const { return _rules; }
  // For the hand on the table.
  std::vector<BlackjackAction> GetListAction() const { return _drill->GetListAction(_drill->CurrentHand()); }
  BlackjackAction GetCorrectAction() const { return _drill->GetCorrectAction(_drill->CurrentHand()); }
  BlackjackTrainerCorrectActionHolder& Tables() { return _tables; }

 private:
  BlackjackTrainerCorrectActionHolder _tables;
  std::optional<Drill> _drill;
  TrainerRules _rules;
  float _timePerRound = 0;
  bool _isAsked = false;  // a hand waits for its answer
};

}  // namespace trainer
