#include "games/paytable/boston/Boston5Server.h"

namespace paytable {

bool Boston5Server::RequestStartGame(const Decimal& ante, bool betBonus) {
  const Decimal bonus = betBonus ? ante : 0;
  if (!DealRow(ante, ante * Boston5Rules::kAntes + bonus, 10)) return false;
  _ante = ante;
  const auto own = _listCurrentCard.begin() + 5;
  _deal = {.userCards = {own, _listCurrentCard.end()}, .dealerCards = {_listCurrentCard.begin(), own}};
  const SideBetResult threeCard = Boston5Rules::ThreeCardBonus(_deal, bonus);
  PaySettled(bonus, threeCard.Credit());
  KeepRound();
  Run(_view->HandleStartGame(_deal, threeCard));
  return true;
}

bool Boston5Server::RequestBet() {
  if (!_isRunning || !TakeStake(_ante * Boston5Rules::kRaises)) return false;
  _isRunning = false;
  const Boston5Result result = Boston5Rules::Showdown(_deal, _ante);
  Pay(result.credit + result.anteBonus);
  KeepRound();
  Run(_view->HandleBet(result));
  return true;
}

bool Boston5Server::RequestFold() {
  if (!_isRunning) return false;
  _isRunning = false;
  KeepRound();
  Run(_view->HandleFold());
  return true;
}

}  // namespace paytable
