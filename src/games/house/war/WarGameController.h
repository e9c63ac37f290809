// The flow of the Casino War table: a bet and one on a tie, one card each, and after a tie the choice between a war and
// giving up.
#pragma once

#include "games/house/war/WarServer.h"
#include "table/cards/BaseCardController.h"
#include "table/scene/BaseGameScene.h"

class Button;

namespace war {

// One card each, and after a tie one more beside it.
class WarCardController : public BaseCardController {
 public:
  WarCardController() : BaseCardController({}) {}
  Task Deal(int userCardID, int dealerCardID);

 private:
  CardRow _user{this, {0, -238, 1.45f}, 280}, _dealer{this, {0, 282, 1.05f}, 204};
};

class WarGameController : public BaseGameScene, public WarView {
 public:
  // ---- what the player does
  bool OnClickDeal();
  void OnClickWar();
  void OnClickSurrender();

  // ---- what the engine tells
  Task AnimStartGame(int userCardID, int dealerCardID) override;
  Task AnimWinTieBet(Decimal winMoney) override;
  Task AnimWar(Decimal betMoney, int userCardID, int dealerCardID) override;
  Task AnimSurrender(Decimal betMoney) override;
  Task AnimEndGame(WarResult result) override;

  // Wired by the layout.
  WarServer* _server = nullptr;
  WarCardController* _cardController = nullptr;
  ChipSpot *_ante = nullptr, *_tie = nullptr, *_war = nullptr;
  Button *_warButton = nullptr, *_surrenderButton = nullptr;

 private:
  Decimal _currentTotalWin;  // of the round, for the records
};

}  // namespace war
