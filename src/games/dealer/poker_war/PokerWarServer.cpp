#include "games/dealer/poker_war/PokerWarServer.h"

namespace dealer {

bool PokerWarServer::RequestStartGame(const Decimal& ante, const Decimal& perfectMatch) {
  const PokerWarStakes stakes{.ante = ante, .perfectMatch = perfectMatch};
  if (_isPlaying || !BeginRound(ante, stakes.Total())) return false;
  if (Shoe().size() < kFewestCards) GenerateCard(kDecks);
  _stakes = stakes;
  _isPlaying = true;
  for (int* card : {&_deal.user, &_deal.dealer[0], &_deal.dealer[1]}) *card = GetCardFromList(kDecks);
  KeepRound();
  Run(_view->AnimStartGame(_deal));
  return true;
}

bool PokerWarServer::RequestTrade() {
  if (!CanTrade() || !CanCover(_stakes.ante * 2) || !TakeStake(_stakes.ante)) return false;
  _stakes.isTrade = true;
  _deal.user = GetCardFromList(kDecks);
  KeepRound();
  Run(_view->HandleTrade(_deal.user));
  return true;
}

bool PokerWarServer::RequestEndGame(PokerWarAction action) {
  const bool isRaise = action == PokerWarAction::Raise;
  if (!_isPlaying || action == PokerWarAction::Trade || (isRaise && !TakeStake(_stakes.ante))) return false;
  _stakes.isRaise = isRaise;
  _isPlaying = false;
  const PokerWarResult result = PokerWarRules::Showdown(_deal, _stakes);
  Pay(result.Credit());
  KeepRound();
  Run(_view->AnimEndGame(result));
  return true;
}

Decimal PokerWarServer::CreditIfPlayedOn(const Draw&) const {
  return _isPlaying ? PokerWarRules::Showdown(_deal, _stakes).Credit() : 0;
}

}  // namespace dealer
