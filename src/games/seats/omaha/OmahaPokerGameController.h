// The table of Omaha. In the high-low game the player sees both hands grow, and each half of a pot is shown with the
// five cards that won it.
#pragma once

#include "games/seats/omaha/HighLowPanel.h"
#include "games/seats/shared/GameController.h"

namespace seats::omaha {

class OmahaPokerGameController : public GameController {
 public:
  SeatsSetup ReadSetup() const override;
  void Start() override;
  // As at the tables against a dealer.
  float GetGameSpeed() override { return BaseGameScene::GetGameSpeed(); }

  HighLowPanel* _highLowPanel = nullptr;

 protected:
  float TurnDuration() const override;
  void ShowOwnHand() override;
  void CountWin(const PotResult& result) override;
  void ClearOwnHand() override;
};

}  // namespace seats::omaha
