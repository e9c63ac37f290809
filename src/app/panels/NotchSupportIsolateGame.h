// Keeps a one-game table's pay table clear of the notch: it moves aside while the phone is held with the notch on the
// left.
#pragma once

#include "engine/scene/Object.h"

class NotchSupportIsolateGame : public Component {
 public:
  // Whether a table so far had one. The table then leaves the pay table's place to it.
  static inline bool IsNotch = false;

  // A table without a jackpot gives no panel for it.
  explicit NotchSupportIsolateGame(Object* payoutPanel, Object* jackPotPanel = nullptr)
      : _payoutPanel(payoutPanel), _jackPotPanel(jackPotPanel) {}
  void Start() override;
  void SetLayOutLeft();
  void SetLayOutRight();

 private:
  Task Check();

  Object* const _payoutPanel;
  Object* const _jackPotPanel;
  Vec3 _originPayoutPos, _originJackpotPos;
};
