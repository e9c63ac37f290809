#include "table/panels/KavariJackpotController.h"

void KavariJackpotController::Init() {
  BaseJackpotPanelController::Init();
  const GameInfo& game = GameCatalogue::Of(_myGameType);
  _jackPotKey = game.jackpotKey;
  _ruleText = game.jackpotRule;
}
