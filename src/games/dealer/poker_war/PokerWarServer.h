// The rules engine of Poker War: it deals from a shoe of six decks, takes the stakes, and pays what PokerWarRules says.
// Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/dealer/poker_war/PokerWarRules.h"
#include "table/rules/BaseGameServer.h"

namespace dealer {

// What the engine tells its table. Each answer is a task that shows one step of the round.
class PokerWarView {
 public:
  virtual ~PokerWarView() = default;

  virtual Task AnimStartGame(PokerWarDeal deal) = 0;
  virtual Task HandleTrade(int userNewCard) = 0;
  virtual Task AnimEndGame(PokerWarResult result) = 0;
};

class PokerWarServer : public BaseGameServer {
 public:
  PokerWarView* _view = nullptr;

  bool RequestStartGame(const Decimal& ante, const Decimal& perfectMatch);
  // Once a round, and only with the money for a raise left.
  bool RequestTrade();
  // Stand or Raise.
  bool RequestEndGame(PokerWarAction action);

  bool CanTrade() const { return _isPlaying && !_stakes.isTrade; }
  // The last round's.
  const PokerWarStakes& Stakes() const { return _stakes; }

  // After a trade whoever leaves stands.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  static constexpr int kDecks = 6;
  static constexpr size_t kFewestCards = 100;

  PokerWarDeal _deal;
  PokerWarStakes _stakes;
  bool _isPlaying = false;
};

}  // namespace dealer
