#include "games/dealer/four_card/FourCardServer.h"

#include "cards/StackShoe.h"

namespace dealer {

bool FourCardServer::RequestStartGame(const FourCardStakes& stakes) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _isPlaying = true;
  _deal = {};
  for (int i = 0; i < 5; ++i)
    for (Ids* cards : {&_deal.user, &_deal.dealer}) cards->push_back(GetCardFromList(1));
  if (FourCardRules::DealerCards(stakes.game) == 6) _deal.dealer.push_back(GetCardFromList(1));

  const FourCardPayTables tables = _sideBetTables ? *_sideBetTables : FourCardPayTables();
  FourCardStart start;
  start.deal = _deal;
  start.userHand = FourCardRules::BestHand(_deal.user);
  start.queenUp = FourCardSideBets::QueenUp(start.userHand, stakes.queenUp, tables.queenUp);
  start.aceUp = FourCardSideBets::AceUp(start.userHand, stakes.aceUp, tables.aceUp);
  start.aceBaby = FourCardSideBets::AceBaby(_deal.user, start.userHand, stakes.aceBaby, tables.aceBaby);
  start.prime = FourCardSideBets::Prime(_deal.user, stakes.prime);
  start.allowedPlay = FourCardRules::AllowedPlay(start.userHand, stakes.game);
  PaySettled(stakes.queenUp + stakes.aceUp + stakes.aceBaby + stakes.prime, start.Credit());
  KeepRound();
  Run(_view->HandleStartGame(start));
  return true;
}

bool FourCardServer::RequestRaise(int playCount) {
  const int allowed = FourCardRules::AllowedPlay(FourCardRules::BestHand(_deal.user), _stakes.game);
  if (!_isPlaying || playCount < 1 || playCount > allowed || !TakeStake(_stakes.ante * playCount)) return false;
  EndRound(playCount);
  return true;
}

bool FourCardServer::RequestFold() {
  if (!_isPlaying) return false;
  EndRound(0);
  return true;
}

void FourCardServer::EndRound(int playCount) {
  _isPlaying = false;
  _playCount = playCount;
  FourCardEnd end;
  end.playCount = playCount;
  end.round = FourCardRules::Showdown(_deal, _stakes, playCount);
  if (_stakes.sixCard > 0) end.sixCard = GetResultSixCard(_deal.user, _stakes.sixCard, true);
  Pay(end.round.Credit());
  KeepRound();
  Run(_view->HandleEndGame(end));
}

// ---- the offer of another card

void FourCardServer::GetHigherHandRankWinMoney(Decimal& winMoney, Decimal& loseMoney) {
  winMoney = loseMoney = 0;
  if (_deal.user.empty()) return;
  Ids cards = _deal.user;
  if (_currentSixCardID != kNoCard) cards.push_back(_currentSixCardID);
  const Rehearsal rehearsal;
  Ids shoe = Shoe();
  if (!shoe.empty()) cards.push_back(CardUtils::GetCardFromList(shoe));
  winMoney = FourCardRules::Showdown(_deal, _stakes, _playCount).Credit() +
             PokerSideBets::SixCard(cards, _stakes.sixCard, _payTables).Credit();
}

void FourCardServer::Suppose(const FourCardDeal& deal, const FourCardStakes& stakes, int playCount) {
  if (_isPlaying) return;
  ResetStartGame();
  GenerateCard(1);
  for (const Ids* cards : {&deal.user, &deal.dealer}) {
    for (const int card : *cards) std::erase(_listCard, card);
  }
  _deal = deal;
  _stakes = stakes;
  _playCount = playCount;
}

}  // namespace dealer
