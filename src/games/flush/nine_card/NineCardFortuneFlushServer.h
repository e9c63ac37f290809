// The rules engine of Nine Card Fortune Flush: it deals, takes the stakes, and pays what NineCardFortuneFlushRules
// says. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/flush/nine_card/NineCardFortuneFlushRules.h"
#include "table/rules/BaseGameServer.h"

namespace flush {

struct NineCardEnd {
  bool isRaise = false;
  NineCardResult round;
  FlushBetResult player6, bonus9;

  Decimal Credit() const { return round.Credit() + player6.Credit() + bonus9.Credit(); }
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class NineCardFortuneFlushView {
 public:
  virtual ~NineCardFortuneFlushView() = default;

  virtual Task AnimStartGame(FlushBetResult first3) = 0;
  virtual Task AnimEndGame(NineCardEnd end) = 0;
};

class NineCardFortuneFlushServer : public BaseGameServer {
 public:
  NineCardFortuneFlushView* _view = nullptr;

  bool RequestStartGame(const NineCardStakes& stakes);
  bool RequestEndGame(bool isRaise);

  // All nine, in the order of the deal.
  const Ids& Cards() const { return _listUserCard; }

 private:
  NineCardEnd Result(bool isRaise) const;

  Ids _listUserCard;
  NineCardStakes _stakes;
  bool _isPlaying = false;
};

}  // namespace flush
