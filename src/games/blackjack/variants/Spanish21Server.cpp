#include "games/blackjack/variants/Spanish21Server.h"

namespace blackjack::variants {

using Spot = Spanish21BetingPhase;

std::unique_ptr<Round> Spanish21Server::NewRound(const HouseRules& rules) const {
  return std::make_unique<VariantRound>(rules);
}

std::vector<FamilyBetResult> Spanish21Server::SettleAtDeal() const {
  return SideBets::AtDeal(_stakes, _round->FirstCards(), GetVariantRound().DealtToDealer()[0], _round->Rules().pays);
}

std::vector<FamilyBetResult> Spanish21Server::SettleAtEnd(const Round& round) const {
  const Ids& dealer = round.Dealer();
  const BlackjackHandRank rank = round.DealerRank();
  const PayTableChoice& pays = round.Rules().pays;
  FamilyBetResult insurance;
  insurance.phase = Spot::Caribbean21Insurance;
  insurance.winType = rank.isCaribbean21;
  const Decimal& bet = _stakes[insurance.phase];
  if (bet > 0) insurance.Settle(bet, rank.isCaribbean21 ? 9 : 0);
  return {SideBets::MatchDown(_stakes, round.FirstCards(), dealer[1], pays), insurance,
          SideBets::Bonus16(rank.point == 16, dealer.size(), _stakes[Spot::Bonus16], pays.bonus16)};
}

Decimal Spanish21Server::CreditIfPlayedOn(const Draw& draw) const {
  return IsThreeCards() ? 0 : HandsServer::CreditIfPlayedOn(draw);
}

bool Spanish21Server::CanUndoDeal() const {
  return Variant() != BlackjackVariant::DoubleExposure && HandsServer::CanUndoDeal();
}

bool Spanish21Server::RequestRaise3CardBlackjack(bool isRaise) {
  if (!IsPlaying() || !IsThreeCards() || (isRaise && !TakeStake(_stakes.Ante()))) return false;
  const ThreeCardResult result = ThreeCardRules::Settle(_round->At(0).cards, _round->Dealer(), _stakes.Ante(), isRaise);
  _round->End();
  Pay(result.credit);
  KeepRound();
  Run(_raiseClient->AnimEndGameThreeCardBlackjack(result));
  return true;
}

Decimal Spanish21Server::MostCaribbean21Insurance() const {
  Decimal staked = _stakes[Spot::MatchDealerDown];
  for (const int pot : _round->Pots()) staked += _round->At(pot).paid;
  return staked / 2;
}

bool Spanish21Server::RequestCaribbean21Insurance(const Decimal& money) {
  if (!IsPlaying() || Variant() != BlackjackVariant::Caribbean21 || money > MostCaribbean21Insurance()) return false;
  Decimal& placed = _stakes[Spot::Caribbean21Insurance];
  const Decimal more = money - placed;
  if (more > 0 && !TakeStake(more)) return false;
  // A stake that is taken back was never played.
  if (more < 0) Pay(-more);
  placed = money;
  KeepRound();
  return true;
}

}  // namespace blackjack::variants
