#include "games/holdem/kavari/ButtonManager.h"

#include "engine/scene/Tween.h"
#include "values/Utility.h"

namespace kavari {

void ButtonManager::OnAdd() {
  BaseButtonControllerPoker::OnAdd();
  _bonus = AddSideBet("BONUS");
  _sixCard = AddSideBet("6-CARD");
  _c5 = AddSideBet("C5", true);
  _betButton = AddButton("BET", kGoOn, "green", _actions.bet);
  _checkButton = AddButton("CHECK", kHoldBack, "grey", _actions.check);
  _foldButton = AddButton("FOLD", kHoldBack, "red", _actions.fold);
  _hintFold = AddHint(_foldButton);
  _hintRaise = AddHint(_betButton);
}

// An arrow that bounces above the button, and goes with it.
Object* ButtonManager::AddHint(Button* button) {
  constexpr int kForever = 999'999;  // jumps, one a second
  Object* hint = Build::Picture(button->Owner(), "table/pointer", {0, 104}, {60, 72})->Owner();
  Tween::Jump(hint, 10, kForever, kForever);
  hint->SetActive(false);
  return hint;
}

void ButtonManager::ShowBet(const Decimal& bet, Button* other) {
  _hintFold->SetActive(false);
  _hintRaise->SetActive(false);
  _betButton->caption->SetText("BET " + Utility::ConvertMoneyNormal(bet));
  Show({_betButton, other});
}

void ButtonManager::ShowHint(bool isFold) {
  if (Utility::IsAllInOneApp()) return;
  _hintFold->SetActive(isFold);
  _hintRaise->SetActive(!isFold);
}

}  // namespace kavari
