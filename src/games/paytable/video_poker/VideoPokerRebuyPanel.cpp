#include "games/paytable/video_poker/VideoPokerRebuyPanel.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "table/chips/ChipSpriteHolder.h"
#include "table/settings/DropDownPanelController.h"
#include "values/AudioName.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

namespace paytable {

namespace {
constexpr Vec2 kSize{1180, 860}, kRow{1100, 116}, kChoice{320, 96}, kButton{472, 112};
constexpr float kSlider = 980, kPositions = 1000;
constexpr int kUnpayable = 9999;     // what the dialog names when no price can be paid
constexpr double kSoundPause = 0.1;  // seconds
}  // namespace

VideoPokerRebuyPanel* VideoPokerRebuyPanel::Make(std::function<void(const Decimal&, const Decimal&)> buy) {
  VideoPokerRebuyPanel* panel = nullptr;
  Utility::CreateInstance([&](Object* root) { panel = root->Add<VideoPokerRebuyPanel>(); }, false);
  panel->_buy = std::move(buy);
  return panel;
}

void VideoPokerRebuyPanel::OnAdd() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "REBUY", kSize, [this] { Dismiss(); });
  std::vector<std::string> prices;
  for (const Decimal& price : ChipSpriteHolder::GetListBetAmount()) prices.push_back(Utility::ConvertToKM(price));

  _currentCreditText = Build::Text(panel, "", {0, 92}, 110);
  _currentCreditText->SetHeavy(true);
  Build::Text(panel, "credits", {0, 24}, 34, kGold);
  _creditSlider = Build::Slide(panel, {0, -62}, kSlider, 1, 2, [this](float at) { OnSliderValueChanged(at); });
  _creditSlider->SetWhole(true);

  Object* left = Build::Row(panel, "Money left", {0, -186}, {kRow.x, 100});
  _moneyLeft = Build::Text(left, "", {kRow.x / 2 - 32, 0}, 46, kGold, Align::Right);
  _moneyLeft->SetHeavy(true);
  Build::Push(
      panel, "MORE CHIPS", {-281, -330}, kButton, [this] { OnClickMoreChip(); }, "grey");
  _confirm = Build::Push(panel, "BUY", {281, -330}, kButton, [this] {
    if (IsShown() && _count > 0) _buy(GetCreditPrice(), _count);
  });

  // Last, so that its list lies above all else.
  Object* row = Build::Row(panel, "One credit costs", {0, 236}, kRow);
  _dropDownPanel = DropDownPanelController::Make(row, prices, {kRow.x / 2 - kChoice.x / 2 - 24, 0}, kChoice);
  _dropDownPanel->SetCallBack([this](bool isEnable) { OnDropDownItemClicked(isEnable); });

  for (const Event<>* moneyCame :
       {&MessengerDefine::OnChangeBankroll, &MessengerDefine::RequestGetMoneyAfterWatchAds}) {
    Listen(*moneyCame, [this] {
      if (IsShown()) UpdatePrices();
    });
  }
}

// ---- opened and closed

int VideoPokerRebuyPanel::OfferedPrices() {
  const auto prices = ChipSpriteHolder::GetListBetAmount();
  const Decimal& money = UserController::GetInstance().BankRoll();
  const auto covered = std::ranges::upper_bound(prices, money) - prices.begin();
  return std::max(0, static_cast<int>(covered) - 1);
}

void VideoPokerRebuyPanel::Show() {
  if (!IsShown()) Utility::AnimShow(Owner());
  UpdatePrices();
  if (OfferedPrices() == 0) DialogManager::ShowNotEnoughMoney(kUnpayable);
}

void VideoPokerRebuyPanel::UpdatePrices() {
  const int offered = OfferedPrices();
  _dropDownPanel->SetActiveIndex(offered);
  _dropDownPanel->SetCurrentIndex(offered / 2);
  UpdateSlider();
}

void VideoPokerRebuyPanel::Dismiss() {
  if (IsShown()) Utility::AnimHide(Owner());
}

// ---- the choice

Decimal VideoPokerRebuyPanel::GetCreditPrice() const {
  return ChipSpriteHolder::GetListBetAmount()[static_cast<size_t>(_dropDownPanel->GetCurrentIndex())];
}

void VideoPokerRebuyPanel::OnDropDownItemClicked(bool isEnable) {
  isEnable ? UpdateSlider() : DialogManager::ShowNotEnoughMoney(kUnpayable);
}

// A short range has a position for each number; the slider of a long one holds shares of it.
void VideoPokerRebuyPanel::UpdateSlider() {
  _most = (UserController::GetInstance().BankRoll() / GetCreditPrice()).Truncate();
  const Decimal middle = ((_most + 1) / 2).Truncate();
  const float positions = std::min(_most, Decimal(static_cast<int>(kPositions))).ToFloat();
  _creditSlider->SetRange(1, std::max(positions, 1.0f));
  if (_most > 0) _creditSlider->SetSilently((middle / _most).ToFloat() * positions);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::KEYBOARD_TYPING2);
  _lastTimePlayerSoundWager = World::RealTime();
  ShowCount(middle);
}

void VideoPokerRebuyPanel::OnSliderValueChanged(float position) {
  const Decimal positions(static_cast<int>(_creditSlider->Max()));
  ShowCount(std::max(Decimal(1), (_most * Decimal(static_cast<int>(position)) / positions).Truncate()));
  if (World::RealTime() - _lastTimePlayerSoundWager <= kSoundPause) return;
  _lastTimePlayerSoundWager = World::RealTime();
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::KEYBOARD_TYPING2);
}

void VideoPokerRebuyPanel::ShowCount(const Decimal& count) {
  _count = std::min(count, _most);
  const Decimal cost = _count * GetCreditPrice();
  _currentCreditText->SetText(Utility::ConvertMoneyNormal(_count));
  _moneyLeft->SetText(Utility::ConvertMoneyNormal(UserController::GetInstance().BankRoll() - cost));
  _confirm->caption->SetText("BUY FOR " + Utility::ConvertSum(cost));
  _confirm->SetInteractable(_count > 0);
}

void VideoPokerRebuyPanel::OnClickMoreChip() {
  DialogManager::Show(
      "Watch a 5-second ad for some chips?", 0, [] { Events::Send(MessengerDefine::WatchAdsReceiveMoney); }, true);
}

}  // namespace paytable
