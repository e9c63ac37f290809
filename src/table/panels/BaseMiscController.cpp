#include "table/panels/BaseMiscController.h"

#include "cards/CardHandRank.h"
#include "cards/HandText.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "table/panels/MoneyPill.h"

namespace {
constexpr float kWinPanelFade = 0.3f, kFlight = 0.5f, kAfterFlight = 1.75f;  // seconds, times the speed
}

void BaseMiscController::OnAdd() {
  Owner()->SetLayer(Layer::InGameUI);
  Label* figure = MakeMoneyPill(Owner(), "WIN", -216, 290);
  _moneyWinPanel = figure->Owner()->Parent();
  _moneyWinPanel->Add<AtEdge>(Vec2{-1, 1});
  _moneyWinText = figure->Owner()->Add<MoneyRunAnimation>(figure);
  _winTextObject = FeltNotice::Make(Owner(), _places.message, "ui/label-gold");
  _noWinObject = FeltNotice::Make(Owner(), _places.message, "ui/label-red");
  _pushObject = FeltNotice::Make(Owner(), _places.message, "ui/label-push");
  _moneyWinTmp = FeltNotice::Make(Owner(), _places.winStart, "ui/label-gold");
  Reset();
}

void BaseMiscController::Reset() {
  _isWinPanelShown = false;
  Tween::KillAll(_moneyWinPanel);
  _moneyWinPanel->SetAlpha(0);
  _moneyWinPanel->SetActive(false);
  _moneyWinText->UpdateMoneyNoAnim(0);
  _flight.Stop();
  for (FeltNotice* notice : {_winTextObject, _noWinObject, _pushObject, _moneyWinTmp}) notice->HideAtOnce();
  DismissTrail();
}

// ---- the sum of the wins

void BaseMiscController::ShowWinPanel() {
  if (std::exchange(_isWinPanelShown, true)) return;
  // One that is still fading out counts anew.
  if (_moneyWinPanel->ActiveSelf()) _moneyWinText->UpdateMoneyNoAnim(0);
  _moneyWinPanel->SetActive(true);
  Tween::Fade(_moneyWinPanel, 1, _speed * kWinPanelFade);
}

void BaseMiscController::HideWinPanel() {
  if (!std::exchange(_isWinPanelShown, false)) return;
  Tween::Fade(_moneyWinPanel, 0, _speed * kWinPanelFade).Then([this] {
    _moneyWinPanel->SetActive(false);
    _moneyWinText->UpdateMoneyNoAnim(0);
  });
}

void BaseMiscController::ShowTempWinObject(const std::string& text) {
  _flight.Stop();
  _flight = Run(Fly(text));
}

Task BaseMiscController::Fly(std::string text) {
  Object* amount = _moneyWinTmp->Owner();
  _moneyWinTmp->ShowAtOnce(text);
  amount->SetPosition(_places.winStart);
  co_await Tween::Move(amount, _places.winFinish, _speed * kFlight, Ease::OutBack).Done();
  co_await RealSeconds(_speed * kAfterFlight);
  _moneyWinTmp->HideAtOnce();
}

// ---- messages

void BaseMiscController::Turn(FeltNotice* notice, const std::string& text, bool isActive, float seconds) {
  isActive ? notice->Show(text, _speed * seconds) : notice->Hide(_speed * seconds);
}

void BaseMiscController::ShowPokerHand(const CardHand& hand, bool isWin, bool isFiveCard) {
  const std::string name = hand.HandRank == CardHandRank::SUPER_ROYAL_FLUSH_RANK
                               ? "Super Royal Flush"
                               : Utility::GetRankStringFromInt(hand.HandRank, isFiveCard);
  (isWin ? _winTextObject : _noWinObject)->Show(name, _speed * kFade);
}

// ---- the light

void BaseMiscController::MoveTrailTo(Vec2 destination) {
  if (_trail) _trail->MoveToPos(destination);
}

void BaseMiscController::DismissTrail() {
  if (_trail) _trail->Dissmiss();
}
