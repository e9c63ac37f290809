#include "games/house/red_dog/RedDogClient.h"

#include "games/house/red_dog/RedDogStats.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/CustomSlider.h"

namespace red_dog {

void RedDogPayoutTable::ShowHightLight(int spread) {
  HightlightItem(_spreads.Of(std::min(spread, RedDogRules::kWidest)), true, true);
}

bool RedDogClient::OnClickDeal() {
  return _server->RequestStartGame(Amount(0));
}

// ---- two cards

Task RedDogClient::HandleStartGame(int card0, int card1) {
  BeginRound();
  co_await _cardController->DealUserCard(card0);
  co_await Seconds(0.6f * _speed);
  co_await _cardController->DealUserCard(card1);
  co_await Seconds(_speed);
  const int spread = RedDogRules::GetSpread(card0, card1);
  if (spread == -1) {
    _userHandRankItem->ShowCustom("A pair");
    co_await Seconds(1.0f * _speed);
    _server->RequestDuplicateCard();
  } else if (spread == 0) {
    _userHandRankItem->ShowCustom("No spread");
    co_await Seconds(1.6f * _speed);
    _server->RequestPush();
  } else {
    _userHandRankItem->ShowCustom(std::to_string(spread) + "-card spread");
    co_await Seconds(0.5f * _speed);
    _payoutTable->ShowHightLight(spread);
    _trail->MoveTo(_raise->view);
    _wager->InitThenShow(0, _ante->total, std::max(Decimal(1), _ante->total / 2));  // RAISE always raises at first
    _buttons->Show({_raiseButton, _noRaiseButton});
  }
}

// ---- the raise

void RedDogClient::Update() {
  BaseGameScene::Update();
  if (_wager->Owner()->ActiveSelf()) ButtonSets::Priced(_raiseButton, _wager->GetCurrentValue());
}

void RedDogClient::CloseRaise() {
  _buttons->HideAll();
  _wager->Owner()->SetActive(false);
  _trail->Dissmiss();
}

void RedDogClient::OnClickRaise() {
  const Decimal raise = _wager->GetCurrentValue();
  if (!CanBet(raise)) return;
  CloseRaise();
  if (_server->RequestConsecutiveCard(raise) && raise > 0) LayBet(_raise, raise);
}

void RedDogClient::OnClickDontRaise() {
  CloseRaise();
  _server->RequestConsecutiveCard(0);
}

// ---- the third card

Task RedDogClient::HandleConsecutiveCard(int card, RedDogResult result, int spread) {
  co_await Seconds(0.5f * _speed);
  co_await _cardController->DealUserCard(card);
  co_await Seconds(1.2f * _speed);
  if (result.win > 0) {
    _userHandRankItem->ShowCustom("Within the spread");
    StatController::Record<RedDogStats>().ReportSpreadCount(spread);
    co_await Seconds(1.2f * _speed);
    co_await AnimWin(result);
    co_return;
  }
  _userHandRankItem->ShowCustom("Outside the spread");
  co_await Seconds(1.2f * _speed);
  RoundResult told{.outcome = CardHandCompareResult::Lose, .bets = {{_ante}}};
  if (_raise->total > 0) told.bets.push_back({_raise});
  co_await AnimResult(told);
  co_await Finish();
}

Task RedDogClient::HandleDuplicate(int card, RedDogResult result) {
  co_await _cardController->DealUserCard(card);
  co_await Seconds(0.8f * _speed);
  if (result.win <= 0) {
    _userHandRankItem->ShowCustom("No match");
    co_await Seconds(1.0f * _speed);
    _server->RequestPush();
    co_return;
  }
  _userHandRankItem->ShowCustom("Three of a kind");
  StatController::Record<RedDogStats>().Report3CardMatch();
  co_await Seconds(1.0f * _speed);
  co_await AnimWin(result);
}

Task RedDogClient::HandlePush() {
  RoundResult told{.bets = {{_ante, 0, _ante->total}}};
  co_await AnimResult(told);
  co_await Finish();
}

// A high win fills the places where the slider was: one stack for each time that the stake is paid.
Task RedDogClient::AnimWin(RedDogResult result) {
  const Decimal ante = _ante->total, raise = _raise->total;
  RoundResult told{.outcome = CardHandCompareResult::Win, .stay = 2.2f};
  told.bets.push_back({_ante, ante, ante * (result.factor + 1)});
  if (raise > 0) told.bets.push_back({_raise, raise, raise * (result.factor + 1)});
  _baseChipController->Run(_ante->AddWins(ante + raise, result.factor - 1, _baseChipController->places.wins));
  co_await AnimResult(told);
  co_await Finish();
}

Task RedDogClient::Finish() {
  _payoutTable->ResetHightLight();
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

}  // namespace red_dog
