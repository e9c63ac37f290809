#include "games/blackjack/shared/HandsServer.h"

namespace blackjack {

static Decimal CreditOf(const std::vector<FamilyBetResult>& bets) {
  Decimal credit;
  for (const FamilyBetResult& bet : bets) credit += bet.Credit();
  return credit;
}

Decimal RoundEnd::Credit() const {
  Decimal credit = CreditOf(sideBets);
  for (const BlackjackPotResult& pot : pots) credit += pot.credit;
  return credit;
}

// ---- the shoe

size_t HandsServer::FullShoe() const {
  return static_cast<size_t>(_rules.deckCount * (IsWithoutTens(_rules) ? 48 : 52));
}

bool HandsServer::IsShoeSpent() const {
  return _listCard.empty() || _listCard.size() * 100 <= FullShoe() * static_cast<size_t>(100 - _rules.shufflePoint);
}

void HandsServer::RenewShoe() {
  GenerateCard(_rules.deckCount);
  if (IsWithoutTens(_rules)) std::erase_if(_listCard, [](int card) { return card / 4 == 9; });
  _shoeVariant = _rules.variant;
}

int HandsServer::DrawCard() {
  if (!IsFreshShoe(_rules) && IsShoeSpent()) {
    RenewShoe();
    // A shoe that is shuffled for every card is nothing to tell.
    if (_rules.shufflePoint > 0) _view->OnDeckShuffle();
  }
  return GetCardFromList(_rules.deckCount);
}

// ---- the round

bool HandsServer::RequestDeal(const Stakes& stakes) {
  if (IsPlaying()) return false;
  const HouseRules rules = houseRules ? houseRules() : HouseRules();
  Decimal total = stakes.Ante() * (Hands(rules) - 1);
  for (const Decimal& bet : stakes.bets) total += bet;
  if (!BeginRound(stakes.Ante(), total)) return false;

  _stakes = stakes;
  _rules = rules;
  _isHoleSeen = false;
  if (IsFreshShoe(rules) || _shoeVariant != rules.variant || IsShoeSpent()) RenewShoe();
  _round = NewRound(rules);
  _round->Deal(stakes.Ante(), [this] { return DrawCard(); });
  const std::vector<FamilyBetResult> sideBets = SettleAtDeal();
  for (const FamilyBetResult& bet : sideBets) PaySettled(bet.BetMoney, bet.Credit());
  KeepRound();
  Run(_view->AnimStartGame(sideBets));
  return true;
}

bool HandsServer::RequestInsurranceBet(bool isBet) {
  if (!IsPlaying() || _round->GetPhase() != Round::Phase::Insurance) return false;
  if (isBet && !TakeStake(_round->InsurancePrice())) return false;
  const InsuranceResult insurance = _round->AnswerInsurance(isBet);
  Pay(insurance.credit);
  SeeHoleCard();
  KeepRound();
  Run(_view->AnimInsurrance(insurance));
  return true;
}

void HandsServer::RequestPeek() {
  if (!IsPlaying() || _isHoleSeen || !_round->IsDealerBlackjack()) return;
  SeeHoleCard();
  KeepRound();
}

// A natural there may raise what a side bet has won.
void HandsServer::SeeHoleCard() {
  const Decimal before = CreditOf(SettledBets());
  _isHoleSeen = true;
  Pay(CreditOf(SettledBets()) - before);
}

Decimal HandsServer::CostOf(BlackjackAction action) const {
  const bool joinsJackpot = action == BlackjackAction::Split && DoesSplitJoinJackpot();
  return _round->Price(action) + (joinsJackpot ? NextJackpotStake() : 0);
}

bool HandsServer::Request(BlackjackAction action) {
  if (!IsPlaying() || !_round->Allows(action)) return false;
  const Decimal price = _round->Price(action), jackpot = CostOf(action) - price;
  if (!(jackpot > 0 ? TakeStakeAndJackpot(price) : TakeStake(price))) return false;
  RoundMove move = _round->Play(action, [this] { return DrawCard(); });
  move.jackpot = jackpot;
  if (action == BlackjackAction::Surrender) Pay(move.money);
  KeepRound();
  Run(_view->AnimMove(move));
  return true;
}

RoundEnd HandsServer::Settle(Round& round, const Draw& draw) const {
  std::vector<BlackjackPotResult> pots = round.Settle(draw);
  return {std::move(pots), SettleAtEnd(round)};
}

bool HandsServer::RequestEndGame() {
  if (!IsPlaying() || _round->GetPhase() != Round::Phase::Over) return false;
  RequestPeek();
  RoundEnd end = Settle(*_round, [this] { return DrawCard(); });
  Pay(end.Credit());
  KeepRound();
  Run(_view->AnimEndGame(std::move(end)));
  return true;
}

std::vector<JackpotWin> HandsServer::JackpotHands() const {
  std::vector<JackpotWin> hands;
  if (!_round) return hands;
  for (const int pot : _round->Pots()) {
    hands.push_back({.aces = HandRules::GetJackpotType(_round->At(pot).cards), .pot = pot});
  }
  return hands;
}

// ---- leaving in mid-round

Decimal HandsServer::CreditIfPlayedOn(const Draw& draw) const {
  return IsPlaying() ? Settle(*_round->Copy(), draw).Credit() : 0;
}

Decimal HandsServer::CreditIfUndone() const {
  return BaseGameServer::CreditIfUndone() + _round->WonByNaturals();
}

bool HandsServer::CanUndoDeal() const {
  return _round->GetPhase() != Round::Phase::Over || _round->IsEndedByDealer();
}

}  // namespace blackjack
