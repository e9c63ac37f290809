// The engine of Ban Luck: it deals, settles, and moves the money at once. No stake lies on the table, for the player is
// the bank: what the seats lose comes into the bankroll, and what they win leaves it. A bank that can't pay all goes to
// 0; what it still owes is taken from what it wins later in the same round.
#pragma once

#include "games/blackjack/ban_luck/BanLuckRound.h"
#include "table/rules/BaseGameServer.h"

namespace ban_luck {

// What the engine tells the table, after the money has moved. Each answer is a task that shows it.
class BanLuckView {
 public:
  using Results = BanLuckRound::Results;

  virtual ~BanLuckView() = default;
  virtual Task HandleStartGame(Results results) = 0;
  // With results the turn is over.
  virtual Task HandleHit(int card, Results results) = 0;
  virtual Task HandleCheck(BanLuckComResult result) = 0;
  virtual Task HandleCheckAll(Results results) = 0;
};

class BanLuckServer : public BaseGameServer {
 public:
  // Enough for six seats that stake twice the wager.
  static constexpr int kWagersOfBankroll = 12;

  BanLuckView* _view = nullptr;

  // Requests that don't fit the round change nothing and answer false.
  bool RequestStartGame(const Decimal& wager);
  bool RequestHit();
  bool RequestReveal(int seat);
  bool RevealAll();
  // With 15 points the bank may end the round: nobody pays who hasn't yet.
  bool RequestEscape();

  const BanLuckRound& Round() const { return _round; }
  // It's the player's turn.
  bool IsOpen() const { return _isRunning && _round.IsOpen(); }
  // A bank that leaves reveals all open seats, or takes the free hand.
  Decimal CreditIfPlayedOn(const Draw&) const override;
  // No stake of the player lies on the table.
  Decimal CreditIfUndone() const override { return 0; }
  bool CanEscape() const { return IsOpen() && _round.User().HandRank == BLHandRank::FreeHand; }

 private:
  void Move(const BanLuckRound::Results& results);
  BanLuckRound::Draw Shoe() {
    return [this] { return GetCardFromList(1); };
  }

  BanLuckRound _round;
  Decimal _owed;
  bool _isRunning = false;
};

}  // namespace ban_luck
