// The buttons with which a poker table takes its bets, wired to its BettingSteps, and the sets that each step shows:
//
//   _bonus = AddSideBet("BONUS");   // "BONUS BET", "NO BONUS"
//   _steps->Add({.name = "Bonus", ..., .buttons = _bonus});
//
// A table derives its own class, which adds the buttons of its decisions.
#pragma once

#include "table/scene/BettingSteps.h"

class BaseButtonControllerPoker : public ButtonSets {
 public:
  // An empty spot that can repeat its last bet always has a way on without one, too.
  using Step = BettingSteps::Buttons;
  explicit BaseButtonControllerPoker(BettingSteps* steps) : _steps(steps) {}
  void OnAdd() override;

  const Step& Ante() const { return _ante; }

 protected:
  // The last step deals instead of going on.
  Step AddSideBet(const std::string& caption, bool isLast = false);

  // Where things lie, so that a finger learns it: what goes on with the round, and what holds back.
  static constexpr int kGoOn = 1, kHoldBack = 0;

 private:
  BettingSteps* const _steps;
  Step _ante;
  Button *_clearBetButton = nullptr, *_lastBetButton = nullptr, *_okButton = nullptr, *_dealButton = nullptr;
};
