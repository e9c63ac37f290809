#include "games/paytable/bonus_six/BonusSixClient.h"

#include "app/player/UserController.h"
#include "games/paytable/bonus_six/BonusSixPayoutTable.h"
#include "games/paytable/bonus_six/BonusSixStats.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

// ---- the deal

bool BonusSixClient::StartRound() {
  return _server->RequestStartGame(Amount(kAnte), Amount(kInsurance) > 0);
}

Task BonusSixClient::HandleStartGame() {
  BeginRound();
  _payoutTable->ScrollToTop();
  // The sixth card lies there only for those who may buy it.
  std::vector<int> cards = _server->GetListCurrentCard();
  if (!_server->Stakes().isInsured) cards.pop_back();
  co_await _cardController->Deal(cards, RowCards::Between(0, kSeen));
  co_await Seconds(0.3f * _speed);
  AskForBet();
}

// ---- the player's decisions

void BonusSixClient::AskForBet() {
  const int bet = _server->Stakes().streets;
  _trail->MoveTo(_cardBets[static_cast<size_t>(bet)]->view);
  _cardController->Frame({kSeen + bet});
  _buttons->Show({ButtonSets::Priced(_betButton, CardPrice()), _foldButton});
}

// Every bet on a card is one on the jackpot, too, for who takes part in it.
Decimal BonusSixClient::CardPrice() const {
  return Amount(kAnte) + _server->NextJackpotStake();
}

void BonusSixClient::OnClickBet() {
  if (CanBet(CardPrice())) _server->RequestBet();
}

void BonusSixClient::OnClickFold() {
  _server->RequestFold();
}

Task BonusSixClient::HandleBet(int anteIndex) {
  Decide();
  LayBet(_cardBets[static_cast<size_t>(anteIndex - 1)], Amount(kAnte));
  BetJackPot();
  _userMoneyPanel->UpdateMoneyValue(UserController::GetInstance().BankRoll(), false);
  co_await Seconds(0.3f * _speed);
  co_await _cardController->Turn(kSeen + anteIndex - 1);
  co_await Seconds(0.3f * _speed);
  if (anteIndex == 1) {
    AskForBet();
    co_return;
  }
  co_await ShowHand(BonusSixRules::HandOf(_server->GetListCurrentCard(), 5));
  if (!_server->CanBuySixCard()) {
    _server->RequestEndGame();
    co_return;
  }
  _trail->MoveTo(_cardBets[2]->view);
  _cardController->Frame({5});
  _buttons->Show({ButtonSets::Priced(_yesBuy6Card, Amount(kAnte)), _surrenderButton});
}

void BonusSixClient::OnClickYesNoBuyCard(bool isBuy) {
  if (!isBuy) {
    Decide();
    _cardController->Frame({});
    _server->RequestEndGame();
  } else if (CanBet(Amount(kAnte))) {
    _server->RequestBuy6Card();
  }
}

Task BonusSixClient::HanleBuySixCard(CardHand handRank) {
  Decide();
  LayBet(_cardBets[2], Amount(kAnte));
  co_await Seconds(0.3f * _speed);
  co_await _cardController->Turn(5);
  co_await Seconds(0.4f * _speed);
  co_await ShowHand(handRank);
  _server->RequestEndGame();
}

Task BonusSixClient::ShowHand(CardHand hand) {
  const bool isPaid = BonusSixRules::GetWinMoneMultilierFactor(hand.HandRank) > 0;
  co_await _cardController->LightHand(hand, isPaid);
  _userHandRankItem->ShowPokerHandRank(hand, GameType::BONUS_SIX, true, false);
  _payoutTable->HightLight(hand.HandRank);
  co_await Seconds(0.9f * _speed);
}

// ---- the end

Task BonusSixClient::HandleEndGame(BonusSixResult result) {
  co_await AnimWinJackpotPoker();
  if (_server->Stakes().isInsured) {
    StatController::Record<BonusSixStats>().ReportInsurrance();
    LoseInsurance();
    co_await Seconds(0.5f * _speed);
  }

  RoundResult told = Paid({SpotOf(kAnte), _cardBets[0], _cardBets[1]}, result.factor);
  co_await AnimResult(told);
  _payoutTable->ResetHightLight();
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

void BonusSixClient::LoseInsurance() {
  for (ChipSpot* spot : {SpotOf(kInsurance), _cardBets[2]}) {
    if (spot->total <= 0) continue;
    DropBet(spot->total);
    spot->Settle(0);
    _baseChipController->Run(spot->MoveTo(false, false));
  }
}

Task BonusSixClient::HandleFold() {
  Decide();
  BookFold();
  _cardController->Frame({});
  LoseMainBets();
  LoseInsurance();
  co_await Seconds(0.3f * _speed);
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
}

}  // namespace paytable
