#include "games/paytable/criss_cross/CrissCrossPokerGameController.h"

#include "games/paytable/criss_cross/CrissCrossPokerPayoutTable.h"
#include "games/paytable/criss_cross/CrissCrossPokerResultPanel.h"
#include "games/paytable/criss_cross/CrissCrossPokerSettingPanel.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

// By place: the cross, as the rules count it, and the player's two.
static const std::vector<int> kOwnCards = {5, 6};
static const std::array<std::vector<int>, 3> kTurnedBy = {{{3, 4}, {0, 2}, {1}}};

// ---- the deal

bool CrissCrossPokerGameController::StartRound() {
  return _server->RequestStartGame(Amount(kAnte), Amount(kFiveCard));
}

Task CrissCrossPokerGameController::AnimStartGame(CrissCrossPokerDeal deal) {
  BeginRound();
  co_await _clearing;
  std::vector<int> cards = deal.communityCards;
  cards.insert(cards.end(), deal.userCards.begin(), deal.userCards.end());
  _payoutTable->ScrollToTop();
  co_await _cardController->Deal(cards, kOwnCards);
  co_await Seconds(0.25f * _speed);
  AskForBet();
}

// ---- the player's decisions

void CrissCrossPokerGameController::AskForBet() {
  const CrissCrossPokerLine line = _server->Line();
  _trail->MoveTo(_lines[static_cast<size_t>(line)]->view);
  _cardController->Frame(kTurnedBy[static_cast<size_t>(line)]);
  _anteButtons.Show(Amount(kAnte));
}

void CrissCrossPokerGameController::OnClickBetStreet(int antes) {
  if (CanBet(Amount(kAnte) * antes)) _server->RequestRaise(antes);
}

void CrissCrossPokerGameController::OnClickFold() {
  _server->RequestFold();
}

Task CrissCrossPokerGameController::AnimBetStreet(CrissCrossPokerLine line, int antes) {
  Decide();
  LayBet(_lines[static_cast<size_t>(line)], Amount(kAnte) * antes, antes);
  co_await Seconds(0.3f * _speed);
  co_await _cardController->Turn(kTurnedBy[static_cast<size_t>(line)]);
  co_await Seconds(0.3f * _speed);
  if (!_server->RequestEndGame()) AskForBet();
}

// ---- the end

Task CrissCrossPokerGameController::AnimEndGame(CrissCrossPokerEnd end) {
  // The result repeats the player's cards. They make room for the flags of the pay table.
  _cardController->Darken(_server->Deal().communityCards);
  for (const int own : kOwnCards) {
    const auto right = static_cast<float>(own - kOwnCards[0]);
    _cardController->Move(own, {-155 + 70 * right, _cardController->row[static_cast<size_t>(own)].at.y, 0.75f});
  }
  co_await Seconds(0.2f * _speed);
  co_await _resultPanel->ShowResult(end);
  _payoutTable->ShowIndicator(end.lines);
  co_await Seconds(0.5f * _speed);
  co_await SettleChips(end);

  _steps->ResetAtNextBet([this] { LeaveLastRound(); });
  co_await BeginNextRound();
}

void CrissCrossPokerGameController::LeaveLastRound() {
  _resultPanel->Dismiss();
  _payoutTable->ResetHightLight();
  _clearing = _cardController->Run(_cardController->AnimMoveAllCardToPot());
  ClearTable();
}

Task CrissCrossPokerGameController::SettleChips(CrissCrossPokerEnd end) {
  const CrissCrossPokerResult& lines = end.lines;
  const std::vector<ChipSpot*>& antes = (*_steps)[kAnte].spots;
  const std::pair<ChipSpot*, Decimal> wins[] = {
      {antes[0], lines.anteAcross}, {antes[1], lines.anteDown}, {_lines[0], lines.across},
      {_lines[1], lines.down},      {_lines[2], lines.middle},  {SpotOf(kFiveCard), end.fiveCard.WinMoney}};
  for (const auto& [spot, win] : wins) {
    if (spot->total <= 0) continue;
    const bool isLost = spot == SpotOf(kFiveCard) ? end.fiveCard.Payout == 0 : win < 0;
    // The cloth repeats the sums of the result, which tells them without the stakes; a returned bet has none.
    if (isLost) {
      spot->Settle(0);
      _baseChipController->Run(spot->MoveTo(false, false));
    } else if (win > 0) {
      spot->Settle(win, true);
      spot->AddWin(win);
    }
  }
  co_await Seconds(1.2f * _speed);
  _baseChipController->MoveAllChipToUser(true);
  _userMoneyPanel->Inc(lines.credit + end.fiveCard.Credit());
  co_await Seconds(0.3f * _speed);
}

Task CrissCrossPokerGameController::AnimFold(SideBetResult fiveCard) {
  Decide();
  _cardController->Frame({});
  LoseMainBets();
  if (fiveCard.BetMoney > 0 || _settingPanel->EnableShowCardAfterFold()) {
    co_await _cardController->TurnRest();
    co_await Seconds(0.6f * _speed);
  }
  if (fiveCard.BetMoney > 0) {
    const bool isWon = fiveCard.Payout > 0;
    co_await _cardController->LightHand(fiveCard.Hand, isWon);
    _payoutTable->HightLightFiveCard(fiveCard.Hand, isWon);
    co_await AnimHandBet(SpotOf(kFiveCard), fiveCard);
  }
  co_await _cardController->AnimMoveAllCardToPot();
  _payoutTable->ResetHightLight();
  co_await FinishRound(Ending::Quiet);
}

}  // namespace paytable
