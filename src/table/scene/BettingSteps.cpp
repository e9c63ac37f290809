#include "table/scene/BettingSteps.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BaseGameScene.h"
#include "table/settings/BaseSettingPanel.h"

BettingSteps::Spot& BettingSteps::Add(Spot spot) {
  _spots.push_back(std::move(spot));
  return _spots.back();
}

void BettingSteps::Begin() {
  Open(0);
}

Task BettingSteps::BeginNext(float pause) {
  const BaseSettingPanel* settings = BaseSettingPanel::Instance();
  if (settings && settings->AutoRebet()) {
    co_await Seconds(pause * scene->Speed());
    OnRebet();
  } else {
    Begin();
  }
}

Decimal BettingSteps::Total() const {
  Decimal total;
  for (const Spot& spot : _spots) total += spot.amount * spot.times;
  return total;
}

void BettingSteps::Reset() {
  for (Spot& spot : _spots) spot.amount = 0;
}

bool BettingSteps::Covers(const Decimal& total, bool namesShortage) const {
  const Decimal needed = total + scene->JackpotStake();
  const Decimal& money = UserController::GetInstance().BankRoll();
  if (money >= needed) return true;
  DialogManager::ShowNotEnoughMoney(namesShortage ? needed - money : needed);
  return false;
}

// ---- from spot to spot

void BettingSteps::MoveTo(size_t spot) {
  _now = spot;
  trail->MoveToPos(Now().place);
  if (Now().showPays) Now().showPays();
}

void BettingSteps::Open(size_t spot) {
  MoveTo(spot);
  _isOpen = true;
  ShowButtons();
  scene->ShowChipPicker();
}

void BettingSteps::Ask(size_t spot) {
  MoveTo(spot);
  buttons->Show(Now().buttons.ask);
}

void BettingSteps::Later(float wait, std::function<void()> show) {
  buttons->ShowLater(wait * scene->Speed(), std::move(show));
}

void BettingSteps::ShowButtons(float wait) {
  Later(wait, [this] {
    const bool canRepeat = Now().amount <= 0 && Now().last > 0;
    buttons->Show(canRepeat ? Now().buttons.empty : Now().buttons.filled);
  });
}

// Nothing more can be tapped until the next question, or the round, comes.
void BettingSteps::Close() {
  _isOpen = false;
  buttons->HideAll();
  scene->HideChipPicker();
}

void BettingSteps::OnOK() {
  if (_spots[0].amount <= 0) return;
  SoundManager::PlayButtonTapSound();
  Close();
  Later(manner.next, [this] {
    size_t next = _now + 1;
    while (next < _spots.size() && !IsOffered(_spots[next])) ++next;
    next < _spots.size() ? Ask(next) : Start(false);
  });
}

void BettingSteps::OnNoBet() {
  if (Now().amount > 0) Now().clearChips();
  Now().amount = 0;
  _now + 1 == _spots.size() ? OnDeal() : OnOK();
}

void BettingSteps::OnEnter() {
  SoundManager::PlayButtonTapSound();
  Open(_now);
}

void BettingSteps::OnDeal() {
  if (_spots[0].amount <= 0) return;
  SoundManager::PlayButtonTapSound();
  Start(true);
}

void BettingSteps::Start(bool isDeal) {
  if (!Covers(Total())) return Open(0);
  Close();
  for (Spot& spot : _spots) spot.lastRound = spot.amount;
  start(isDeal);
}

// ---- on the open spot

void BettingSteps::OnChip(const Decimal& chip) {
  if (!_isOpen || !Covers(Total() + chip * Now().times, manner.namesShortage)) return;
  Now().amount += chip;
  Now().addChips(chip, Now().amount);
  ShowButtons();
  scene->UpdateBettingUI(false);
}

void BettingSteps::OnClear() {
  if (!_isOpen) return;
  SoundManager::PlayButtonTapSound();
  Now().amount = 0;
  Now().clearChips();
  scene->UpdateBettingUIAfterClearBet();
  if (!Now().isAskedAgain) return ShowButtons(manner.cleared);
  Close();
  Later(manner.cleared, [this] { Ask(_now); });
}

void BettingSteps::OnLastBet() {
  if (!_isOpen || !Covers(Total() + (Now().last - Now().amount) * Now().times)) return;
  SoundManager::PlayButtonTapSound();
  Now().amount = Now().last;
  Now().addChips(Now().amount, Now().amount);
  scene->UpdateBettingUIAfterLastBet();
  ShowButtons(manner.repeated);
}

void BettingSteps::OnRebet() {
  SoundManager::PlayButtonTapSound();
  const auto again = [](const Spot& spot) { return IsOffered(spot) ? spot.lastRound.value_or(spot.last) : 0; };
  Decimal total;
  for (const Spot& spot : _spots) total += again(spot) * spot.times;
  if (!Covers(total)) return Open(0);

  Close();
  for (Spot& spot : _spots) {
    if (spot.amount > 0) spot.clearChips();
    spot.amount = again(spot);
    if (spot.amount > 0) spot.addChips(spot.amount, spot.amount);
  }
  scene->UpdateBettingUI(false);
  Later(manner.rebet, [this] { Start(false); });
}
