#include "games/flush/nine_card/NineCardFortuneFlushServer.h"

namespace flush {

bool NineCardFortuneFlushServer::RequestStartGame(const NineCardStakes& stakes) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _isPlaying = true;
  _listUserCard.clear();
  for (int i = 0; i < NineCardFortuneFlushRules::kCards; ++i) _listUserCard.push_back(GetCardFromList(1));

  const FlushBetResult first3 = NineCardFortuneFlushRules::First3(_listUserCard, stakes);
  PaySettled(stakes.first3, first3.Credit());
  KeepRound();
  Run(_view->AnimStartGame(first3));
  return true;
}

NineCardEnd NineCardFortuneFlushServer::Result(bool isRaise) const {
  return {isRaise, NineCardFortuneFlushRules::Settle(_listUserCard, _stakes, isRaise),
          NineCardFortuneFlushRules::Player6(_listUserCard, _stakes),
          NineCardFortuneFlushRules::Bonus9(_listUserCard, _stakes)};
}

bool NineCardFortuneFlushServer::RequestEndGame(bool isRaise) {
  if (!_isPlaying || (isRaise && !TakeStake(_stakes.ante))) return false;
  _isPlaying = false;
  const NineCardEnd end = Result(isRaise);
  Pay(end.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

}  // namespace flush
