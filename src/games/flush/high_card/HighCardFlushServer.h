// The rules engine of High Card Flush and its variants: it deals, takes the stakes, and pays what HighCardFlushRules
// says. Each side bet is settled as soon as its cards are open. Requests that don't fit the round, or that the bankroll
// doesn't cover, change nothing and answer false.
#pragma once

#include "games/flush/high_card/HighCardFlushRules.h"
#include "table/rules/BaseGameServer.h"

namespace flush {

// What the deal has decided.
struct HighCardFlushStart {
  HighCardFlushDeal deal;
  FlushBetResult flush, straightFlush;
  MisStudFlushRushAllOrNothingResult allOrNothing;

  Decimal Credit() const { return flush.Credit() + straightFlush.Credit() + allOrNothing.credit; }
};

// The bets that wait for more cards.
struct HighCardFlushLateBets {
  FlushBetResult flush, straightFlush, sameSuit, secondChance;

  Decimal Credit() const { return flush.Credit() + straightFlush.Credit() + sameSuit.Credit() + secondChance.Credit(); }
};

struct HighCardFlushEnd {
  HighCardFlushResult round;
  int raiseCount = 0;  // 0 after a fold, whatever was raised before
  HighCardFlushLateBets bets;
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class HighCardFlushView {
 public:
  virtual ~HighCardFlushView() = default;

  virtual Task AnimStartGame(HighCardFlushStart start) = 0;
  // Flush Rush: the first raise shows two more cards.
  virtual Task AnimBetStreetFlushRush() = 0;
  // Chase The Flush: a check shows two more cards. The second one settles the side bets.
  virtual Task AnmCheckChaseFlush(int checks, HighCardFlushLateBets bets) = 0;
  virtual Task AnimEndGame(HighCardFlushEnd end) = 0;
};

class HighCardFlushServer : public BaseGameServer {
 public:
  HighCardFlushView* _view = nullptr;

  bool RequestStartGame(const HighCardFlushStakes& stakes);
  bool RequestRaise(int antes);
  bool RequestFold();
  // Chase The Flush: the raise waits.
  bool RequestCheck();

  const HighCardFlushDeal& Cards() const { return _deal; }
  // The last round's.
  const HighCardFlushStakes& Stakes() const { return _stakes; }
  // How many antes can be raised now.
  int AllowedRaise() const { return HighCardFlushRules::AllowedRaise(_deal, _stakes.variant, _checks); }

  // Every way on ends in a raise, so whoever leaves folds; the side bets are settled.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  static constexpr int kChecks = 2, kRushRaises = 2;

  void Deal();
  void EndRound(int raiseCount);
  HighCardFlushLateBets LateBets() const;
  bool Plays(HighCardflushVariant variant) const { return _stakes.variant == variant; }

  HighCardFlushDeal _deal;
  HighCardFlushStakes _stakes;
  bool _isPlaying = false;
  int _checks = 0, _raises = 0;
};

}  // namespace flush
