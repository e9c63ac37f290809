#include "games/holdem/ultimate/UltimateTexasHoldemServer.h"

namespace ultimate {

bool UltimateTexasHoldemServer::RequestStartGame(const UltimateStakes& stakes, const UltimatePays& pays) {
  if (_phase != Phase::Bet || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _pays = pays;
  _phase = Phase::Flop;

  _deal.user = GetCardsFromList(2);
  _deal.board = GetCardsFromList(5);
  _deal.dealer = GetCardsFromList(2);
  KeepRound();
  Run(_view->HandleStartGame(_deal));
  return true;
}

bool UltimateTexasHoldemServer::RequestCheck() {
  if (_phase != Phase::Flop && _phase != Phase::Turn) return false;
  const bool isFlop = _phase == Phase::Flop;
  _phase = isFlop ? Phase::Turn : Phase::River;
  KeepRound();
  const CardHand hand = UltimateRules::HandOf(_deal.user, _deal.board, isFlop ? 3 : 5, _stakes.variant);
  Run(isFlop ? _view->HandleTurnRound(hand) : _view->HandleRiverRound(hand));
  return true;
}

std::vector<int> UltimateTexasHoldemServer::Bets() const {
  switch (_phase) {
    case Phase::Flop:
      return UltimateRules::FirstBets(_stakes.variant);
    case Phase::Turn:
      return {2};
    case Phase::River:
      return {1};
    default:
      return {};
  }
}

bool UltimateTexasHoldemServer::RequestBet(int betCount) {
  const std::vector<int> bets = Bets();
  const bool isOffered = std::ranges::find(bets, betCount) != bets.end();
  if (!isOffered || !TakeStake(_stakes.ante * betCount)) return false;
  EndGame(betCount);
  return true;
}

bool UltimateTexasHoldemServer::RequestFold() {
  if (_phase != Phase::River) return false;
  EndGame(UltimateRules::kFold);
  return true;
}

void UltimateTexasHoldemServer::EndGame(int betCount) {
  _phase = Phase::Bet;
  const UltimateResult result = UltimateRules::Settle(_deal, _stakes, betCount, _pays);
  Pay(result.Credit());
  KeepRound();
  Run(_view->HandleEndGame(result));
}

UltimateTexasHoldemAction UltimateTexasHoldemServer::Hint() const {
  if (_phase == Phase::Flop) return UltimateRules::GetHintFlop(_deal);
  return _phase == Phase::Turn ? UltimateRules::GetHintTurn(_deal) : UltimateRules::GetHintRiver(_deal);
}

PokerJackpotType UltimateTexasHoldemServer::GetPokerJackpotType() const {
  const bool isFlopSeen = _phase != Phase::Flop && !_deal.board.empty();
  return isFlopSeen ? UltimateRules::JackpotHand(_deal) : PokerJackpotType::None;
}

Decimal UltimateTexasHoldemServer::CreditIfPlayedOn(const Draw&) const {
  return _phase == Phase::Bet ? 0 : UltimateRules::Settle(_deal, _stakes, UltimateRules::kFold, _pays).Credit();
}

Decimal UltimateTexasHoldemServer::CreditIfUndone() const {
  const HoldemDeal open{.user = _deal.user};
  // An eight on the board may still win what is lost by now.
  const Decimal eights = UltimateRules::SettleBonus88(open, _stakes).WinMoney;
  const Decimal holeCards = HoleCardBonus::Settle(open.user, open.dealer, _stakes.holeCard).Credit();
  return BaseGameServer::CreditIfUndone() + eights - _stakes.holeCard + holeCards;
}

}  // namespace ultimate
