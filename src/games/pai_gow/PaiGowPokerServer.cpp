#include "games/pai_gow/PaiGowPokerServer.h"

#include <algorithm>
#include <numeric>

namespace pai_gow {

static PaigowAi SetByHouse(PaiGowAiType way, const Ids& dealt) {
  return PaigowAi(way, {dealt[0], dealt[1]}, Ids(dealt.begin() + 2, dealt.end()));
}

bool PaiGowPokerServer::RequestStartGame(const PaiGowStakes& stakes) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  _stakes = stakes;
  _isPlaying = true;
  _deal = {};
  _listCard.resize(53);
  std::iota(_listCard.begin(), _listCard.end(), 0);
  for (int i = 0; i < 7; ++i) {
    for (Ids* cards : {&_deal.user, &_deal.dealer}) cards->push_back(GetCardFromList(1));
  }
  if (stakes.variant == PaiGowPokerVariant::NoPush) {
    _deal.userNoPushCard = GetCardFromList(1);
    _deal.dealerNoPushCard = GetCardFromList(1);
  }
  _dealer = SetByHouse(stakes.houseWay, _deal.dealer);
  _user = SetByHouse(stakes.houseWay, _deal.user);
  _fortune = PaigowSideBets::Fortune(_deal.user, stakes.fortune, stakes.fortuneTable);
  _pushAceHigh = PaigowSideBets::PushAceHigh(_deal.user, _deal.dealer, stakes.pushAceHigh);

  const PaiGowStart start{
      .deal = _deal,
      .dealer = _dealer,
      .user = _user,
      .emperorChallenge = PaigowSideBets::EmperorChallenge(_deal.user, stakes.emperorChallenge),
      .insurrance = PaigowSideBets::Insurrance(_deal.user, stakes.insurrance),
      .lucky8s = PaigowSideBets::Lucky8s(_deal.user, stakes.lucky8s),
      .jokolo = PaigowSideBets::Jokolo(_deal.user, stakes.jokolo),
  };
  PaySettled(stakes.emperorChallenge + stakes.insurrance + stakes.lucky8s + stakes.jokolo, start.Credit());
  KeepRound();
  Run(_view->AnimStartGame(start));
  return true;
}

bool PaiGowPokerServer::RequestEndGame(Ids front, Ids back) {
  if (!_isPlaying) return false;
  if (_stakes.AreWagersUnequal()) {
    front = _user.List2Card();
    back = _user.List5Card();
  }
  Ids cards = front;
  cards.insert(cards.end(), back.begin(), back.end());
  if (front.size() != 2 || !std::ranges::is_permutation(cards, _deal.user)) return false;

  _isPlaying = false;
  PaiGowEnd end;
  end.round = PaiGowRules::Settle(_deal, _stakes, _dealer, front, back);
  end.fortune = _fortune;
  end.pushAceHigh = _pushAceHigh;
  end.byHouseWay = PaiGowRules::Settle(_deal, _stakes, _dealer, _user.List2Card(), _user.List5Card()).Outcome();
  Pay(end.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
  return true;
}

Decimal PaiGowPokerServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isPlaying) return 0;
  return PaiGowRules::Settle(_deal, _stakes, _dealer, _user.List2Card(), _user.List5Card()).Credit() +
         _fortune.Credit() + _pushAceHigh.Credit();
}

Decimal PaiGowPokerServer::CreditIfUndone() const {
  return BaseGameServer::CreditIfUndone() - _stakes.fortune + _fortune.Credit();
}

}  // namespace pai_gow
