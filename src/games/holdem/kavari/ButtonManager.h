// The buttons of the Kavari table: those of its bets, the player's three decisions, and the hints of the training mode.
#pragma once

#include "table/scene/BaseButtonControllerPoker.h"

namespace kavari {

class ButtonManager : public BaseButtonControllerPoker {
 public:
  using Call = std::function<void()>;
  struct Actions {
    Call bet, check, fold;
  };
  ButtonManager(BettingSteps* steps, const Actions& actions) : BaseButtonControllerPoker(steps), _actions(actions) {}
  static ButtonManager* Make(Object* parent, BettingSteps* steps, const Actions& actions) {
    return parent->AddChild("buttons")->Add<ButtonManager>(steps, actions);
  }
  void OnAdd() override;

  const Step& Bonus() const { return _bonus; }
  const Step& SixCard() const { return _sixCard; }
  const Step& C5() const { return _c5; }

  // The decisions. `bet` is what the bet costs: it's written on its button.
  void ShowFlopButton(const Decimal& bet) { ShowBet(bet, _foldButton); }
  void ShowTurnButton(const Decimal& bet) { ShowBet(bet, _checkButton); }
  void ShowRiverButton(const Decimal& bet) { ShowBet(bet, _checkButton); }
  // Points at what a good player would do now. Only the edition of this game alone teaches.
  void ShowHint(bool isFold);

 private:
  void ShowBet(const Decimal& bet, Button* other);
  static Object* AddHint(Button* button);

  const Actions _actions;
  Step _bonus, _sixCard, _c5;
  Button *_betButton = nullptr, *_checkButton = nullptr, *_foldButton = nullptr;
  Object *_hintFold = nullptr, *_hintRaise = nullptr;
};

}  // namespace kavari
