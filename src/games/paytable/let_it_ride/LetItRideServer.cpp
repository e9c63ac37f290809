#include "games/paytable/let_it_ride/LetItRideServer.h"

namespace paytable {

bool LetItRideServer::RequestStartGame(const LetItRideStakes& stakes) {
  if (!DealRow(stakes.perPos, stakes.Total(), LetItRideRules::MAX_CARD_COUNT)) return false;
  _stakes = stakes;
  _stakes.isBetPos1 = _stakes.isBetPos2 = true;
  _decided = 0;
  if (stakes.sixCard > 0) _currentSixCardID = GetCardFromList(1);

  // Decided at the deal.
  const Ids three(_listCurrentCard.begin(), _listCurrentCard.begin() + 3);
  const ThreeCardBetResult threeCard = PokerSideBets::ThreeCard(three, stakes.threeCard, _payTables);
  PaySettled(stakes.threeCard, threeCard.Credit());
  KeepRound();
  Run(_view->HandleStartGame(threeCard));
  return true;
}

bool LetItRideServer::Decide(bool isWithdrawn) {
  if (!_isRunning || _decided == kQuestions) return false;
  (_decided == 0 ? _stakes.isBetPos1 : _stakes.isBetPos2) = !isWithdrawn;
  if (isWithdrawn) Pay(_stakes.perPos);
  ++_decided;
  KeepRound();
  Run(_view->HandleDecision(_decided - 1, isWithdrawn));
  return true;
}

LetItRideEnd LetItRideServer::Result(const LetItRideStakes& stakes) const {
  LetItRideEnd end;
  end.main = LetItRideRules::Settle(_listCurrentCard, stakes);
  end.fiveCard = LetItRideRules::FiveCardBonus(_listCurrentCard, stakes.fiveCard);
  Ids six = _listCurrentCard;
  six.push_back(_currentSixCardID);
  end.sixCard = PokerSideBets::SixCard(six, stakes.sixCard, _payTables);
  end.sixCard.SixCardId = _currentSixCardID;
  return end;
}

bool LetItRideServer::RequestEndGame() {
  if (!_isRunning || _decided < kQuestions) return false;
  const LetItRideEnd end = Result(_stakes);
  _isRunning = false;
  Pay(end.main.credit + end.fiveCard.Credit() + end.sixCard.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

Decimal LetItRideServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isRunning) return 0;
  const LetItRideEnd end = Result(_stakes);
  return end.main.credit + end.fiveCard.Credit() + end.sixCard.Credit();
}

}  // namespace paytable
