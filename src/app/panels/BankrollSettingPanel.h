// Where the player chooses the bankroll: the part of the money that the tables may stake. A fixed amount, a quarter,
// half or three quarters of the money, or no bankroll, which stakes it all. One-game editions ask at every start.
#pragma once

#include <array>

#include "app/panels/BasePopup.h"
#include "engine/base/Decimal.h"
#include "engine/view/Widgets.h"

class MoneyRunAnimation;

class BankrollSettingPanel : public BasePopup<BankrollSettingPanel> {
 public:
  enum Option { Fixed, Quarter, Half, ThreeQuarters, NoBankroll };

  // Hidden when it's new.
  static BankrollSettingPanel* GetInstance() { return BasePopup::GetInstance(false); }
  // When a game starts: applies the stored choice, and asks when the player wants that or the choice isn't covered.
  static void CheckAndShow();
  // Asked at the start of a game, the panel has no way out but OK.
  void Show(bool showCurrentBankroll, bool isShowFirstTime);

  // What the chosen option comes to.
  Decimal GetUserChoosedBankroll() const;

  void OnClickOptionItem(int option);
  void OnInputBankrollValueChange();
  void OnEndInputBankroll();
  void OnClickAskWhenGameStart(bool willAsk);
  void OnClickHelp();
  void OnCloseHelp();
  void OnClickGetMoreChip();
  void OnClickOK();
  void OnFinishSetting(const Decimal& bankroll);

  void Layout();
  void OnEnable() override;
  void OnDisable() override;

 private:
  struct Row {
    Object* object;
    Toggle* check;
    MoneyRunAnimation* amount;  // none for the fixed amount and without a bankroll
  };
  Object* LayoutFigures(Object* panel);
  void LayoutOptions(Object* panel);
  void LayoutButtons(Object* panel);
  void LayoutHelp();
  void LoadData();
  void UpdateOptionItem(int option);
  void ShowFixedAmount(const Decimal& amount);

  std::array<Row, NoBankroll + 1> _options{};
  TextInput* _inputFixedNumber = nullptr;
  Label* _fixedBankrollText = nullptr;  // the amount in its short form
  MoneyRunAnimation* _currentChipText = nullptr;
  MoneyRunAnimation* _currentBankrollText = nullptr;
  MoneyRunAnimation* _startBankrollText = nullptr;
  MoneyRunAnimation* _chipFromFreeText = nullptr;
  Object* _currentFigures = nullptr;  // all but the money
  Object* _oneButtonPanel = nullptr;  // at the start of a game
  Object* _twoButtonPanel = nullptr;  // at any other time
  Toggle* _askWhenGameStartToggle = nullptr;
  Object* _helpPanel = nullptr;

  int _currentOption = NoBankroll;
  int _countClickNoBankroll = 0;
  int _countClickOption = 0;  // changes since the panel was opened
  bool _isShowFirstTime = false;
};
