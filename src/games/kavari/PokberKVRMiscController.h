// The messages of the Kavari table about its side bets.
#pragma once

#include "games/kavari/ChipController.h"
#include "games/kavari/rules/KavariRules.h"
#include "table/panels/BaseMiscController.h"

class PokberKVRMiscController : public BaseMiscController {
 public:
  using BaseMiscController::BaseMiscController;
  static PokberKVRMiscController* Make(Object* parent) {
    return parent->AddChild("messages")->Add<PokberKVRMiscController>();
  }

  // `listCard`: the player's own two cards.
  static std::string BonusText(PokerKVRBonusBetWinType winType, const std::vector<int>& listCard);
  void ShowWinBonusBet(PokerKVRBonusBetWinType winType, const std::vector<int>& listCard);
  void ShowWinC5Bet() { ShowTextWin("C5 Win"); }
  void ShowWinSixCardBet() { ShowTextWin("Six Card Win"); }
  void HideWinSideBet() { HideTextWin(); }
  void ShowNoWinSideBet(KavariBettingPhase spot, bool isActive);
};
