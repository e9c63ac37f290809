#include "table/scene/BettingSteps.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BaseGameScene.h"

namespace {
constexpr float kNextSpot = 0.2f, kRebetDeal = 0.5f;  // seconds, times the game speed
}

BettingSteps::Spot& BettingSteps::Add(Spot spot) {
  _spots.push_back(std::move(spot));
  return _spots.back();
}

void BettingSteps::Begin() {
  Open(0);
}

Decimal BettingSteps::Total() const {
  Decimal total;
  for (const Spot& spot : _spots) total += spot.amount * spot.times;
  return total;
}

void BettingSteps::Reset() {
  for (Spot& spot : _spots) spot.amount = 0;
}

bool BettingSteps::Covers(const Decimal& money) const {
  const Decimal needed = Total() + money + scene->JackpotStake();
  if (UserController::GetInstance().BankRoll() >= needed) return true;
  DialogManager::ShowNotEnoughMoney(needed);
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

void BettingSteps::ShowButtons() {
  const bool canRepeat = Now().amount <= 0 && Now().last > 0;
  buttons->Show(canRepeat ? Now().buttons.empty : Now().buttons.filled);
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
  buttons->ShowLater(kNextSpot * scene->Speed(), [this] {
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
  if (!Covers(0)) {
    Open(0);
    return;
  }
  Close();
  start(isDeal);
}

// ---- on the open spot

void BettingSteps::OnChip(const Decimal& chip) {
  if (!_isOpen || !Covers(chip * Now().times)) return;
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
  ShowButtons();
  scene->UpdateBettingUIAfterClearBet();
}

void BettingSteps::OnLastBet() {
  if (!_isOpen || !Covers((Now().last - Now().amount) * Now().times)) return;
  SoundManager::PlayButtonTapSound();
  Now().amount = Now().last;
  Now().addChips(Now().amount, Now().amount);
  ShowButtons();
  scene->UpdateBettingUIAfterLastBet();
}

bool BettingSteps::Rebet(const std::vector<Decimal>& amounts) {
  SoundManager::PlayButtonTapSound();
  for (const Spot& spot : _spots) {
    if (spot.amount > 0) spot.clearChips();
  }
  Reset();
  Decimal needed;
  for (size_t i = 0; i < _spots.size(); ++i) {
    if (IsOffered(_spots[i])) needed += amounts[i] * _spots[i].times;
  }
  if (!Covers(needed)) {
    Open(0);
    return false;
  }
  Close();
  for (size_t i = 0; i < _spots.size(); ++i) {
    if (!IsOffered(_spots[i]) || amounts[i] <= 0) continue;
    _spots[i].amount = amounts[i];
    _spots[i].addChips(amounts[i], amounts[i]);
  }
  scene->UpdateBettingUI(false);
  buttons->ShowLater(kRebetDeal * scene->Speed(), [this] { Start(false); });
  return true;
}
