#include "games/dealer/poker_war/PokerWarGameController.h"

#include "games/dealer/poker_war/PokerWarPayoutPanel.h"
#include "stats/records/StatController.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/ButtonSets.h"

namespace dealer {

// ---- the deal

Task PokerWarGameController::AnimStartGame(PokerWarDeal deal) {
  BeginRound();
  const std::vector<int> userCards = {deal.user}, dealerCards = {deal.dealer[0], deal.dealer[1]};
  co_await _cardController->Deal(userCards, dealerCards);
  co_await Seconds(0.5f * _speed);
  AskForAction();
}

void PokerWarGameController::AskForAction() {
  _trail->MoveTo(_play->view);
  Button* trade = _server->CanTrade() ? ButtonSets::Priced(_tradeButton, Ante()) : nullptr;
  _buttons->Show({_standButton, ButtonSets::Priced(_playButtons[0], Ante()), trade});
}

void PokerWarGameController::OnClickStand() {
  Decide();
  _server->RequestEndGame(PokerWarAction::Stand);
}

// The money for a raise must be left.
void PokerWarGameController::OnClickTrade() {
  if (!CanBet(Ante() * 2)) return;
  Decide();
  if (_server->RequestTrade()) LayBet(_trade, Ante());
}

Task PokerWarGameController::HandleTrade(int userNewCard) {
  co_await Seconds(0.7f * _speed);
  const std::vector<int> newCards = {userNewCard};
  co_await _cardController->SwitchCards(_cardController->user.Ids(), newCards);
  co_await Seconds(0.6f * _speed);
  AskForAction();
}

// ---- the end

Task PokerWarGameController::AnimEndGame(PokerWarResult result) {
  co_await Seconds(0.3f * _speed);
  co_await _cardController->dealer.Flip(0.5f);
  co_await Seconds(0.5f * _speed);
  BetShow perfectMatch{.spot = SpotOf(kPerfectMatch), .row = _payoutPanel->GetItem(result.perfectMatch.WinType)};
  co_await AnimBet(result.perfectMatch.Credit(), perfectMatch);
  co_await ShowHighestCard();

  static constexpr const char* kOutcomes[] = {"Your card is higher", "Dealer's card is higher", "Equal cards"};
  _userHandRankItem->ShowCustom(kOutcomes[static_cast<size_t>(result.compare)]);
  co_await Seconds(0.8f * _speed);
  RoundResult told = Told(result.ante, result.raise);
  told.Add(_trade, result.trade);
  told.won = std::max(Decimal(0), result.ante.win + result.raise.win);
  StatController::Record().ReportBiggestWin(*told.won + result.perfectMatch.WinMoney);
  co_await AnimResult(told);
  co_await AnimRestart();
}

// All cards of the highest rank light up, whoever holds them.
Task PokerWarGameController::ShowHighestCard() {
  const auto cards = DealerCards::Join(_cardController->user, _cardController->dealer);
  int highest = 0;
  for (const CardView* card : cards) highest = std::max(highest, card->RankNumber());
  for (CardView* card : cards) card->DoBlackoutEffect(true);
  co_await Seconds(0.4f * _speed);
  for (CardView* card : cards) {
    if (card->RankNumber() == highest) card->DoHightLightEffect(card == _cardController->user.cards[0]);
  }
}

}  // namespace dealer
