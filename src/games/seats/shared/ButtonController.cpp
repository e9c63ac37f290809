/*
 * Shows the human the buttons of a turn and sends the chosen action to the server. The table's
 * possible actions decide which buttons are seen. BET and RAISE only open the raise panel; its
 * confirmed total takes the same way through Do as the other actions, which clears the screen
 * before the request goes out.
 */
#include "games/seats/shared/ButtonController.h"

#include "values/MoneyText.h"

namespace seats {

using enum Stud5Action;

// BET, RAISE and CANCEL share the place kRaise, which works because Allowed puts CANCEL in for the
// others while the panel is open.
static constexpr ButtonPlace kAllIn{{382, -458}, kDecisionSize}, kRaise{{608, -458}, kDecisionSize},
    kNewHand{{608, -338}, {380, 112}};

ButtonController* ButtonController::Make(Object* parent, SeatsServer* server, std::function<void()> restart) {
  Object* object = Build::Group(parent, {}, "actions");
  auto* self = object->Add<ButtonController>();
  self->_server = server;
  self->_raisePanel = RaisePanelController::Make(object, [self](const Decimal& total) {
    // The panel knows only a total. Whether that's a bet or a raise is read from the table on
    // confirming: a current raise of 0 makes it a BET.
    self->Do(self->_server->Table().CurrentRaise() == 0 ? BET : RAISE, total);
  });
  ButtonSets* buttons = self->_buttons = object->AddChild("buttons")->Add<ButtonSets>();
  self->_fold = buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [self] { self->Do(FOLD); });
  self->_check = buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [self] { self->Do(CHECK); });
  self->_call = buttons->AddButton("CALL", ButtonPlace::Bet, "green", [self] { self->Do(CALL); });
  self->_allIn = buttons->AddButton("ALL IN", kAllIn, "black", [self] { self->Do(ALL_IN); });
  self->_bet = buttons->AddButton("BET", kRaise, "gold", [self] { self->OnClickRaise(); });
  self->_raise = buttons->AddButton("RAISE", kRaise, "gold", [self] { self->OnClickRaise(); });
  self->_cancel = buttons->AddButton("CANCEL", kRaise, "grey", [self] { self->OnClickCancelRaise(); });
  // A set of its own, so that Dismiss can hide the turn's buttons without touching NEW HAND.
  self->_others = object->AddChild("between hands")->Add<ButtonSets>();
  self->_restart = self->_others->AddButton("NEW HAND", kNewHand, "green", std::move(restart));
  return self;
}

ButtonSets::Set ButtonController::Allowed(bool isRaising) {
  const SeatsTable& table = _server->Table();
  const SeatsTable::Actions possible = table.GetListPossibleAction(0);
  const Decimal& money = table.GetPlayer(0).moneyLeft;
  // The sums change from turn to turn, so they're written whenever the set is built. With a raise
  // to 60 and 20 already in, CALL names 40.
  ButtonSets::Priced(_call, table.CurrentRaise() - table.BetOf(0));
  _allIn->caption->SetText("ALL IN\n" + Utility::ConvertSum(money));
  _allIn->caption->SetWraps(true);
  ButtonSets::Set buttons;
  for (const auto& [action, button] : std::initializer_list<std::pair<Stud5Action, Button*>>{
           {FOLD, _fold}, {CHECK, _check}, {CALL, _call}, {ALL_IN, _allIn}, {BET, _bet}, {RAISE, _raise}}) {
    if (std::find(possible.begin(), possible.end(), action) == possible.end()) continue;
    buttons.push_back(isRaising && (action == BET || action == RAISE) ? _cancel : button);
  }
  return buttons;
}

void ButtonController::ShowButton() {
  _buttons->Show(Allowed(false));
}

void ButtonController::Dismiss() {
  _buttons->HideAll();
  _raisePanel->Dismiss();
  // This is told even if the panel was closed already, so a listener must bear a repeated false.
  if (onRaisePanel) onRaisePanel(false);
}

void ButtonController::Do(Stud5Action action, const Decimal& total) {
  // Hiding comes first: if the request led straight to new buttons, hiding afterwards would wipe
  // them out.
  Dismiss();
  _server->Request(action, total);
}

void ButtonController::OnClickRaise() {
  const SeatsTable& table = _server->Table();
  _buttons->Show(Allowed(true));
  // Sums are totals for the round. With 30 in, 50 left and a least raise of 100, the range starts
  // at 80.
  const Decimal least = std::min(table.LeastRaise(), table.BetOf(0) + table.GetPlayer(0).moneyLeft);
  const Decimal most = table.MostRaise(0);
  _raisePanel->Show({.min = least,
                     .max = most,
                     .start = table.Rules().FirstOffer(least, most),
                     .pot = table.GetCurrentPotMoney(),
                     .stake = table.Setup().stake,
                     .isBet = table.CurrentRaise() == 0});
  if (onRaisePanel) onRaisePanel(true);
}

// Nothing goes to the server, so the turn is still open and gets its full set of buttons back.
void ButtonController::OnClickCancelRaise() {
  _raisePanel->Dismiss();
  _buttons->Show(Allowed(false));
  if (onRaisePanel) onRaisePanel(false);
}

}  // namespace seats
