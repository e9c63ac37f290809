// Plays any table by tapping on whatever can be tapped: chips and buttons most of the time, icons, panels, settings and
// offers now and then. Like people it taps twice, drags things about, and leaves the game for a moment. It watches that
// rounds go on being played, that the bankroll is what the books say, and that an empty table owes nothing.
#pragma once

#include "engine/base/Random.h"
#include "engine/view/Player.h"
#include "table/rules/BaseGameServer.h"

class RandomPlayer {
 public:
  RandomPlayer(Application& application, uint64_t seed);

  // How many rounds a test plays at each table: some, or as many as ROUNDS says in the environment.
  static int RoundsOfATable();

  // Goes to other tables as well, at any moment.
  bool wanders = false;
  // Until so many rounds have begun. Otherwise tells what went wrong, and the taps that led there.
  std::string Play(int rounds);

 private:
  void TapSomething();
  void Finger(const Player::Target& target);
  void GoAway();
  double Weight(const Player::Target& target) const;
  void Wait(double seconds);
  void CheckMoney();
  void CheckEmptyTable();
  static Decimal NotBooked();

  Application& _application;
  Player _player{_application};
  Random _random;
  std::vector<std::string> _log;
  std::string _trouble;

  int _rounds = 0;
  bool _wasPlaying = false;
  int _taps = 0;        // since the last round began
  double _seconds = 0;  // the same
  bool _isPanelOpen = false;

  Decimal _notBooked;  // the bankroll less what the books say: it never changes
};
