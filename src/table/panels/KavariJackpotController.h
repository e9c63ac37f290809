// The jackpot of the poker tables. Some of them share a counter in the cloud.
#pragma once

#include "table/panels/BaseJackpotPanelController.h"
#include "values/GameCatalogue.h"

class KavariJackpotController : public BaseJackpotPanelController {
 public:
  KavariJackpotController(BaseChipController* chipController, GameType myGameType)
      : BaseJackpotPanelController(chipController), _myGameType(myGameType) {}
  static KavariJackpotController* Make(Object* parent, BaseChipController* chips,
                                       GameType game = Utility::GetCurrentGameType()) {
    return parent->AddChild("jackpot")->Add<KavariJackpotController>(chips, game);
  }

  void Init() override;
  // For tables whose variants have a jackpot rule of their own.
  void ChangeGame(GameType myGameType) {
    _myGameType = myGameType;
    Init();
  }

 protected:
  std::span<const Win> Wins() const override { return kPokerWins; }

 private:
  GameType _myGameType;
};
