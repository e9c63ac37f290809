#include "games/dealer/three_card/ThreeCardPokerServer.h"

namespace dealer {

bool ThreeCardPokerServer::RequestStartGame(const ThreeCardPokerStakes& stakes) {
  if (_step != Step::None || !BeginRound(stakes.ante, stakes.Total())) return false;
  _stakes = stakes;
  Deal();
  _step = Step::Decision;

  ThreeCardPokerStart start;
  start.deal = _deal;
  start.userHand = ThreeCardPokerRules::UserHand(_deal, 1);
  start.pairPlus = GetResultThreeCard(_deal.user, stakes.pairPlus);
  start.pairSuited = ThreeCardPokerRules::PairSuited(_deal, stakes.pairSuited);
  start.anteBonus = ThreeCardPokerRules::AnteBonus(start.userHand, stakes);
  start.allowedPlay = ThreeCardPokerRules::AllowedPlay(start.userHand, stakes.variant);
  PaySettled(stakes.pairSuited + stakes.Fee(), start.pairSuited.Credit() + start.anteBonus);
  KeepRound();
  Run(_view->AnimStartGame(start));
  return true;
}

void ThreeCardPokerServer::Deal() {
  GenerateCard(1);
  _deal = {};
  const auto draw = [this](Ids& cards, int count) {
    for (; count > 0; --count) cards.push_back(GetCardFromList(1));
  };
  const int cards = IsHoldem() ? 2 : 3;
  draw(_deal.user, cards);
  draw(_deal.dealer, cards);
  if (IsHoldem()) draw(_deal.community, 3);
}

bool ThreeCardPokerServer::RequestPlay(int playCount) {
  const int allowed = ThreeCardPokerRules::AllowedPlay(ThreeCardPokerRules::UserHand(_deal), _stakes.variant);
  if (_step == Step::None || playCount < 1 || playCount > allowed || !TakeStake(_stakes.ante * playCount)) return false;
  if (!IsHoldem()) {
    EndRound(playCount);
  } else if (_step == Step::SecondRaise) {
    EndRound(2);
  } else {
    _step = Step::SecondRaise;
    KeepRound();
    Run(_view->AnimFirstRaise(ThreeCardPokerRules::UserHand(_deal, 2)));
  }
  return true;
}

bool ThreeCardPokerServer::RequestFold() {
  if (_step != Step::Decision) return false;
  EndRound(0);
  return true;
}

bool ThreeCardPokerServer::RequestCheck() {
  if (_step != Step::SecondRaise) return false;
  EndRound(1);
  return true;
}

void ThreeCardPokerServer::EndRound(int playCount) {
  _step = Step::None;
  ThreeCardPokerEnd end;
  end.playCount = playCount;
  end.round = ThreeCardPokerRules::Showdown(_deal, _stakes, playCount);
  end.sixCard = GetResultSixCard(ThreeCardPokerRules::SixCards(_deal), _stakes.sixCard, false);
  if (IsHoldem()) end.straightUp = ThreeCardPokerRules::StraightUp(_deal, _stakes.straightUp);
  Pay(end.round.Credit() + end.straightUp.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
}

Decimal ThreeCardPokerServer::CreditIfPlayedOn(const Draw&) const {
  if (_step != Step::SecondRaise) return 0;
  return ThreeCardPokerRules::Showdown(_deal, _stakes, 1).Credit() +
         ThreeCardPokerRules::StraightUp(_deal, _stakes.straightUp).Credit() +
         PokerSideBets::SixCard(ThreeCardPokerRules::SixCards(_deal), _stakes.sixCard, _payTables).Credit();
}

}  // namespace dealer
