// The rules engine of a table against computer players: SeatsTable with the human's money, a clock for the human, and
// computers that think. The table's scene drives it, a step at a time, and shows each step before the next.
#pragma once

#include "games/seats/shared/SeatsTable.h"
#include "games/seats/shared/TurnClock.h"
#include "table/rules/BaseGameServer.h"

namespace seats {

class SeatsServer : public BaseGameServer {
 public:
  explicit SeatsServer(const SeatsRules& rules) : _table(rules) {}

  void OnAdd() override { _clock = Owner()->Add<TurnClock>(); }

  const SeatsTable& Table() const { return _table; }

  // Deals a hand and takes blinds or antes. False, and nothing changes, when the bankroll doesn't cover the human's.
  bool RequestStartGame(const SeatsSetup& setup);
  // Seconds that the human has for a turn.
  void SetTurnDuration(float seconds) { _turnDuration = seconds; }
  // That of the present turn, or of another choice that the table asks for.
  TurnClock& Clock() { return *_clock; }
  void SetSpeed(float speed) { _speed = speed; }

  // The seat that acts next, or -1 at the end of a street.
  int HandleNextTurn();
  // Lasts until that seat has acted. A human who lets the time run out checks, or else folds.
  Task WaitForAction();
  const SeatsTable::Response& LastAction() const { return _lastAction; }

  // The human acts, see SeatsTable::Act. False when it isn't the human's turn, or not allowed.
  bool Request(Stud5Action action, const Decimal& total = 0);

  // ---- the end of a street and of a hand, see SeatsTable
  Stud5PotPlayer ConcludeRound();
  SeatsTable::Next RequestNextRound();
  std::vector<PotResult> HandleEndGame();
  // The hand ends here, as it does for who leaves the table.
  void RequestStopGame();

#ifdef DEVELOPER_BUILD
  // What the computers do, whatever their characters say; none: as these say.
  Stud5Action (*_testMove)(const SeatsTable::Actions& possible) = nullptr;
#endif

 protected:
  // Blinds and antes are lost with the cards.
  bool CanUndoDeal() const override {
    return false;
  }
  Decimal CreditIfPlayedOn(const Draw&) const override {
    return _isGamePlaying ? _table.CreditIfLeft() : 0;
  }

 private:
  void Act(Stud5Action action, const Decimal& total);
  // The bankroll changes by what the human's stack has changed by.
  void Settle();

  SeatsTable _table;
  TurnClock* _clock = nullptr;
  SeatsTable::Response _lastAction{};
  Decimal _settledMoney;  // the human's stack that the bankroll knows of
  float _turnDuration = 15, _speed = 1;
  bool _isGamePlaying = false, _isHumansTurn = false;
};

}  // namespace seats
