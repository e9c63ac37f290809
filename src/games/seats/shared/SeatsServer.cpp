/*
 * Runs hands for the human in seat 0 and carries each change of that stack over to the bankroll. A
 * hand starts with RequestStartGame; HandleNextTurn and WaitForAction then alternate until no seat
 * is left to act, and ConcludeRound and RequestNextRound close the street. HandleEndGame pays the
 * pots.
 */
#include "games/seats/shared/SeatsServer.h"

#include "app/player/UserController.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "games/seats/shared/HandLog.h"
#include "values/Lists.h"

namespace seats {

using enum Stud5Action;

bool SeatsServer::RequestStartGame(const SeatsSetup& setup) {
  const Decimal money = UserController::GetInstance().BankRoll();
  GenerateCard(1);
  if (!_table.StartHand(setup, money, [this] { return GetCardFromList(1); })) return false;
  // The blind or ante is charged here, so Settle must start from the stack after it. With 1000 and
  // an ante of 10, this is 990 and the round's stake is 10.
  _settledMoney = _table.GetPlayer(0).moneyLeft;
  TakeRoundStake(money - _settledMoney);
  _isGamePlaying = true;
  _isHumansTurn = false;
  KeepRound();
  HandLog::Deal(_table);
  return true;
}

int SeatsServer::HandleNextTurn() {
  _clock->Begin(_turnDuration);
  return _table.NextTurn();
}

Task SeatsServer::WaitForAction() {
  const int seat = _table.CurrentTurn();
  if (seat == 0) {
    _isHumansTurn = true;
    co_await Until([this] { return !_isHumansTurn || _clock->IsOver(); });
    // CHECK is refused when the human owes money, and a refusal leaves the turn open, so FOLD can
    // still follow.
    if (_isHumansTurn && !Request(CHECK)) Request(FOLD);
    co_return;
  }
  const ComputerPlayer computer(_table, seat);
  Stud5Action action = computer.CalculateAction();
#ifdef DEVELOPER_BUILD
  Utility::DebugLog(computer.RuleInWords());
  if (_testMove) action = _testMove(_table.GetListPossibleAction(seat));
#endif
  // Counted after a test move may have replaced the action, so that amount and action match.
  const Decimal total = computer.CalculateActionMoney(action);
  co_await Seconds(computer.CalculateTimeComThink(action, _speed));
  Act(action, total);
}

bool SeatsServer::Request(Stud5Action action, const Decimal& total) {
  if (!_isHumansTurn) return false;
  const SeatsTable::Actions possible = _table.GetListPossibleAction(0);
  if (std::find(possible.begin(), possible.end(), action) == possible.end()) return false;
  // Cleared only for an allowed action; this also ends the wait in WaitForAction.
  _isHumansTurn = false;
  Act(action, total);
  return true;
}

void SeatsServer::Act(Stud5Action action, const Decimal& total) {
  _lastAction = _table.Act(action, total);
  HandLog::Action(_lastAction);
  Settle();
}

void SeatsServer::Settle() {
  const Decimal& money = _table.GetPlayer(0).moneyLeft;
  if (money < _settledMoney)
    TakeStake(_settledMoney - money);
  else
    Pay(money - _settledMoney);
  _settledMoney = money;
  KeepRound();
}

Stud5PotPlayer SeatsServer::ConcludeRound() {
  const Stud5PotPlayer returned = _table.CalculatePotEndRound();
  Settle();
  return returned;
}

SeatsTable::Next SeatsServer::RequestNextRound() {
  const SeatsTable::Next next = _table.NextRound();
  KeepRound();
  return next;
}

std::vector<PotResult> SeatsServer::HandleEndGame() {
  const std::vector<PotResult> results = _table.PayPots();
  HandLog::Results(results);
  Settle();
  return results;
}

void SeatsServer::RequestStopGame() {
  // Paid before the flag falls, because CreditIfPlayedOn gives 0 once no game is playing.
  Pay(CreditIfLeft());
  _isGamePlaying = _isHumansTurn = false;
  KeepRound();
}

}  // namespace seats
