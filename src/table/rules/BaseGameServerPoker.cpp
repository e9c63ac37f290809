#include "table/rules/BaseGameServerPoker.h"

void BaseGameServerPoker::ResetStartGame() {
  BaseGameServer::ResetStartGame();
  _currentSixCardID = kNoCard;
  _payTables = _settingPanel ? *_settingPanel : PokerPayTables();
}

SixCardBonusResult BaseGameServerPoker::GetResultSixCard(const Ids& listCard, const Decimal& betMoney,
                                                         bool willGetNewCard) {
  const int drawn = GetCardFromList(6);
  Ids cards = listCard;
  if (willGetNewCard && betMoney > 0) {
    if (_currentSixCardID == kNoCard) _currentSixCardID = drawn;
    cards.push_back(_currentSixCardID);
  }
  SixCardBonusResult result = PokerSideBets::SixCard(cards, betMoney, _payTables);
  if (betMoney > 0) result.SixCardId = _currentSixCardID;
  PaySettled(betMoney, result.Credit());
  return result;
}

ThreeCardBetResult BaseGameServerPoker::GetResultThreeCard(const Ids& listCard, const Decimal& betMoney) {
  ThreeCardBetResult result = PokerSideBets::ThreeCard(listCard, betMoney, _payTables);
  PaySettled(betMoney, result.Credit());
  return result;
}
