// The rules engine of Three Card Hold'em. The player bets an ante, and maybe on a pair; then an ante more, or folds,
// with one card of the board open, and maybe another one with two. It deals, takes the stakes, and pays what
// ThreeCardHoldemRules says. Requests that don't fit the round change nothing and answer false.
#pragma once

#include "cards/ThreeCardHoldemRules.h"
#include "engine/scene/Task.h"
#include "table/rules/BaseGameServer.h"

namespace three_card {

// What the engine tells the table. Each answer is a task that the engine runs and doesn't wait for.
class ThreeCardHoldemView {
 public:
  virtual ~ThreeCardHoldemView() = default;
  // `pairFactor`: what the bet on a pair has won, to 1; 0 when it's lost or wasn't made.
  virtual Task FlopRoundResponse(ThreeCardHoldemRules::Deal deal, CardHand userHand, int pairFactor) = 0;
  virtual Task RiverRoundResponse(CardHand userHand) = 0;
  virtual Task GameResultResponse(ThreeCardHoldemResult result) = 0;
  virtual Task FoldResponse() = 0;
};

class ThreeCardHoldemServer : public BaseGameServer {
 public:
  // The decision that the round waits for; Entry between rounds.
  enum class Round { Entry, Turn, River };

  ThreeCardHoldemView* _view = nullptr;

  bool RequestFlopRound(const Decimal& ante, const Decimal& pairBet);
  bool RequestBet();
  bool RequestCheck();  // at the second decision alone
  bool RequestFold();   // at the first one

  PokerJackpotType GetPokerJackpotType() const override;
  // After the first raise whoever leaves checks.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  void ShowNext(bool isBet);

  ThreeCardHoldemRules::Deal _deal;
  Decimal _ante, _raises;
  Round _round = Round::Entry;
};

}  // namespace three_card
