// The rules engine of Let It Ride: it deals, takes the stakes, gives bets back, and pays what LetItRideRules says. All
// cards of a round are drawn at its deal. Requests that don't fit the round change nothing and answer false.
#pragma once

#include "games/paytable/let_it_ride/LetItRideRules.h"
#include "games/paytable/shared/RowServer.h"

namespace paytable {

struct LetItRideEnd {
  LetItRideResult main{};
  LetItRideFiveCardBonusResult fiveCard{};
  SixCardBonusResult sixCard{};
};

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class LetItRideView {
 public:
  virtual ~LetItRideView() = default;

  virtual Task HandleStartGame(ThreeCardBetResult threeCard) = 0;
  // The question about this bet, 0 or 1, is answered.
  virtual Task HandleDecision(int bet, bool isWithdrawn) = 0;
  virtual Task AnimEndGame(LetItRideEnd end) = 0;
};

class LetItRideServer : public RowServer {
 public:
  LetItRideView* _view = nullptr;

  bool RequestStartGame(const LetItRideStakes& stakes);
  // Takes back the bet in question, or lets it ride.
  bool RequestWithdraw() { return Decide(true); }
  bool RequestContinue() { return Decide(false); }
  // Once the last card is shown.
  bool RequestEndGame();

  PokerJackpotType GetPokerJackpotType() const override { return LetItRideRules::JackpotHand(_listCurrentCard); }
  // Whoever leaves after the first decision lets the other bets ride.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  static constexpr int kQuestions = 2;
  bool Decide(bool isWithdrawn);
  LetItRideEnd Result(const LetItRideStakes& stakes) const;

  LetItRideStakes _stakes;
  int _decided = 0;  // questions answered
};

}  // namespace paytable
