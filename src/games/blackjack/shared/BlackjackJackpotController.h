// The jackpot of the blackjack tables, which aces win. Each table has a counter of its own in the cloud.
#pragma once

#include "table/panels/BaseJackpotPanelController.h"
#include "values/GameCatalogue.h"

namespace blackjack {

class BlackjackJackpotController : public BaseJackpotPanelController {
 public:
  using BaseJackpotPanelController::BaseJackpotPanelController;
  static BlackjackJackpotController* Make(Object* parent, BaseChipController* chips) {
    return parent->AddChild("jackpot")->Add<BlackjackJackpotController>(chips);
  }

  void Init() override {
    BaseJackpotPanelController::Init();
    _jackPotKey = GameCatalogue::Current().jackpotKey;
    _ruleText = GameCatalogue::Current().jackpotRule;
  }
};

}  // namespace blackjack
