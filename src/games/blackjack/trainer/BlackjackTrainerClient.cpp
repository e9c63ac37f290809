#include "games/blackjack/trainer/BlackjackTrainerClient.h"

#include "app/sound/SoundManager.h"
#include "engine/view/Touch.h"
#include "games/blackjack/trainer/BlackjackTrainerCardController.h"
#include "games/blackjack/trainer/BlackjackTrainerDrillGamePlayPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerMenuPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerMiscUiController.h"
#include "games/blackjack/trainer/BlackjackTrainerPracticeSettingPanel.h"
#include "games/blackjack/trainer/BlackjackTrainerStatPanel.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/SpeedPanelController.h"

namespace trainer {

// ---- the scene

Task BlackjackTrainerClient::AnimateFirstStart() {
  _statController.Init();
  co_await NextFrame();
  AdsManager::GetInstancce()->LoadInterstitialAds(true, AdsManager::AdProvider::AUTO, true);
  AnalManager::GetInstance().LogRoundStart();
  _speedPanel->Init();
  _speedPanel->Show();
  OnSpeedPanelValueChanged();
  _menuPanel->_soundSettingObject->Init();
  _menuPanel->Show();
}

void BlackjackTrainerClient::OnDestroy() {
  _statController.SaveStats();
  BaseGameScene::OnDestroy();
}

void BlackjackTrainerClient::OnWatchAdsReceiveMoneyClick() {
  AdsManager::GetInstancce()->CheckAndShowInterstitialAdsNotEnoughMoney();
}

// ---- a drill

Task BlackjackTrainerClient::HandleStartDrill(TrainerRules rules, HandKinds kinds, int totalHandCount) {
  _countdown.Stop();
  _isAsked = false;
  _panelsOpen = 0;
  IsGamePlaying(false);
  _cardController->Reset();
  _miscController->DismissAll();
  _buttons->HideAll();
  _gamePlayPanel->SetInfor(rules, kinds, totalHandCount);
  _menuPanel->Close();
  _statController.SetDrillReporter(rules);
  co_await Seconds(0.5f);
  _server->RequestStartHand();
}

Task BlackjackTrainerClient::HandleStartHand(float timePerRound, Drill::Hand hand) {
  _currentCards = hand;
  co_await _cardController->Deal(hand);
  // The answers are there before the cards turn, so that no tap comes too early to count.
  ButtonSets::Set answers;
  for (const BlackjackAction action : _server->GetListAction()) {
    answers.push_back(_answers[static_cast<size_t>(action)]);
    answers.back()->SetInteractable(true);
  }
  _buttons->Show(answers);
  co_await _cardController->ShowHand();
  _isAsked = true;
  IsGamePlaying(_panelsOpen == 0);  // a panel may have been opened while the cards were dealt
  if (timePerRound <= 0) co_return;
  _countdown = Run(_miscController->ShowTimer(timePerRound, [this] { return IsGamePlaying() && CanAnswer(); }));
  co_await _countdown;
  _buttons->HideAll();
  _server->RequestAction(BlackjackAction::None);
}

bool BlackjackTrainerClient::TakesNews() {
  const Button* start = _menuPanel->StartButton();
  return start->Owner()->Active() && IsReached(start);
}

bool BlackjackTrainerClient::IsReached(const Button* button) {
  const Object* hit = button->Owner();
  const Object* touched = Touch::At(hit->World().Apply({}));
  while (touched && touched != hit) touched = touched->Parent();
  return touched;
}

void BlackjackTrainerClient::OnClickAction(BlackjackAction action) {
  if (!_isAsked) return;
  SoundManager::GetInstance()->PlaySoundTap();
  Button* answer = _answers[static_cast<size_t>(action)];
  _buttons->Show({answer});
  answer->SetInteractable(false);
  _server->RequestAction(action);
}

Task BlackjackTrainerClient::HandleHandResult(HandResult result) {
  _countdown.Stop();
  _isAsked = false;
  IsGamePlaying(false);
  _statController.ReportAnswer(result.chosenAction, result.handKind, result.isCorrect);
  co_await Seconds(0.1f * _speed);

  if (result.isCorrect) {
    SoundManager::PlayDingSound();
    _miscController->ShowCorrect();
  } else {
    _gamePlayPanel->UpdateLastWrongHand(_currentCards, result.chosenAction, result.correctAction);
    _miscController->ShowIncorrect(result.chosenAction, result.correctAction);
  }
  _gamePlayPanel->UpdateStatistic(result.handLeft, _statController.GetCurrentDrillReporter());
  if (result.handLeft == 0) _statController.SaveStats();
  co_await Seconds(0.3f * _speed);

  AdsManager::GetInstancce()->CheckAndShowInterstitialAds(false);  // a wrong answer loses no chips
  RequestShowRatePanel(result.isCorrect);
  Button* answer =
      result.chosenAction == BlackjackAction::None ? nullptr : _answers[static_cast<size_t>(result.chosenAction)];
  _buttons->Show({answer, result.handLeft == 0 ? _resultButton : _nextHandButton});
}

void BlackjackTrainerClient::OnClickNextHand() {
  _buttons->HideAll();
  _miscController->DismissAll();
  _cardController->Reset();
  _server->RequestStartHand();
}

void BlackjackTrainerClient::OnClickResultButton() {
  _drillResultPanel->Show(_statController.GetCurrentDrillReporter());
}

// ---- panels over the table

void BlackjackTrainerClient::Pause() {
  ++_panelsOpen;
  IsGamePlaying(false);
}

void BlackjackTrainerClient::Resume() {
  _panelsOpen = std::max(0, _panelsOpen - 1);
  if (_isAsked) IsGamePlaying(_panelsOpen == 0);
}

void BlackjackTrainerClient::OnClickStatistic() {
  Pause();
  _statPanel->Show([this] { Resume(); });
}

void BlackjackTrainerClient::OnClickStrategyChart() {
  Pause();
  _strategyChartPanel->ShowOnly(_server->Rules(), [this] { After(0.5f, [this] { Resume(); }); });
}

void BlackjackTrainerClient::OnClickMenu() {
  Pause();
  _menuPanel->ShowFromGamePlay([this] { Resume(); });
}

void BlackjackTrainerClient::OnClickSetting() {
  Pause();
  _menuPanel->LeadBackTo([this] { Resume(); });  // from there, the player gets back to the hand
  _practiceSettingPanel->Show();
}

}  // namespace trainer
