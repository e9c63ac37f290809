// The bet of a place on the table: hidden while it is 0.
#pragma once

#include "table/panels/UserMoneyPanel.h"

class UserBetPanel : public Component {
 public:
  explicit UserBetPanel(UserMoneyPanel* panel) : _panel(panel) {}
  // In the place of the table's bet panel.
  static UserBetPanel* Make(Object* parent) {
    UserMoneyPanel* panel = UserMoneyPanel::MakeBet(parent);
    return panel->Owner()->Add<UserBetPanel>(panel);
  }

  void Show(const Decimal& money) {
    if (money == 0) return Hide();
    Owner()->SetActive(true);
    _panel->UpdateMoneyValue(money, false);
  }
  void Hide() { Owner()->SetActive(false); }
  const Decimal& GetBetMoney() const { return _panel->GetCurrentBetMoney(); }

 private:
  UserMoneyPanel* const _panel;
};
