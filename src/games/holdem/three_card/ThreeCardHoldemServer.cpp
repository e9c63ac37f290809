#include "games/holdem/three_card/ThreeCardHoldemServer.h"

#include "cards/CardHandRanker.h"
#include "values/GameSetting.h"

namespace three_card {

bool ThreeCardHoldemServer::RequestFlopRound(const Decimal& ante, const Decimal& pairBet) {
  if (_round != Round::Entry || !BeginRound(ante, ante + pairBet)) return false;
  GenerateCard(1);
  _round = Round::Turn;
  _ante = ante;
  _raises = 0;
  _deal = {.user = GetCardsFromList(2), .dealer = GetCardsFromList(2), .board = GetCardsFromList(3)};

  const int factor = pairBet > 0 ? ThreeCardHoldemRules::PairFactor(_deal.user) : 0;
  PaySettled(pairBet, factor > 0 ? pairBet * (factor + 1) : 0);
  KeepRound();
  Run(_view->FlopRoundResponse(_deal, ThreeCardHoldemRules::UserHand(_deal, 1), factor));
  return true;
}

bool ThreeCardHoldemServer::RequestBet() {
  if (_round == Round::Entry || !TakeStake(_ante)) return false;
  ShowNext(true);
  return true;
}

bool ThreeCardHoldemServer::RequestCheck() {
  if (_round != Round::River) return false;
  ShowNext(false);
  return true;
}

void ThreeCardHoldemServer::ShowNext(bool isBet) {
  if (isBet) _raises += _ante;
  if (_round == Round::Turn) {
    _round = Round::River;
    KeepRound();
    Run(_view->RiverRoundResponse(ThreeCardHoldemRules::UserHand(_deal, 2)));
    return;
  }
  _round = Round::Entry;
  const ThreeCardHoldemResult result = ThreeCardHoldemRules::Showdown(_deal, _ante, _raises);
  Pay(result.credit);
  KeepRound();
  Run(_view->GameResultResponse(result));
}

bool ThreeCardHoldemServer::RequestFold() {
  if (_round != Round::Turn) return false;
  _round = Round::Entry;
  GiveUpJackpot();  // it's for those who see the board
  KeepRound();
  Run(_view->FoldResponse());
  return true;
}

PokerJackpotType ThreeCardHoldemServer::GetPokerJackpotType() const {
  if (_round == Round::Turn || _deal.board.empty()) return PokerJackpotType::None;
  Ids cards = _deal.user;
  cards.insert(cards.end(), _deal.board.begin(), _deal.board.end());
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(cards)));
}

Decimal ThreeCardHoldemServer::CreditIfPlayedOn(const Draw&) const {
  return _round == Round::River ? ThreeCardHoldemRules::Showdown(_deal, _ante, _raises).credit : 0;
}

}  // namespace three_card
