// The rules engine of Mississippi Stud: it deals, takes the stakes, and pays what MisStudRules says. All cards of a
// round are drawn at its deal. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing
// and answer false.
#pragma once

#include "games/paytable/mississippi/MisStudRules.h"
#include "games/paytable/shared/RowServer.h"

namespace paytable {

// How a round ended.
struct MisStudEnd {
  bool isFolded = false;
  MisStudResult main{};
  ThreeCardBetResult threeCard{};
  SixCardBonusResult sixCard{};
};

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class MisStudView {
 public:
  virtual ~MisStudView() = default;

  virtual Task HandleStartGame(MisStudFlushRushAllOrNothingResult allOrNothing) = 0;
  // The bet of this number, from 0, was made.
  virtual Task AnimBetStreet(int bet, int antes) = 0;
  virtual Task AnimEndGame(MisStudEnd end) = 0;
};

class MisStudServer : public RowServer {
 public:
  MisStudView* _view = nullptr;

  bool RequestStartGame(MisStudGameVariant variant, const MisStudStakes& stakes);
  // One to three antes; a raise in the flush variant is always one.
  bool RequestBetStreet(int antes);
  bool RequestEndGameFold();
  // Once the last card is shown.
  bool RequestEndGame();

  MisStudAction GetHintAction() const { return MisStudRules::GetHint(_variant, _listCurrentCard, _stakes, _bets); }
  // The player can bet or fold.
  bool IsAsking() const { return _isRunning && _bets < MisStudRules::BetCount(_variant); }
  // Bets made so far.
  int Bets() const { return _bets; }
  int SeenCards() const { return MisStudRules::SeenCards(_variant, _bets); }

  PokerJackpotType GetPokerJackpotType() const override { return MisStudRules::JackpotHand(_listCurrentCard); }
  // Whoever leaves before the last bet folds, and the side bets are settled.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  MisStudEnd Result(bool isFolded) const;
  bool End(bool isFolded);

  MisStudGameVariant _variant = MisStudGameVariant::Standard;
  MisStudStakes _stakes;
  int _bets = 0;
};

}  // namespace paytable
