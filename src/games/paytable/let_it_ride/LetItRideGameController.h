// The flow of the Let It Ride table: three bets, two of which may go back before the next card is turned, then the pay
// table decides. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/let_it_ride/LetItRideServer.h"
#include "games/paytable/shared/RowScene.h"

class Button;

namespace paytable {

class LetItRidePayoutTable;

class LetItRideGameController : public RowScene, public LetItRideView {
 public:
  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickWithDraw();
  void OnClickContinue();

  // ---- what the engine tells
  Task HandleStartGame(ThreeCardBetResult threeCard) override;
  Task HandleDecision(int bet, bool isWithdrawn) override;
  Task AnimEndGame(LetItRideEnd end) override;

  // Wired by the layout.
  LetItRideServer* _server = nullptr;
  LetItRidePayoutTable* _payoutTable = nullptr;
  Button *_withDrawButton = nullptr, *_continueButton = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kMain, kThreeCard, kFiveCard, kSixCard };

 private:
  // The three main bets; the first two can go back.
  ChipSpot* MainSpot(size_t index) const;
  void AskFor(int bet);
  Task AnimMainResult(LetItRideResult result);
  Task AnimFiveCardResult(LetItRideFiveCardBonusResult result);
};

}  // namespace paytable
