#include "games/blackjack/trainer/BlackjackTrainerServer.h"

namespace trainer {

bool BlackjackTrainerServer::RequestStartDrill(const TrainerRules& rules, const HandKinds& kinds, float timePerRound) {
  const BlackjackTrainerCorrectAction* table = _tables.GetTable(rules);
  if (!table || !kinds.Any()) return false;
  StopTasks();  // what the last drill was showing
  _drill.emplace(*table, rules.surrenderKind, rules.deck, kinds, Random::Game());
  _rules = rules;
  _timePerRound = timePerRound;
  _isAsked = false;
  Run(_view->HandleStartDrill(rules, kinds, static_cast<int>(_drill->HandsLeft())));
  return true;
}

bool BlackjackTrainerServer::RequestStartHand() {
  if (!_drill || _isAsked || _drill->HandsLeft() == 0) return false;
  _isAsked = true;
  Run(_view->HandleStartHand(_timePerRound, _drill->NextHand(Random::Game())));
  return true;
}

bool BlackjackTrainerServer::RequestAction(BlackjackAction action) {
  if (!_isAsked) return false;
  _isAsked = false;
  const Drill::Hand hand = _drill->CurrentHand();
  HandResult result{.correctAction = _drill->GetCorrectAction(hand), .chosenAction = action};
  result.isCorrect = _drill->Answer(action);
  result.handKind = Drill::KindOf(hand);
  result.handLeft = static_cast<int>(_drill->HandsLeft());
  Run(_view->HandleHandResult(result));
  return true;
}

}  // namespace trainer
