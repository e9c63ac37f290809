// The rules engine of Red Dog: it deals from a fresh deck, takes ante and raise, and pays what RedDogRules says.
// Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/red_dog/RedDogRules.h"
#include "table/rules/BaseGameServer.h"

namespace red_dog {

// What the engine tells its table; it runs each task and doesn't wait for its end.
class RedDogView {
 public:
  virtual ~RedDogView() = default;
  virtual Task HandleStartGame(int card0, int card1) = 0;
  // The card that decides a spread.
  virtual Task HandleConsecutiveCard(int card, RedDogResult result, int spread) = 0;
  // The third card on a pair.
  virtual Task HandleDuplicate(int card, RedDogResult result) = 0;
  virtual Task HandlePush() = 0;
};

class RedDogServer : public BaseGameServer {
 public:
  RedDogView* _view = nullptr;

  bool RequestStartGame(const Decimal& betMoney);
  // On a spread; the raise is up to the ante, or 0.
  bool RequestConsecutiveCard(const Decimal& raiseMoney);
  bool RequestDuplicateCard();
  // Neighbours, or a pair that found no third.
  bool RequestPush();

  // A round without its third card returns the ante.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  enum class Step { Over, Dealt, Push };
  int Spread() const { return RedDogRules::GetSpread(_card0, _card1); }

  Step _step = Step::Over;
  Decimal _ante;
  int _card0 = 0, _card1 = 0;
};

}  // namespace red_dog
