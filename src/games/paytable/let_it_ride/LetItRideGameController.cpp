#include "games/paytable/let_it_ride/LetItRideGameController.h"

#include "games/paytable/let_it_ride/LetItRidePayoutTable.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"
#include "values/MoneyText.h"

namespace paytable {

static constexpr int kSeen = 3;  // cards before the first question

ChipSpot* LetItRideGameController::MainSpot(size_t index) const {
  return (*_steps)[kMain].spots[index];
}

// ---- the deal

bool LetItRideGameController::StartRound() {
  return _server->RequestStartGame({.perPos = Amount(kMain),
                                    .threeCard = Amount(kThreeCard),
                                    .fiveCard = Amount(kFiveCard),
                                    .sixCard = Amount(kSixCard)});
}

Task LetItRideGameController::HandleStartGame(ThreeCardBetResult threeCard) {
  BeginRound(threeCard.Credit());
  StatController::Record().ReportBiggestWin(threeCard.Credit());
  _payoutTable->ScrollToTop();
  co_await _cardController->Deal(_server->GetListCurrentCard(), RowCards::Between(0, kSeen));
  co_await Seconds(0.3f * _speed);
  co_await AnimThreeCardResult(SpotOf(kThreeCard), threeCard, _payoutTable);
  AskFor(0);
}

// ---- the player's decisions

void LetItRideGameController::AskFor(int bet) {
  _trail->MoveTo(MainSpot(static_cast<size_t>(bet))->view);
  _cardController->Frame({kSeen + bet});
  _withDrawButton->caption->SetText("WITHDRAW\n" + Utility::ConvertMoneyNormal(Amount(kMain)));
  _buttons->Show({_withDrawButton, _continueButton});
}

void LetItRideGameController::OnClickWithDraw() {
  _server->RequestWithdraw();
}

void LetItRideGameController::OnClickContinue() {
  _server->RequestContinue();
}

Task LetItRideGameController::HandleDecision(int bet, bool isWithdrawn) {
  // They come back, so their places stay.
  _buttons->Show({}, {_withDrawButton, _continueButton});
  _trail->Dissmiss();
  if (isWithdrawn) {
    MainSpot(static_cast<size_t>(bet))->Clear();
    _currentBetMoneyPanel->Inc(-Amount(kMain));
    _userMoneyPanel->Inc(Amount(kMain));
    co_await Seconds(0.2f * _speed);
  }
  co_await _cardController->Turn(kSeen + bet);
  co_await Seconds(0.1f * _speed);
  if (!_server->RequestEndGame()) AskFor(bet + 1);
}

// ---- the end

Task LetItRideGameController::AnimEndGame(LetItRideEnd end) {
  _buttons->HideAll();
  co_await AnimWinJackpotPoker();
  co_await AnimMainResult(end.main);
  co_await AnimFiveCardResult(end.fiveCard);
  co_await AnimSixCardResult(SpotOf(kSixCard), end.sixCard, _payoutTable, true);
  co_await Seconds(0.1f * _speed);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

Task LetItRideGameController::AnimMainResult(LetItRideResult result) {
  const bool isWon = result.factor > 0;
  co_await _cardController->LightHand(result.hand, isWon);
  _userHandRankItem->ShowPokerHandRank(result.hand, GameType::LET_IT_RIDE, true, false);
  _payoutTable->ShowHightLight(result);
  co_await Seconds(0.4f * _speed);

  RoundResult told = Paid((*_steps)[kMain].spots, result.factor);
  co_await AnimResult(told);
  _payoutTable->ResetHightLight();
}

Task LetItRideGameController::AnimFiveCardResult(LetItRideFiveCardBonusResult result) {
  if (Amount(kFiveCard) <= 0) co_return;
  // The cards are lit already: it's the same hand.
  if (ShowsHand(result)) {
    _payoutTable->MarkItem(_payoutTable->GetItemFiveCard(result.Hand.HandRank), result.Payout > 0);
  }
  co_await AnimHandBet(SpotOf(kFiveCard), result);
  _payoutTable->ResetHightLight();
}

}  // namespace paytable
