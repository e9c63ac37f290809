// The flow of the Sic Bo table: bets on the board, the throw, and the board settled field by field.
#pragma once

#include "games/house/shared/BetBoard.h"
#include "games/house/sic_bo/SicboServer.h"
#include "table/scene/BaseGameScene.h"

namespace sic_bo {

class SicboDiceShaker;

class SicboGameController : public BaseGameScene, public SicboView {
 public:
  void TakeBets() override;
  void OnChipBetClick(const Decimal& chip) override { _board->OnChip(chip); }
  Decimal GetTotalBet() override { return _board->Total(); }

  Task AnimResult(Dice dice) override;

  // Wired by the layout.
  SicboServer* _server = nullptr;
  BetBoard* _board = nullptr;
  SicboDiceShaker* _diceShaker = nullptr;
  Label* _winMoneyText = nullptr;

 private:
  bool AsksForRatingAfterLoss() const override { return true; }
  Task SweepBoard(Dice dice);
  Task PayFields(Dice dice);
  // The sum flies up, the larger the more it is.
  void AnimWinMoney(const Decimal& total);
};

}  // namespace sic_bo
