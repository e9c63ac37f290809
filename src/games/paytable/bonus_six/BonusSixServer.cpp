#include "games/paytable/bonus_six/BonusSixServer.h"

namespace paytable {

bool BonusSixServer::RequestStartGame(const Decimal& betMoney, bool insurranceBet) {
  const BonusSixStakes stakes{.ante = betMoney, .isInsured = insurranceBet};
  if (!DealRow(betMoney, stakes.Total(), BonusSixRules::CARD_COUNT)) return false;
  _stakes = stakes;
  KeepRound();
  Run(_view->HandleStartGame());
  return true;
}

bool BonusSixServer::RequestBet() {
  if (!_isRunning || _stakes.streets == kStreets || !TakeStakeAndJackpot(_stakes.ante)) return false;
  ++_stakes.streets;
  KeepRound();
  Run(_view->HandleBet(_stakes.streets));
  return true;
}

bool BonusSixServer::RequestFold() {
  if (!_isRunning || _stakes.streets == kStreets) return false;
  _isRunning = false;
  GiveUpJackpot();
  KeepRound();
  Run(_view->HandleFold());
  return true;
}

bool BonusSixServer::CanBuySixCard() const {
  return _isRunning && _stakes.streets == kStreets && BonusSixRules::CanBuySixCard(_listCurrentCard, _stakes);
}

bool BonusSixServer::RequestBuy6Card() {
  if (!CanBuySixCard() || !TakeStake(_stakes.ante)) return false;
  _stakes.isSixthBought = true;
  KeepRound();
  Run(_view->HanleBuySixCard(BonusSixRules::HandOf(_listCurrentCard, 6)));
  return true;
}

bool BonusSixServer::RequestEndGame() {
  if (!_isRunning || _stakes.streets < kStreets) return false;
  _isRunning = false;
  const BonusSixResult result = BonusSixRules::Settle(_listCurrentCard, _stakes);
  Pay(result.credit);
  KeepRound();
  Run(_view->HandleEndGame(result));
  return true;
}

Decimal BonusSixServer::CreditIfPlayedOn(const Draw&) const {
  return _isRunning && !MustBet() ? BonusSixRules::Settle(_listCurrentCard, _stakes).credit : 0;
}

}  // namespace paytable
