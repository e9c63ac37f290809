#include "games/house/war/WarServer.h"

namespace war {

void WarServer::Deal() {
  _userCardID = GetCardFromList(kDecks);
  _dealerCardID = GetCardFromList(kDecks);
}

bool WarServer::RequestStartGame(const Decimal& betMoney, const Decimal& tieBetMoney) {
  const WarStakes stakes{betMoney, tieBetMoney};
  if (_step != Step::Over || tieBetMoney < 0 || !BeginRound(betMoney, stakes.Total())) return false;
  GenerateCard(kDecks);
  _stakes = stakes;
  _step = Step::Dealt;
  Deal();
  KeepRound();
  Run(_view->AnimStartGame(_userCardID, _dealerCardID));
  return true;
}

bool WarServer::RequestTie() {
  if (_step != Step::Dealt || !IsEqual()) return false;
  _step = Step::Choice;
  const WarResult tie = WarRules::TieBet(_stakes.tie);
  Pay(tie.credit);
  KeepRound();
  Run(_view->AnimWinTieBet(tie.win));
  return true;
}

bool WarServer::RequestWar() {
  if (_step != Step::Choice || !TakeStake(_stakes.ante)) return false;
  _step = Step::War;
  Deal();
  KeepRound();
  Run(_view->AnimWar(_stakes.ante, _userCardID, _dealerCardID));
  return true;
}

bool WarServer::RequestSurrender() {
  if (_step != Step::Choice) return false;
  _step = Step::Over;
  const WarResult half = WarRules::Surrender(_stakes.ante);
  Pay(half.credit);
  KeepRound();
  Run(_view->AnimSurrender(half.win));
  return true;
}

bool WarServer::RequestEndGame() {
  if (_step != Step::War && (_step != Step::Dealt || IsEqual())) return false;
  const WarResult result = WarRules::EndGame(_userCardID, _dealerCardID, _stakes.ante, _step == Step::War);
  _step = Step::Over;
  Pay(result.credit);
  KeepRound();
  Run(_view->AnimEndGame(result));
  return true;
}

Decimal WarServer::CreditIfPlayedOn(const Draw&) const {
  if (_step == Step::Over) return 0;
  const Decimal surrendered = WarRules::Surrender(_stakes.ante).credit;
  if (_step == Step::Choice) return surrendered;
  if (_step == Step::Dealt && IsEqual()) return surrendered + WarRules::TieBet(_stakes.tie).credit;
  return WarRules::EndGame(_userCardID, _dealerCardID, _stakes.ante, _step == Step::War).credit;
}

}  // namespace war
