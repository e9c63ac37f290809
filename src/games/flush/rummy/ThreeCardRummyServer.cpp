#include "games/flush/rummy/ThreeCardRummyServer.h"

#include "games/flush/rummy/ThreeCardRummyHandRanker.h"

namespace flush {

bool ThreeCardRummyServer::RequestStartGame(const ThreeCardRummyStakes& stakes) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _isPlaying = true;
  _deal = {};
  for (Ids* cards : {&_deal.user, &_deal.dealer})
    while (cards->size() < 3) cards->push_back(GetCardFromList(1));

  const ThreeCardRummyStart start{_deal, ThreeCardRummyHandRanker::CalculateHandRank(_deal.user),
                                  ThreeCardRummyRules::PairPlus(_deal.user, stakes.pairPlus),
                                  ThreeCardRummyRules::Bonus(_deal.user, stakes.bonus)};
  PaySettled(stakes.pairPlus + stakes.bonus, start.Credit());
  KeepRound();
  Run(_view->AnimStartGame(start));
  return true;
}

bool ThreeCardRummyServer::RequestRaise(bool isRaise) {
  if (!_isPlaying || (isRaise && !TakeStake(_stakes.ante))) return false;
  _isPlaying = false;
  ThreeCardRummyEnd end{isRaise, ThreeCardRummyRules::Showdown(_deal, _stakes.ante, isRaise), {}};
  end.sixCard = GetResultSixCard(_deal.SixCards(), _stakes.sixCard, false);
  Pay(end.round.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

}  // namespace flush
