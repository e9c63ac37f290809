// The flow of the Bonus Six table: an ante with or without insurance, two bets for two more cards, and for insured
// players who have lost a sixth card. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/bonus_six/BonusSixServer.h"
#include "games/paytable/shared/RowScene.h"

class Button;

namespace paytable {

class BonusSixPayoutTable;

class BonusSixClient : public RowScene, public BonusSixView {
 public:
  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickBet();
  void OnClickFold();
  void OnClickYesNoBuyCard(bool isBuy);

  // ---- what the engine tells
  Task HandleStartGame() override;
  Task HandleBet(int anteIndex) override;
  Task HanleBuySixCard(CardHand handRank) override;
  Task HandleEndGame(BonusSixResult result) override;
  Task HandleFold() override;

  // Wired by the layout.
  BonusSixServer* _server = nullptr;
  BonusSixPayoutTable* _payoutTable = nullptr;
  std::array<ChipSpot*, 3> _cardBets{};  // for the fourth, fifth and sixth card
  Button *_betButton = nullptr, *_foldButton = nullptr, *_yesBuy6Card = nullptr, *_surrenderButton = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kInsurance };

 private:
  static constexpr int kSeen = 3;  // cards for the ante
  void AskForBet();
  Decimal CardPrice() const;
  Task ShowHand(CardHand hand);
  // Neither it nor the price of the sixth card comes back.
  void LoseInsurance();
};

}  // namespace paytable
