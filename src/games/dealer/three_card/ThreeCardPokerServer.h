// The rules engine of Three Card Poker: it deals, takes the stakes, and pays what ThreeCardPokerRules says. Requests
// that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/dealer/three_card/ThreeCardPokerRules.h"
#include "table/rules/BaseGameServerPoker.h"

namespace dealer {

// What the deal has decided.
struct ThreeCardPokerStart {
  ThreeCardPokerDeal deal;
  // Of the board only the first card is open.
  CardHand userHand;
  ThreeCardBetResult pairPlus;
  PairSuitedBetResult pairSuited;
  Decimal anteBonus;
  int allowedPlay = 1;

  Decimal Credit() const { return pairPlus.Credit() + pairSuited.Credit() + anteBonus; }
};

struct ThreeCardPokerEnd {
  ThreeCardPokerResult round;
  // In antes; 0 after a fold.
  int playCount = 0;
  SixCardBonusResult sixCard;
  StraightUpBetResult straightUp;
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class ThreeCardPokerView {
 public:
  virtual ~ThreeCardPokerView() = default;

  virtual Task AnimStartGame(ThreeCardPokerStart start) = 0;
  // Hold'em: the first raise has opened a card of the board.
  virtual Task AnimFirstRaise(CardHand userHand) = 0;
  virtual Task AnimEndGame(ThreeCardPokerEnd end) = 0;
};

class ThreeCardPokerServer : public BaseGameServerPoker {
 public:
  ThreeCardPokerView* _view = nullptr;

  bool RequestStartGame(const ThreeCardPokerStakes& stakes);
  // Bets so many antes; in hold'em it's a raise, and the second ends the round.
  bool RequestPlay(int playCount);
  bool RequestFold();
  // Hold'em: no second raise.
  bool RequestCheck();

  PokerJackpotType GetPokerJackpotType() const override { return ThreeCardPokerRules::JackpotHand(_deal); }
  // The last round's.
  const ThreeCardPokerStakes& Stakes() const { return _stakes; }

  // After the first raise whoever leaves checks.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  enum class Step { None, Decision, SecondRaise };

  void Deal();
  void EndRound(int playCount);
  bool IsHoldem() const { return _stakes.variant == ThreeCardPokerVariant::Holdem3Card; }

  ThreeCardPokerDeal _deal;
  ThreeCardPokerStakes _stakes;
  Step _step = Step::None;
};

}  // namespace dealer
