#include "table/scene/BaseButtonControllerPoker.h"

void BaseButtonControllerPoker::OnAdd() {
  BettingSteps* steps = _steps;
  _clearBetButton = AddButton("CLEAR", kHoldBack, "grey", [steps] { steps->OnClear(); });
  _lastBetButton = AddButton("LAST BET", kGoOn, "blue", [steps] { steps->OnLastBet(); });
  _okButton = AddButton("OK", kGoOn, "green", [steps] { steps->OnOK(); });
  _dealButton = AddButton("DEAL", kGoOn, "green", [steps] { steps->OnDeal(); });
  Button* rebet = AddButton("REBET", kHoldBack, "gold", [steps] { steps->OnRebet(); });
  _ante = {{}, {_lastBetButton, rebet}, {_clearBetButton, _okButton}};
}

BaseButtonControllerPoker::Step BaseButtonControllerPoker::AddSideBet(const std::string& caption, bool isLast) {
  BettingSteps* steps = _steps;
  Button* enter = AddButton(caption + " BET", kGoOn, "green", [steps] { steps->OnEnter(); });
  Button* skip = AddButton("NO " + caption, kHoldBack, "grey", [steps] { steps->OnNoBet(); });
  return {{skip, enter}, {_lastBetButton, skip}, {_clearBetButton, isLast ? _dealButton : _okButton}};
}
