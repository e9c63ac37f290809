#include "games/house/red_dog/RedDogServer.h"

namespace red_dog {

bool RedDogServer::RequestStartGame(const Decimal& betMoney) {
  if (_step != Step::Over || !BeginRound(betMoney, betMoney)) return false;
  GenerateCard(1);
  _ante = betMoney;
  _card0 = GetCardFromList(1);
  _card1 = GetCardFromList(1);
  _step = Spread() == 0 ? Step::Push : Step::Dealt;
  KeepRound();
  Run(_view->HandleStartGame(_card0, _card1));
  return true;
}

bool RedDogServer::RequestConsecutiveCard(const Decimal& raiseMoney) {
  if (_step != Step::Dealt || Spread() < 1 || raiseMoney < 0 || raiseMoney > _ante || !TakeStake(raiseMoney))
    return false;
  const int card = GetCardFromList(1);
  const RedDogResult result = RedDogRules::ThirdCard(_card0, _card1, card, _ante, raiseMoney);
  _step = Step::Over;
  Pay(result.credit);
  KeepRound();
  Run(_view->HandleConsecutiveCard(card, result, Spread()));
  return true;
}

bool RedDogServer::RequestDuplicateCard() {
  if (_step != Step::Dealt || Spread() != -1) return false;
  const int card = GetCardFromList(1);
  const RedDogResult result = RedDogRules::ThirdCard(_card0, _card1, card, _ante, 0);
  _step = result.win > 0 ? Step::Over : Step::Push;
  if (result.win > 0) Pay(result.credit);
  KeepRound();
  Run(_view->HandleDuplicate(card, result));
  return true;
}

bool RedDogServer::RequestPush() {
  if (_step != Step::Push) return false;
  _step = Step::Over;
  Pay(_ante);
  KeepRound();
  Run(_view->HandlePush());
  return true;
}

Decimal RedDogServer::CreditIfPlayedOn(const Draw&) const {
  return _step == Step::Over ? 0 : _ante;
}

}  // namespace red_dog
