// The rules engine of Bonus Six: it deals, takes the stakes, and pays what BonusSixRules says. All six cards are drawn
// at the deal. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/paytable/bonus_six/BonusSixRules.h"
#include "games/paytable/shared/RowServer.h"

namespace paytable {

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class BonusSixView {
 public:
  virtual ~BonusSixView() = default;

  virtual Task HandleStartGame() = 0;
  // The fourth or the fifth card was paid for.
  virtual Task HandleBet(int anteIndex) = 0;
  virtual Task HanleBuySixCard(CardHand handRank) = 0;
  virtual Task HandleEndGame(BonusSixResult result) = 0;
  virtual Task HandleFold() = 0;
};

class BonusSixServer : public RowServer {
 public:
  BonusSixView* _view = nullptr;

  bool RequestStartGame(const Decimal& betMoney, bool insurranceBet);
  // For the next card; joins the jackpot once more where the deal did, whatever was switched since.
  bool RequestBet();
  bool RequestFold();
  // Once the fifth card is shown.
  bool CanBuySixCard() const;
  bool RequestBuy6Card();
  bool RequestEndGame();

  // Of the round that is played, or the last one.
  const BonusSixStakes& Stakes() const { return _stakes; }

  // Only those who have paid for all cards can win it.
  PokerJackpotType GetPokerJackpotType() const override {
    return MustBet() ? PokerJackpotType::None : BonusSixRules::JackpotHand(_listCurrentCard);
  }
  // The next cards cost a bet, so whoever leaves before the last one folds.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  static constexpr int kStreets = 2;

  bool MustBet() const { return _isRunning && _stakes.streets < kStreets; }

  BonusSixStakes _stakes;
};

}  // namespace paytable
