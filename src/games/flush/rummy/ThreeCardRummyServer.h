// The rules engine of Three Card Rummy: it deals, takes the stakes, and pays what ThreeCardRummyRules says. Requests
// that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/flush/rummy/ThreeCardRummyRules.h"
#include "table/rules/BaseGameServerPoker.h"

namespace flush {

// What the deal has decided.
struct ThreeCardRummyStart {
  ThreeCardRummyDeal deal;
  int points = 0;
  SideBetResult pairPlus;
  ThreeCardRummyRules::BonusResult bonus;

  Decimal Credit() const { return pairPlus.Credit() + bonus.Credit(); }
};

struct ThreeCardRummyEnd {
  bool isRaise = false;
  ThreeCardRummyResult round;
  SixCardBonusResult sixCard;
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class ThreeCardRummyView {
 public:
  virtual ~ThreeCardRummyView() = default;

  virtual Task AnimStartGame(ThreeCardRummyStart start) = 0;
  virtual Task AnimEndGame(ThreeCardRummyEnd end) = 0;
};

class ThreeCardRummyServer : public BaseGameServerPoker {
 public:
  ThreeCardRummyView* _view = nullptr;

  bool RequestStartGame(const ThreeCardRummyStakes& stakes);
  // Or folds.
  bool RequestRaise(bool isRaise);

  PokerJackpotType GetPokerJackpotType() const override { return ThreeCardRummyRules::JackpotHand(_deal); }

 private:
  ThreeCardRummyDeal _deal;
  ThreeCardRummyStakes _stakes;
  bool _isPlaying = false;
};

}  // namespace flush
