#include "games/holdem/ultimate/UltimateTexasHoldemServer.h"

#include "values/GameSetting.h"

namespace ultimate {

bool UltimateTexasHoldemServer::RequestStartGame(const UltimateStakes& stakes, const UltimatePays& pays) {
  if (_phase != Phase::Bet || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _pays = pays;
  _phase = Phase::Flop;

  _deal = {};
  const auto draw = [this](Ids& cards, int count) {
    for (int i = 0; i < count; ++i) cards.push_back(GetCardFromList(6));
  };
  draw(_deal.user, 2);
  draw(_deal.board, 5);
  draw(_deal.dealer, 2);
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

bool UltimateTexasHoldemServer::CanBet(int betCount) const {
  if (_phase == Phase::Flop) {
    const std::vector<int> bets = UltimateRules::FirstBets(_stakes.variant);
    return std::ranges::find(bets, betCount) != bets.end();
  }
  return betCount == (_phase == Phase::Turn ? 2 : _phase == Phase::River ? 1 : 0) && betCount > 0;
}

bool UltimateTexasHoldemServer::RequestBet(int betCount) {
  if (!CanBet(betCount) || !TakeStake(_stakes.ante * betCount)) return false;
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
  const SideBetResult holeCards = UltimateRules::Settle(_deal, _stakes, UltimateRules::kFold, _pays).holeCard;
  return BaseGameServer::CreditIfUndone() - _stakes.holeCard + holeCards.Credit();
}

}  // namespace ultimate
