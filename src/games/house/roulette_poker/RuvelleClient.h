// The flow of the Roulette Poker table: bets on the board, five cards, and the board settled field by field.
#pragma once

#include "games/house/roulette_poker/RuvelleServer.h"
#include "games/house/shared/BetBoard.h"
#include "table/cards/BaseCardControllerPoker.h"
#include "table/scene/BaseGameScene.h"

namespace roulette_poker {

class RuvelleCardController : public BaseCardControllerPoker {
 public:
  RuvelleCardController() : BaseCardControllerPoker({}, {}) {}
  Task AnimStartGame(Ids cards);
  // The cards that make the hand light up, golden from a pair of sixes up.
  Task ShowHighestCardPlayer(CardHand hand);

 private:
  CardRow _row{this, {-209, 314, 0.86f}, 163};
};

class RuvelleClient : public BaseGameScene, public RuvelleView {
 public:
  void TakeBets() override;
  void OnChipBetClick(const Decimal& chip) override { _board->OnChip(chip); }
  Decimal GetTotalBet() override { return _board->Total(); }

  Task HandleEndGame(std::vector<int> cards) override;

  // Wired by the layout.
  RuvelleServer* _server = nullptr;
  RuvelleCardController* _cardController = nullptr;
  BetBoard* _board = nullptr;

 private:
  Task SettleBoard(std::vector<int> cards);
  Task Blink(size_t field);
};

}  // namespace roulette_poker
