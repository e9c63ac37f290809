// What the human can do in a turn. The left hand costs nothing, the right one pays, and every button that pays names
// the sum. Beside these there's NEW HAND, which comes after a fold and stays while the others play on.
#pragma once

#include "games/seats/shared/RaisePanelController.h"
#include "games/seats/shared/SeatsServer.h"
#include "table/scene/ButtonSets.h"

namespace seats {

class ButtonController : public Component {
 public:
  // `restart` is what NEW HAND does.
  static ButtonController* Make(Object* parent, SeatsServer* server, std::function<void()> restart);

  // The human's turn.
  void ShowButton();
  void Dismiss();
  void ShowReStartGameButton() { _others->Show({_restart}); }
  void DismissRestartButton() { _others->HideAll(); }

  // Hears that the panel for raises opens or closes.
  std::function<void(bool)> onRaisePanel;

 private:
  void Do(Stud5Action action, const Decimal& total = 0);
  void OnClickRaise();
  void OnClickCancelRaise();
  // Those that the turn allows, with CANCEL in place of RAISE while the panel is open.
  ButtonSets::Set Allowed(bool isRaising);

  SeatsServer* _server = nullptr;
  ButtonSets *_buttons = nullptr, *_others = nullptr;
  Button *_fold = nullptr, *_check = nullptr, *_call = nullptr, *_bet = nullptr, *_raise = nullptr, *_allIn = nullptr;
  Button *_cancel = nullptr, *_restart = nullptr;
  RaisePanelController* _raisePanel = nullptr;
};

}  // namespace seats
