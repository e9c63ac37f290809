#include "games/house/hi_lo/HiLoGameController.h"

#include "app/sound/SoundManager.h"
#include "games/house/hi_lo/HiLoViews.h"
#include "games/house/hi_lo/HighLowStats.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "values/AudioName.h"

namespace hi_lo {

void HiLoGameController::Start() {
  BaseGameScene::Start();
  ShowFigures();
}

Decimal HiLoGameController::GetTotalBet() {
  return IsGamePlaying() && _won->total > 0 ? _server->GetCurrentBetMoney() : BaseGameScene::GetTotalBet();
}

void HiLoGameController::ShowFigures() {
  _streak->SetText(std::to_string(_currentStreak));
  _best->SetText(std::to_string(StatController::Record<HighLowStats>().GetHighestStreak()));
}

// ---- the player

bool HiLoGameController::OnClickDeal() {
  return _server->RequestDeal(Amount(0));
}

void HiLoGameController::SetInGameButtonActive(bool isActive) {
  for (Button* button : {_highButton, _lowButton, _collectButton}) button->SetInteractable(isActive);
}

void HiLoGameController::OnClickHiLo(bool isHigh) {
  SetInGameButtonActive(false);
  (isHigh ? _highButton : _lowButton)->face->SetAlpha(1);  // the chosen one stays bright
  _server->RequestHiLo(isHigh);
}

void HiLoGameController::OnClickCollect() {
  Decide();
  _server->RequestCollect();
}

void HiLoGameController::AskForGuess() {
  _cardController->LightFaceUpCard();
  _payoutTable->ShowHightLight(_server->GetCurrentCardValue());
  _highFactor->SetText(FactorText(_server->GetCurrentPayoutHigh()));
  _lowFactor->SetText(FactorText(_server->GetCurrentPayoutLow()));
  SetInGameButtonActive(true);
  if (_currentStreak > 0) {
    _buttons->Show({_highButton, _lowButton, ButtonSets::Priced(_collectButton, _server->GetCurrentBetMoney())});
  } else {
    _buttons->Show({_highButton, _lowButton}, {_collectButton});
  }
  ShowFigures();
}

// ---- a run

Task HiLoGameController::AnimStartGame(Ids listFaceUpCard) {
  BeginRound();
  _currentBetMoneyPanel->SetCaption("STAKE");
  _currentStreak = 0;
  ShowFigures();
  co_await _cardController->AnimStartGame(listFaceUpCard);
  AskForGuess();
}

void HiLoGameController::HandleWinBet(Decimal, const Ids& listDealCard, const Ids& listDealCardAfterAK, bool isHigh) {
  StatController::Record().ReportWin(1);
  StatController::Record().ReportRound(1);
  Run(AnimWinBet(listDealCard, listDealCardAfterAK, isHigh));
}

Task HiLoGameController::AnimWinBet(Ids listDealCard, Ids listDealCardAfterAK, bool isHigh) {
  ++_currentStreak;
  co_await _cardController->AnimDealListCardFaceDown(listDealCard);
  (isHigh ? _highText : _lowText)->ShowCustom(isHigh ? "Higher" : "Lower");
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::WIN);
  co_await Seconds(0.35f * _speed);

  // All that was won so far, as one heap.
  Free(std::exchange(_won->list, {}));
  _won->total = _server->GetCurrentBetMoney() - _ante->total;
  if (_won->total > 0) {
    _won->list = _baseChipController->AddChip(_baseChipController->places.dealerPos, _won->At(), _won->total);
  }
  _won->view->ShowSum(_won->total);
  _currentBetMoneyPanel->UpdateMoneyValue(_server->GetCurrentBetMoney(), false);
  co_await Seconds(0.5f * _speed);

  _payoutTable->ShowHightLight(-1);
  _highText->Dissmiss();
  _lowText->Dissmiss();
  co_await _cardController->MoveFaceUpCardToTrap();
  co_await _cardController->MoveFaceDownCardToFaceUp();
  if (listDealCardAfterAK.empty()) {
    co_await _cardController->DealCardFaceDown();
  } else {
    co_await _cardController->MoveFaceUpCardToTrap();
    co_await _cardController->AnimStartGame(listDealCardAfterAK);
  }
  AskForGuess();
}

Task HiLoGameController::AnimLoseGame(Ids listDealCard, bool isHigh) {
  constexpr int kBlinks = 5;
  StatController::Record().ReportLose(1);
  StatController::Record().ReportRound(1);
  co_await _cardController->AnimDealListCardFaceDown(listDealCard);
  (isHigh ? _highText : _lowText)->ShowCustom(isHigh ? "Higher" : "Lower");
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::LOSE);
  // The answer that was right.
  Object* right = (isHigh ? _highButton : _lowButton)->face;
  right->SetAlpha(0.35f);
  Tween::Fade(right, 1, 0.13f).PingPong(2 * kBlinks + 1);
  co_await Seconds(1.8f * _speed);
  _ante->Settle(0);
  _baseChipController->MoveAllChipToDealer();
  co_await Seconds(0.7f * _speed);
  _buttons->HideAll();
  co_await AnimEndGame();
}

Task HiLoGameController::AnimCollect(Decimal money) {
  _ante->Settle(money);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::WIN);
  _gameResultPanel->ShowWin(GameType::HIGH_LOW, money);
  _baseChipController->MoveAllChipToUser(true);
  _userMoneyPanel->Inc(money);
  co_await Seconds(2.15f * _speed);
  co_await AnimEndGame();
}

Task HiLoGameController::AnimEndGame() {
  StatController::Record<HighLowStats>().ReportHighestStreak(_currentStreak);
  _payoutTable->ShowHightLight(-1);
  _highText->Dissmiss();
  _lowText->Dissmiss();
  _gameResultPanel->HideAll();
  co_await _cardController->AnimMoveAllCardToPot();
  _currentStreak = 0;
  ShowFigures();
  _currentBetMoneyPanel->SetCaption("BET");
  co_await FinishRound();
}

}  // namespace hi_lo
