// An amount that counts to its new value: the bankroll or the current bet of a table. The last figure is always exactly
// the amount asked for, and a new amount begins where the one before would have ended.
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Label.h"
#include "table/panels/MoneyPill.h"

class UserMoneyPanel : public Component {
 public:
  explicit UserMoneyPanel(const MoneyPill& pill) : _pill(pill), _moneyText(pill.figure) {}
  explicit UserMoneyPanel(Label* figure) : UserMoneyPanel(MoneyPill{.figure = figure}) {}
  // The two at the top left of a table. A tap on the bankroll offers more chips.
  static UserMoneyPanel* MakeBankroll(Object* parent);
  static UserMoneyPanel* MakeBet(Object* parent);

  void OnDisable() override;

  // Shows the panel and counts. A win rings.
  void UpdateMoneyValue(const Decimal& nextValue, bool isWinMoney);
  void Inc(const Decimal& increasedValue) { UpdateMoneyValue(_nextValue + increasedValue, false); }
  // What the figure counts.
  void SetCaption(const std::string& caption) { _pill.SetCaption(caption); }
  // Writes an amount without counting from it later.
  void SetMoney(const Decimal& money);
  // The amount on the screen: in mid-count not yet the new one.
  const Decimal& GetCurrentBetMoney() const { return _currentValue; }

  // The last figure is written short from 10000 on, not only from 100000.
  void SetConvertKM(bool value) { _convertKM = value; }
  void Show() { Owner()->SetActive(true); }
  void Dismiss() { Owner()->SetActive(false); }

 private:
  Task Count(Decimal step, bool isWinMoney);
  void Finish();
  void Write(const Decimal& money);

  const MoneyPill _pill;
  Label* const _moneyText;
  bool _convertKM = false;
  Decimal _currentValue, _nextValue;
  Running _count;
};
