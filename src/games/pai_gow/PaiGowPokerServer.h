// The rules engine of pai gow poker: it deals from 52 cards and a joker, takes the stakes, and pays what PaiGowRules
// and PaigowSideBets say. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and
// answer false.
#pragma once

#include "games/pai_gow/PaiGowRules.h"
#include "table/rules/BaseGameServer.h"

namespace pai_gow {

// The deal, with the four side bets that it decides.
struct PaiGowStart {
  PaiGowDeal deal;
  PaigowAi dealer, user;  // as the house way sets them
  PaigowBetResult emperorChallenge, insurrance, lucky8s, jokolo;

  Decimal Credit() const {
    return emperorChallenge.Credit() + insurrance.Credit() + lucky8s.Credit() + jokolo.Credit();
  }
};

struct PaiGowEnd {
  PaiGowResult round;
  PaigowBetResult fortune, pushAceHigh;
  // What the ante would have brought the player by the house way.
  CardHandCompareResult byHouseWay = CardHandCompareResult::Draw;

  Decimal Credit() const { return round.Credit() + fortune.Credit() + pushAceHigh.Credit(); }
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class PaiGowPokerView {
 public:
  virtual ~PaiGowPokerView() = default;

  virtual Task AnimStartGame(PaiGowStart start) = 0;
  virtual Task AnimEndGame(PaiGowEnd end) = 0;
};

class PaiGowPokerServer : public BaseGameServer {
 public:
  PaiGowPokerView* _view = nullptr;

  bool RequestStartGame(const PaiGowStakes& stakes);
  // The player has set the hand. With unequal wagers it's set by the house way, whatever is given.
  bool RequestEndGame(Ids front, Ids back);

  // Of the last deal.
  const PaiGowStakes& Stakes() const { return _stakes; }
  const PaigowAi& DealerAi() const { return _dealer; }

  // Face Up shows the dealer's hand at once: whoever leaves lets the house way set his. Fortune lies decided in the
  // player's cards.
  bool CanUndoDeal() const override { return _stakes.variant != PaiGowPokerVariant::FaceUp; }
  Decimal CreditIfPlayedOn(const Draw&) const override;
  Decimal CreditIfUndone() const override;

 private:
  PaiGowDeal _deal;
  PaiGowStakes _stakes;
  PaigowAi _dealer, _user;
  PaigowBetResult _fortune, _pushAceHigh;
  bool _isPlaying = false;
};

}  // namespace pai_gow
