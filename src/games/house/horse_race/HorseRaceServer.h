// The rules engine of the horse race: it draws odds and race, takes the bets that follow, and pays the winner. Requests
// that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/horse_race/HorseRaceRules.h"
#include "table/rules/BaseGameServer.h"

namespace horse_race {

// What the engine tells its table; it runs each task and doesn't wait for its end.
class HorseRaceView {
 public:
  virtual ~HorseRaceView() = default;
  virtual Task AnimStartGame(HorseRaceRules::Race race) = 0;
  virtual Task AnimEndGame(std::vector<HorseRaceResult> results) = 0;
};

class HorseRaceServer : public BaseGameServer {
 public:
  HorseRaceView* _view = nullptr;

  bool RequestStartGame();
  bool RequestBet(const Bets& bets);
  // The player has no money for a bet.
  void RequestCancel() { _step = Step::Over; }
  bool RequestResult();

  bool CanUndoDeal() const override { return false; }
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  enum class Step { Over, Odds, Race };
  Step _step = Step::Over;
  HorseRaceRules::Race _race;
  Bets _bets;
};

}  // namespace horse_race
