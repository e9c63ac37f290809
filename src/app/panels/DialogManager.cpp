#include "app/panels/DialogManager.h"

#include "app/RunningTable.h"
#include "app/Services.h"
#include "app/panels/BankrollSettingPanel.h"
#include "app/panels/RefillPackPanelController.h"
#include "app/player/UserController.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

static constexpr float kOfferTime = 5;  // seconds
static constexpr int kOfferFontSize = 55;

static void WatchAdvertisement() {
  Events::Send(MessengerDefine::WatchAdsReceiveMoney);
}

static void ManageBankroll() {
  BankrollSettingPanel::GetInstance()->Show(false, false);
}

void DialogManager::Layout() {
  _notEnoughMoneyPanelVer2 = NewItem("REFILL PACK", [this] { OnClickRefillPack(); });
  _notEnoughtMoneyBankrollPanel = NewItem("FREE CHIPS", [this] { OnClickFreeChipBankroll(); });
  const auto layout = [](Object* panel) { panel->Add<RefillPackPanelController>()->Layout(); };
  _refillPanel = Object::Build(Owner(), "refill pack", layout, false);
}

// ---- messages

DialogItem* DialogManager::NewItem(const std::string& extraCaption, Action onExtra) {
  const auto layout = [&](Object* box) { box->Add<DialogItem>()->Layout(extraCaption, onExtra); };
  return Object::Build(Owner(), "dialog", layout, false)->Get<DialogItem>();
}

void DialogManager::Show(const std::string& message, float timeHide, Action callback, bool isTwoButton,
                         Action cancelCallback, int fontSize) {
  GetInstance()->GetItem({message, timeHide, std::move(callback), isTwoButton, std::move(cancelCallback), fontSize});
}

DialogItem* DialogManager::GetItem(DialogItem::Data data) {
  const auto idle =
      std::find_if(_listItem.begin(), _listItem.end(), [](auto* item) { return !item->Owner()->Active(); });
  DialogItem* item = idle == _listItem.end() ? _listItem.emplace_back(NewItem()) : *idle;
  item->SetData(std::move(data));
  return item;
}

void DialogManager::HideAll() {
  if (!Exists()) return;
  for (DialogItem* item : GetInstance()->_listItem) item->Owner()->SetActive(false);
}

// ---- when money runs short

// Uses up a free refill when one is left.
bool DialogManager::GrantRefill(const Decimal& money, float timeHide, const std::string& warning) {
  UserController& user = UserController::GetInstance();
  if (user.TimeRefillMoney() < 1) return false;
  user.BankRoll(user.BankRoll() + money);
  user.TimeRefillMoney(user.TimeRefillMoney() - 1);
  RunningTable::ReceiveOutsideMoney(money);
  Events::Send(MessengerDefine::RequestGetMoneyAfterWatchAds);
  Show("Refills left: " + std::to_string(user.TimeRefillMoney()) + "/" +
           std::to_string(GameSetting::DEFAULT_REFILL_TIME) + "\nYou received " + Utility::ConvertSum(money) +
           " chips." + warning,
       timeHide);
  return true;
}

void DialogManager::OfferAdvertisement(const std::string& withRefillPack, const std::string& without) {
  if (Services::Current().hasRefillPack()) {
    GetInstance()->_notEnoughMoneyPanelVer2->SetData(
        {withRefillPack, kOfferTime, WatchAdvertisement, true, {}, kOfferFontSize});
  } else {
    Show(without, kOfferTime, WatchAdvertisement, true);
  }
}

void DialogManager::ShowNotEnoughMoney(const Decimal& neededMoney) {
  UserController& user = UserController::GetInstance();
  const std::string needed = Utility::ConvertSum(neededMoney) + (neededMoney == 1 ? " chip" : " chips");
  if (user.EnableBankroll()) {
    return GetInstance()->_notEnoughtMoneyBankrollPanel->SetData(
        {"Not enough chips in your bankroll!\nYou need " + needed + ".\nOpen bankroll management?", kOfferTime,
         ManageBankroll, true});
  }
  const Decimal money = user.GetWatchAdsMoney();
  const bool isTooMuch = neededMoney > UserController::GetMaxWatchAdsMoney();
  const std::string warning = isTooMuch ? "\n\nPlease consider lowering your bet." : "";
  if (GrantRefill(money, 0, warning)) return;
  const std::string offer = "\nWatch a 5-second ad to receive " + Utility::ConvertSum(money) + " chips?" + warning;
  const std::string text = "Not enough chips!\nYou need " + needed + "." + offer;
  OfferAdvertisement(text, text);
}

void DialogManager::ShowNotEnoughMoneyIsolateVideoPoker() {
  UserController& user = UserController::GetInstance();
  if (user.EnableBankroll()) {
    return Show("Not enough chips in your bankroll. Open bankroll management?", kOfferTime, ManageBankroll, true);
  }
  const std::string money = Utility::ConvertSum(user.GetWatchAdsMoney());
  Show("Not enough credits. Watch a 5-second ad to receive " + money + " credits?", 0, WatchAdvertisement);
}

void DialogManager::ShowDialogClickUserMoneyPanel() {
  if (UserController::GetInstance().EnableBankroll()) {
    return BankrollSettingPanel::GetInstance()->Show(true, false);
  }
  const Decimal money = UserController::GetInstance().GetWatchAdsMoney();
  if (GrantRefill(money, kOfferTime, "")) return;
  const std::string offer = "an ad to receive " + Utility::ConvertSum(money) + " chips?";
  OfferAdvertisement("Watch " + offer, "Do you want to watch " + offer);
}

void DialogManager::OnClickRefillPack() {
  _notEnoughMoneyPanelVer2->OnClickCancel();
  _refillPanel->SetAsLastSibling();
  Utility::AnimShow(_refillPanel);
}

void DialogManager::OnClickFreeChipBankroll() {
  _notEnoughtMoneyBankrollPanel->OnClickCancel();
  WatchAdvertisement();
}
