#include "games/blackjack/three_card/ThreeCardBlackjackClient.h"

#include "games/blackjack/shared/RaiseResult.h"
#include "games/blackjack/shared/SideBetText.h"
#include "games/blackjack/three_card/AcePlusStats.h"
#include "games/blackjack/three_card/ThreeCardBlackjackCardController.h"
#include "games/blackjack/three_card/ThreeCardBlackjackPayoutTable.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"

namespace blackjack::three_card {

bool ThreeCardBlackjackClient::StartRound() {
  return _server->RequestStartGame(Amount(0), Amount(1));
}

Task ThreeCardBlackjackClient::AnimStartGame(ThreeCardBlackjackHandRank userHand, FamilyBetResult acePlus) {
  BeginRound(acePlus.Credit());
  co_await _cardController->Deal(_server->UserCards(), _server->DealerCards());
  co_await Seconds(0.4f * _speed);
  co_await AnimAcePlus(acePlus);

  _trail->MoveTo(_play->view);
  _cardController->ShowHighestCardPlayer(userHand.listHighestCard);
  co_await Seconds(0.3f * _speed);
  _userHandRankItem->ShowBlackjackRank(userHand);
  if (userHand.isBlackjack) StatController::Record<AcePlusStats>().ReportBlackjack();
  co_await Seconds(0.3f * _speed);
  if (userHand.isBlackjack && CanBet(_ante->total)) {
    OnClickPlay();  // nobody folds that
  } else {
    _buttons->Show({ButtonSets::Priced(_playButton, _ante->total), _fold});
  }
}

Task ThreeCardBlackjackClient::AnimAcePlus(FamilyBetResult bet) {
  if (bet.BetMoney <= 0) co_return;
  const auto type = static_cast<ThreeCardBlackjackAcePlusWinType>(bet.winType);
  _cardController->AnimAcePlus(type);
  co_await Seconds(0.3f * _speed);
  _userHandRankItem->ShowCustom(StatController::Record<AcePlusStats>().ReportAces(type));
  _payoutTable->ShowHightLight(type);
  co_await Seconds(0.4f * _speed);
  const SideBetText text = GetSideBetText(bet.phase, bet.winType);
  SideBetShow show{
      .spot = _acePlus, .back = bet.Credit(), .hand = text.won, .winText = text.explained, .loseText = "No ace"};
  co_await AnimSideBet(show);
  _userHandRankItem->Dissmiss();
}

void ThreeCardBlackjackClient::OnClickPlay() {
  if (!CanBet(_ante->total)) return;
  Decide();
  _server->RequestRaise(true);
}

void ThreeCardBlackjackClient::OnClickFold() {
  Decide();
  _server->RequestRaise(false);
}

Task ThreeCardBlackjackClient::AnimEndGame(ThreeCardResult result) {
  if (result.isRaise) {
    LayBet(_play, _ante->total);
    co_await Seconds(0.6f * _speed);
    _cardController->ShowDealerCard();
    co_await Seconds(0.9f * _speed);
    _cardController->ShowHighestCardDealer(result.dealer.listHighestCard);
    co_await Seconds(0.4f * _speed);
    if (result.isDealerQualified) {
      _dealerHandRankItem->ShowBlackjackRank(result.dealer);
    } else {
      _dealerHandRankItem->ShowCustom("Dealer not qualified");
    }
    co_await Seconds(0.9f * _speed);
    RoundResult round = RaiseResult(result, _ante, _play);
    co_await AnimResult(round);
  } else {
    BookFold();
    _cardController->FadeOutUserCard();
    LoseMainBets();
    co_await Seconds(0.6f * _speed);
    RoundResult round{.outcome = CardHandCompareResult::Lose};
    co_await AnimResult(round);
  }
  co_await _cardController->AnimMoveAllCardToPot();
  _payoutTable->ResetHightLight();
  co_await FinishRound();
}

}  // namespace blackjack::three_card
