#include "games/paytable/criss_cross/CrissCrossPokerGameController.h"

#include "app/sound/SoundManager.h"
#include "cards/HandText.h"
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

void CrissCrossPokerGameController::Start() {
  BaseGameScene::Start();
  Run(AnimateFirstStart(_settingPanel, [this] { _steps->Begin(); }));
}

ChipSpot* CrissCrossPokerGameController::FiveCardSpot() const {
  return (*_steps)[kFiveCard].spots[0];
}

const Decimal& CrissCrossPokerGameController::Ante() const {
  return (*_steps)[kAnte].amount;
}

// ---- the deal

bool CrissCrossPokerGameController::StartRound() {
  return _server->RequestStartGame(Ante(), (*_steps)[kFiveCard].amount);
}

Task CrissCrossPokerGameController::AnimStartGame(CrissCrossPokerDeal deal) {
  BeginRound();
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
  _anteButtons.Show(Ante());
}

void CrissCrossPokerGameController::OnClickBetStreet(int antes) {
  if (CanBet(Ante() * antes)) _server->RequestRaise(antes);
}

void CrissCrossPokerGameController::OnClickFold() {
  SoundManager::PlayButtonTapSound();
  _server->RequestFold();
}

Task CrissCrossPokerGameController::AnimBetStreet(CrissCrossPokerLine line, int antes) {
  _buttons->HideAll();
  _trail->Dissmiss();
  LayBet(_lines[static_cast<size_t>(line)], Ante() * antes, antes);
  co_await Seconds(0.5f * _speed);
  co_await _cardController->Turn(kTurnedBy[static_cast<size_t>(line)]);
  co_await Seconds(0.6f * _speed);
  if (!_server->RequestEndGame()) AskForBet();
}

// ---- the end

Task CrissCrossPokerGameController::AnimEndGame(CrissCrossPokerEnd end) {
  // The result repeats the player's cards.
  _cardController->Darken(_server->Deal().communityCards);
  co_await Seconds(0.5f * _speed);
  co_await _resultPanel->ShowResult(end);
  _payoutTable->ShowIndicator(end.lines);
  co_await Seconds(_speed);
  co_await SettleChips(end);

  EndRound();
  ShowAds();
  if (_settingPanel->AutoRebet()) {
    co_await Seconds(_speed);
    co_await ResetStartGame([this] { _steps->OnRebet(); });
    co_return;
  }
  // The result stays until the player bets again.
  const Decimal& fiveCard = (*_steps)[kFiveCard].amount;
  _buttons->Show(
      {ButtonSets::Priced(_lastBetButton, Ante() * 2), ButtonSets::Priced(_rebetButton, Ante() * 2 + fiveCard)});
}

Task CrissCrossPokerGameController::SettleChips(CrissCrossPokerEnd end) {
  const CrissCrossPokerResult& lines = end.lines;
  const std::vector<ChipSpot*>& antes = (*_steps)[kAnte].spots;
  const std::pair<ChipSpot*, Decimal> wins[] = {{antes[0], lines.anteAcross}, {antes[1], lines.anteDown},
                                                {_lines[0], lines.across},    {_lines[1], lines.down},
                                                {_lines[2], lines.middle},    {FiveCardSpot(), end.fiveCard.WinMoney}};
  for (const auto& [spot, win] : wins) {
    if (spot->total <= 0) continue;
    const bool isLost = spot == FiveCardSpot() ? end.fiveCard.Payout == 0 : win < 0;
    spot->Settle(isLost ? 0 : spot->total + win);
    if (isLost) _baseChipController->Run(spot->MoveTo(false, false));
    if (win > 0) spot->AddWin(win);
  }
  co_await Seconds(1.5f * _speed);
  _baseChipController->MoveAllChipToUser(true);
  _userMoneyPanel->Inc(lines.credit + end.fiveCard.Credit());
  co_await Seconds(0.5f * _speed);
}

Task CrissCrossPokerGameController::AnimFold(SideBetResult fiveCard) {
  _buttons->HideAll();
  _trail->Dissmiss();
  for (ChipSpot* spot : (*_steps)[kAnte].spots) spot->Settle(0);
  for (ChipSpot* spot : _lines) {
    if (spot->total > 0) spot->Settle(0);
  }
  _baseChipController->MoveAllChipToDealerExceptSideBetChip();
  if (fiveCard.BetMoney > 0 || _settingPanel->EnableShowCardAfterFold()) {
    co_await _cardController->TurnRest();
    co_await Seconds(_speed);
  }
  if (fiveCard.BetMoney > 0) {
    const bool isWon = fiveCard.Payout > 0;
    co_await _cardController->LightHand(fiveCard.Hand, isWon);
    _payoutTable->HightLightFiveCard(fiveCard.Hand, isWon);
    SideBetShow show{.spot = FiveCardSpot(),
                     .back = fiveCard.Credit(),
                     .hand = Utility::GetRankStringFromInt(fiveCard.Hand.HandRank, true),
                     .winText = "Five Cards win",
                     .loseText = "5 Cards Bonus lost"};
    co_await AnimSideBet(show);
  }
  EndRound();
  co_await ResetStartGame({});
}

// ---- the next round

void CrissCrossPokerGameController::OnClickLastBet() {
  SoundManager::PlayButtonTapSound();
  Run(ResetStartGame([this] { _steps->OnLastBet(); }));
}

void CrissCrossPokerGameController::OnClickRebet() {
  SoundManager::PlayButtonTapSound();
  Run(ResetStartGame([this] { _steps->OnRebet(); }));
}

Task CrissCrossPokerGameController::ResetStartGame(std::function<void()> then) {
  _buttons->HideAll();
  _resultPanel->Dismiss();
  _payoutTable->ResetHightLight();
  _baseChipController->Reset();
  _steps->Reset();
  co_await _cardController->AnimMoveAllCardToPot();
  _steps->Begin();
  if (then) then();
}

}  // namespace paytable
