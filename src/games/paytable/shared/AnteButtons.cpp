#include "games/paytable/shared/AnteButtons.h"

namespace paytable {

void AnteButtons::Make(ButtonSets* buttons, const std::function<void(int antes)>& bet, std::function<void()> foldHand) {
  const ButtonPlace places[] = {ButtonPlace::Bet, ButtonPlace::Bet2, ButtonPlace::Bet3};
  sets = buttons;
  for (int i = 0; i < 3; ++i) bets[i] = buttons->AddButton("BET", places[i], "green", [=] { bet(i + 1); });
  fold = buttons->AddButton("FOLD", ButtonPlace::Fold, "red", std::move(foldHand));
}

void AnteButtons::Show(const Decimal& ante) {
  for (int i = 0; i < 3; ++i) ButtonSets::Priced(bets[i], ante * (i + 1));
  sets->Show({bets[0], bets[1], bets[2], fold});
}

}  // namespace paytable
