// Tells the player something: message boxes with one button or two, and the offers made when money runs short.
//
//   DialogManager::Show("Please place your bet first!", 5);
//   DialogManager::Show("Leave the table?", 0, [=] { Leave(); }, true);
//   if (stake > user.BankRoll()) return DialogManager::ShowNotEnoughMoney(stake);
#pragma once

#include "app/panels/BasePopup.h"
#include "app/panels/DialogItem.h"
#include "engine/base/Decimal.h"

class DialogManager : public BasePopup<DialogManager> {
 public:
  using Action = DialogItem::Action;

  // OK runs `callback`. Cancel, and the end of `timeHide` seconds when that's above 0, run `cancelCallback`.
  // A `fontSize` of 0 is the usual one.
  static void Show(const std::string& message, float timeHide = 0, Action callback = {}, bool isTwoButton = false,
                   Action cancelCallback = {}, int fontSize = 0);
  // Closes the messages at once, without an answer.
  static void HideAll();

  // A bet needs more than the bankroll. Grants a free refill, or offers the bankroll's settings, a refill pack or an
  // advertisement. The caller does nothing further.
  static void ShowNotEnoughMoney(const Decimal& neededMoney);
  static void ShowNotEnoughMoneyAutoAward(const Decimal& money) { ShowNotEnoughMoney(money); }
  static void ShowNotEnoughMoneyIsolateVideoPoker();
  // The player tapped the money panel.
  static void ShowDialogClickUserMoneyPanel();

  DialogItem* GetItem(DialogItem::Data data);
  void Layout();

 private:
  static bool GrantRefill(const Decimal& money, float timeHide, const std::string& warning);
  static void OfferAdvertisement(const std::string& withRefillPack, const std::string& without);
  DialogItem* NewItem(const std::string& extraCaption = "", Action onExtra = {});
  void OnClickRefillPack();
  void OnClickFreeChipBankroll();

  std::vector<DialogItem*> _listItem;                   // grows when all are in use
  DialogItem* _notEnoughMoneyPanelVer2 = nullptr;       // with a button to the refill pack
  DialogItem* _notEnoughtMoneyBankrollPanel = nullptr;  // with a button for free chips
  Object* _refillPanel = nullptr;
};
