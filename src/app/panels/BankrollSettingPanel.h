// Where the player chooses the bankroll: the part of the money that the tables may stake. A fixed amount, a quarter,
// half or three quarters of the money, or no bankroll, which stakes it all. One-game editions ask at every start.
#pragma once

#include <array>

#include "app/panels/BasePopup.h"
#include "app/show/MoneyRunAnimation.h"
#include "engine/view/Widgets.h"

class BankrollSettingPanel : public BasePopup<BankrollSettingPanel> {
 public:
  enum Option { Fixed, Quarter, Half, ThreeQuarters, NoBankroll, Options };

  // Hidden when it's new.
  static BankrollSettingPanel* GetInstance() { return BasePopup::GetInstance(false); }
  // When a game starts: applies the stored choice. Asks when the player wants that or the choice isn't covered, as soon
  // as nothing lies on the table or over it.
  static Task CheckAndShow();
  // The choice counts when the panel is closed. Asked at the start of a game, it counts in any case.
  void Show(bool showCurrentBankroll, bool isShowFirstTime);

  // What the chosen option comes to.
  Decimal GetUserChoosedBankroll() const;

  void OnClickOptionItem(int option);
  void OnInputBankrollValueChange();
  void OnEndInputBankroll();
  void OnClickHelp();
  void OnClickGetMoreChip();
  void OnClickOK();

  void Layout();
  void OnEnable() override;
  void OnDisable() override;

 private:
  struct Row {
    Object* object;
    Toggle* check;
    MoneyRunAnimation* amount;  // none for the fixed amount and without a bankroll
  };
  void LayoutFigures(Object* panel);
  void LayoutOptions(Object* panel);
  void LayoutButtons(Object* panel);
  void LayoutHelp();

  void ReadOption();
  void LoadData();
  void ShowMoney();
  void UpdateOptionItem(int option);
  void SetFixedAmount(const Decimal& amount);
  void OnFinishSetting();
  Task FinishAfterRound();

  std::array<Row, Options> _options{};
  TextInput* _inputFixedNumber = nullptr;
  Label* _fixedBankrollText = nullptr;  // the amount in its short form
  MoneyRunAnimation* _currentChipText = nullptr;
  MoneyRunAnimation* _currentBankrollText = nullptr;
  MoneyRunAnimation* _startBankrollText = nullptr;
  MoneyRunAnimation* _chipFromFreeText = nullptr;
  Object* _panel = nullptr;
  Object* _currentFigures = nullptr;  // all but the money
  Object* _hint = nullptr;            // in their place
  Object* _oneButtonPanel = nullptr;  // at the start of a game
  Object* _twoButtonPanel = nullptr;  // at any other time, with the switch that asks at every start
  Toggle* _askWhenGameStartToggle = nullptr;
  Object* _helpPanel = nullptr;

  int _currentOption = NoBankroll;
  Decimal _fixedAmount;
  int _countClickOption = 0;  // changes since the panel was opened
  bool _didWarn = false;      // of playing without a bankroll
  bool _isShowFirstTime = false;
};
