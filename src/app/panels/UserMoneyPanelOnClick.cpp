#include "app/panels/UserMoneyPanelOnClick.h"

#include "app/RunningTable.h"
#include "app/Services.h"
#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

void UserMoneyPanelOnClick::OnClick() {
  DialogManager::ShowDialogClickUserMoneyPanel();
}

void UserMoneyPanelOnClick::Reward() {
  Run(GiveReward());
}

Task UserMoneyPanelOnClick::GiveReward() {
  const Decimal money = UserController::GetInstance().GetWatchAdsMoney();
  Services::Current().showOutOfMoneyAd();
  co_await Seconds(1);
  DialogManager::Show("You have received " + Utility::ConvertMoneyNormal(money) + " chips.", 0, [money] {
    UserController& user = UserController::GetInstance();
    user.BankRoll(user.BankRoll() + money);
    user.IncChipFromFreeBankroll(money);
    RunningTable::ReceiveOutsideMoney(money);
    Events::Send(MessengerDefine::OnChangeBankroll);
  });
}
