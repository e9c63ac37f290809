#include "games/holdem/three_card/ThreeCardHoldemSceneController.h"

#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "games/holdem/shared/HoldemCardView.h"
#include "games/holdem/three_card/ThreeCardHoldemPayoutTable.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BettingSteps.h"

namespace three_card {

static constexpr GameType kGame = GameType::THREE_CARD_HOLDEM;

void ThreeCardHoldemSceneController::Start() {
  BaseGameScene::Start();
  Run(AnimateFirstStart(_settingPanel, [this] { _steps->Begin(); }));
}

// ---- the deal

Task ThreeCardHoldemSceneController::FlopRoundResponse(ThreeCardHoldemRules::Deal deal, CardHand userHand,
                                                       int pairFactor) {
  BeginRound(pairFactor > 0 ? _pair->total * (pairFactor + 1) : 0);
  co_await _cardController->Deal(deal.user, deal.dealer, deal.board);
  co_await AnimPairBet(pairFactor);
  co_await _cardController->OpenBoard(0, 1);
  co_await Seconds(0.4f * _speed);
  ShowUserHand(userHand);
  _trail->MoveTo(_raise->view);
  _buttons->Show({ButtonSets::Priced(_bet, _ante->total), _fold});
}

static const char* PairText(int factor) {
  switch (factor) {
    case 30:
      return "AK Suited";
    case 20:
      return "Pair of Ace";
    case 10:
      return "Pair of King";
    case 4:
      return "Pair";
    default:
      return "2 Suited Cards";
  }
}

Task ThreeCardHoldemSceneController::AnimPairBet(int factor) {
  _pairWin = _pair->total * factor;
  if (_pair->total <= 0) co_return;
  _payoutTable->HightLightPairCard(factor);
  StatController::ThreeCardHoldem().ReportBiggestWin(_pairWin);
  SideBetShow show{.spot = _pair,
                   .back = factor > 0 ? _pair->total + _pairWin : 0,
                   .hand = PairText(factor),
                   .winText = "Pair win",
                   .loseText = "No Pair or Suited"};
  co_await AnimSideBet(show);
}

// ---- the player's decisions

void ThreeCardHoldemSceneController::OnBetButtonClick() {
  const Decimal bet = _ante->total;
  if (!CanBet(bet)) return;
  _buttons->HideAll();
  _trail->Dissmiss();
  if (_server->RequestBet()) LayBet(_raise, bet);
}

void ThreeCardHoldemSceneController::OnCheckButtonClick() {
  SoundManager::PlayButtonTapSound();
  _buttons->HideAll();
  _trail->Dissmiss();
  _server->RequestCheck();
}

void ThreeCardHoldemSceneController::OnFoldButtonClick() {
  SoundManager::PlayButtonTapSound();
  _buttons->HideAll();
  _trail->Dissmiss();
  _server->RequestFold();
}

void ThreeCardHoldemSceneController::ShowUserHand(const CardHand& hand) {
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  _cardController->LightHand(hand, true, true);
  _userHandRankItem->ShowPokerHandRank(hand, kGame, true, true);
}

Task ThreeCardHoldemSceneController::RiverRoundResponse(CardHand userHand) {
  co_await _cardController->OpenBoard(1, 1);
  co_await Seconds(0.5f * _speed);
  ShowUserHand(userHand);
  _trail->MoveTo(_raise->view);
  _buttons->Show({ButtonSets::Priced(_bet, _ante->total), _check}, {_fold});
}

// ---- the end

Task ThreeCardHoldemSceneController::GameResultResponse(ThreeCardHoldemResult result) {
  co_await Seconds(0.3f * _speed);
  co_await _cardController->OpenBoard(2, 1);
  co_await Seconds(0.4f * _speed);
  ShowUserHand(result.userHand);
  co_await Seconds(0.5f * _speed);
  co_await AnimWinJackpotPoker();

  co_await _cardController->OpenDealer();
  co_await Seconds(0.5f * _speed);
  _cardController->LightHand(result.dealerHand, false, true);
  _dealerHandRankItem->ShowPokerHandRank(result.dealerHand, kGame, false, true);
  co_await Seconds(0.9f * _speed);
  // Hands of one name: time to see what decides.
  if (result.userHand.HandRank == result.dealerHand.HandRank) co_await Seconds(_speed);

  if (result.outcome == CardHandCompareResult::Win) {
    if (!result.isDealerQualified) {
      _misController->ShowPushObject("Dealer's hand less than pair of fours");
      co_await Seconds(1.2f * _speed);
      _misController->Hide();
    }
    _cardController->LightHand(result.userHand, true, true);
    StatController::ThreeCardHoldem().ReportBiggestWin(result.credit + _pairWin);
  }
  const bool isLost = result.outcome == CardHandCompareResult::Lose;
  RoundResult told{.outcome = result.outcome};
  told.bets.push_back({.spot = _ante, .win = result.ante, .back = isLost ? 0 : _ante->total + result.ante});
  told.bets.push_back({.spot = _raise, .win = result.raises, .back = isLost ? 0 : _raise->total + result.raises});
  co_await AnimResult(told);
  co_await _cardController->AnimMoveAllCardToPot();
  _payoutTable->ResetHightLight();
  co_await FinishRound();
}

Task ThreeCardHoldemSceneController::FoldResponse() {
  StatController::ThreeCardHoldem().ReportFold(0);
  StatController::ThreeCardHoldem().ReportRound(1);
  _baseChipController->LoseMainBets();
  _userHandRankItem->Dissmiss();
  co_await Seconds(0.5f * _speed);
  co_await _cardController->AnimMoveAllCardToPot();
  _payoutTable->ResetHightLight();
  co_await FinishRound(true);
}

}  // namespace three_card
