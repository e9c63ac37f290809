#include "games/house/war/WarGameController.h"

#include "games/house/war/CasinoWarStats.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"

namespace war {

Task WarCardController::Deal(int userCardID, int dealerCardID) {
  co_await _user.Add(userCardID);
  co_await Seconds(0.4f * _speed);
  co_await _dealer.Add(dealerCardID);
  co_await Seconds(0.4f * _speed);
}

// ---- the player

bool WarGameController::OnClickDeal() {
  return _server->RequestStartGame(Amount(0), Amount(1));
}

void WarGameController::OnClickWar() {
  if (!CanBet(_ante->total)) return;
  Decide();
  _server->RequestWar();
}

void WarGameController::OnClickSurrender() {
  Decide();
  _server->RequestSurrender();
}

// ---- the first cards

Task WarGameController::AnimStartGame(int userCardID, int dealerCardID) {
  BeginRound();
  _currentTotalWin = 0;
  co_await _cardController->Deal(userCardID, dealerCardID);
  if (WarRules::GetPoint(userCardID) == WarRules::GetPoint(dealerCardID)) {
    _userHandRankItem->ShowCustom("Both cards are equal");
    StatController::Record<CasinoWarStats>().ReportTie();
    if (_tie->total <= 0) co_await Seconds(0.7f * _speed);  // a bet on it tells it again
    _server->RequestTie();
    co_return;
  }
  SideBetShow show{.spot = _tie, .loseText = "No tie"};
  co_await AnimSideBet(show);
  _server->RequestEndGame();
}

Task WarGameController::AnimWinTieBet(Decimal winMoney) {
  if (_tie->total > 0) _userHandRankItem->Dissmiss();
  if (winMoney > 0) _currentTotalWin = winMoney + _tie->total;
  SideBetShow show{.spot = _tie, .back = winMoney + _tie->total, .winText = "Tie bet wins"};
  co_await AnimSideBet(show);
  _trail->MoveTo(_war->view);
  _buttons->Show({ButtonSets::Priced(_warButton, _ante->total), _surrenderButton});
}

// ---- after a tie

Task WarGameController::AnimWar(Decimal betMoney, int userCardID, int dealerCardID) {
  _trail->Dissmiss();
  _userHandRankItem->Dissmiss();
  LayBet(_war, betMoney);
  co_await Seconds(0.6f * _speed);
  co_await _cardController->Deal(userCardID, dealerCardID);
  _server->RequestEndGame();
}

Task WarGameController::AnimSurrender(Decimal betMoney) {
  _trail->Dissmiss();
  _userHandRankItem->Dissmiss();
  StatController::Record<CasinoWarStats>().ReportSurrender();
  StatController::Record().ReportBiggestWin(_currentTotalWin);
  // The player takes the ante back and hands half of it over.
  _ante->Settle(betMoney);
  co_await _ante->MoveTo(true, false);
  co_await Seconds(0.5f * _speed);
  const auto& places = _baseChipController->places;
  _baseChipController->AddChip(places.startPos, places.dealerPos, betMoney);
  co_await Seconds(0.9f * _speed);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

// ---- the end

Task WarGameController::AnimEndGame(WarResult result) {
  using enum WarEndGameType;
  const bool isLost = result.type == DEALER_WIN;
  const bool isTie = result.type == TIE_AFTER_WAR;
  if (isTie) StatController::Record<CasinoWarStats>().ReportTie();
  co_await Seconds(0.1f * _speed);
  _userHandRankItem->ShowCustom(isTie    ? "Both cards are equal"
                                : isLost ? "The dealer's card is higher"
                                         : "Your card is higher");
  co_await Seconds(0.9f * _speed);
  _userHandRankItem->Dissmiss();

  RoundResult told{.outcome = isLost ? CardHandCompareResult::Lose : CardHandCompareResult::Win, .won = result.win};
  told.bets.push_back({.spot = _ante, .win = result.win, .back = isLost ? 0 : _ante->total + result.win});
  if (_war->total > 0) told.bets.push_back({.spot = _war, .back = isLost ? 0 : _war->total});
  co_await AnimResult(told);
  _currentTotalWin += result.win;
  StatController::Record().ReportBiggestWin(_currentTotalWin);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

}  // namespace war
