#include "games/holdem/three_card/ThreeCardHoldemSceneController.h"

#include "app/player/UserController.h"
#include "cards/HandText.h"
#include "games/holdem/three_card/ThreeCardHoldemPayoutTable.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseMiscController.h"

namespace three_card {

static constexpr GameType kGame = GameType::THREE_CARD_HOLDEM;

// ---- the deal and the player's decisions

Task ThreeCardHoldemSceneController::FlopRoundResponse(ThreeCardHoldemRules::Deal deal, CardHand userHand,
                                                       int pairFactor) {
  BeginRound(pairFactor > 0 ? Amount(kPair) * (pairFactor + 1) : 0);
  co_await _cardController->Deal(deal.user, deal.dealer, deal.board);
  co_await AnimPairBet(pairFactor);
  co_await Open(0, userHand);
  AskForPlay(1);
}

Task ThreeCardHoldemSceneController::AnimPairBet(int factor) {
  _pairWin = Amount(kPair) * factor;
  StatController::Record().ReportBiggestWin(_pairWin);
  BetShow pair{.spot = SpotOf(kPair),
               .row = _payoutTable->RowOf(factor),
               .hand = Utility::NameOfPair(_cardController->user.Ids())};
  co_await AnimBet(factor > 0 ? Amount(kPair) + _pairWin : 0, pair);
}

Task ThreeCardHoldemSceneController::Open(size_t card, CardHand hand) {
  _cardController->board.cards[card]->AnimFlipCard();
  co_await Seconds(0.4f * _speed);
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, kGame);
  _userHandRankItem->ShowPokerHandRank(hand, kGame, true, true);
  co_await _cardController->ShowUserHand(hand);
}

void ThreeCardHoldemSceneController::OnCheckButtonClick() {
  Decide();
  _server->RequestCheck();
}

Task ThreeCardHoldemSceneController::RiverRoundResponse(CardHand userHand) {
  co_await Open(1, userHand);
  AskForPlay(1, _check, false);
}

// ---- the end

Task ThreeCardHoldemSceneController::GameResultResponse(ThreeCardHoldemResult result) {
  co_await Open(2, result.userHand);
  co_await Seconds(0.5f * _speed);
  co_await AnimWinJackpotPoker();
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  _dealerHandRankItem->ShowPokerHandRank(result.dealerHand, kGame, false, true);
  co_await _cardController->ShowDealerHand(result.dealerHand);
  co_await Seconds(0.9f * _speed);
  co_await ShowWhatDecides(result.userHand, result.dealerHand);

  RoundResult told{.outcome = result.outcome};
  if (result.outcome == CardHandCompareResult::Win) {
    StatController::Record().ReportBiggestWin(result.credit + _pairWin);
    if (!result.isDealerQualified) {
      _misController->ShowPushObject("Dealer below a pair of 4s", "Ante push");
      co_await Seconds(1.2f * _speed);
      _misController->Hide();
    }
  }
  told.Add(SpotOf(kAnte), {Ante(), result.ante});
  told.Add(_play, {_play->total, result.raises});
  co_await AnimResult(told);
  co_await AnimRestart();
}

Task ThreeCardHoldemSceneController::FoldResponse() {
  BookFold();
  co_await GiveUp();
  co_await AnimRestart(Ending::Waiting);
}

}  // namespace three_card
