#include "games/holdem/kavari/PokerKVRServer.h"

namespace kavari {

using enum KavariRound;

bool PokerKVRServer::RequestStartGame(const KavariStakes& stakes) {
  if (_round != Entry || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _round = Flop;
  _deal = {.user = GetCardsFromList(2), .dealer = GetCardsFromList(2), .board = GetCardsFromList(5)};
  KeepRound();
  Run(_view->StartGameResponse(_deal));
  return true;
}

// ---- the player's decisions

bool PokerKVRServer::RequestBet() {
  const Decimal bet = _stakes.ante * BetCount();
  if (_round == Entry || !TakeStake(bet)) return false;
  (_round == Flop ? _stakes.flop : _round == Turn ? _stakes.turn : _stakes.river) = bet;
  GoOn();
  return true;
}

bool PokerKVRServer::RequestCheck() {
  if (_round != Turn && _round != River) return false;
  GoOn();
  return true;
}

void PokerKVRServer::GoOn() {
  if (_round == River) {
    Run(_view->RiverRoundResponse(Settle()));
    return;
  }
  const bool isFlop = _round == Flop;
  _round = isFlop ? Turn : River;
  KeepRound();
  Run(isFlop ? _view->FlopRoundResponse(KavariRules::FlopHand(_deal))
             : _view->AnimTurnRound(KavariRules::TurnHand(_deal)));
}

bool PokerKVRServer::RequestFold() {
  if (_round != Flop) return false;
  GiveUpJackpot();  // it's for those who see the flop
  Run(_view->AnimFoldAndRestart(Settle()));
  return true;
}

KavariResult PokerKVRServer::Settle() {
  _round = Entry;
  KavariResult result = KavariRules::Settle(_deal, _stakes, _payTables);
  Pay(result.Credit());
  KeepRound();
  return result;
}

// ---- at any moment

PokerJackpotType PokerKVRServer::GetPokerJackpotType() const {
  const bool isFlopSeen = _round != Flop && !_deal.board.empty();
  return isFlopSeen ? KavariRules::JackpotHand(_deal) : PokerJackpotType::None;
}

Decimal PokerKVRServer::CreditIfPlayedOn(const Draw&) const {
  return _round == Entry ? 0 : KavariRules::Settle(_deal, _stakes, _payTables).Credit();
}

Decimal PokerKVRServer::CreditIfUndone() const {
  return BaseGameServer::CreditIfUndone() - _stakes.bonus +
         HoleCardBonus::Settle(_deal.user, {}, _stakes.bonus).Credit();
}

}  // namespace kavari
