#include "games/blackjack/classic/BlackjackServer.h"

#include "games/blackjack/shared/rules/BlackjackRound.h"

namespace blackjack::classic {

std::unique_ptr<Round> BlackjackServer::NewRound(const HouseRules& rules) const {
  return std::make_unique<BlackjackRound>(rules);
}

std::vector<FamilyBetResult> BlackjackServer::SettleAtDeal() const {
  return SideBets::AtDeal(_stakes, _round->FirstCards(), _round->Dealer()[0], _round->Rules().pays);
}

// The hole card was dealt with the others, but nobody has seen it before.
std::vector<FamilyBetResult> BlackjackServer::SettleAtEnd(const Round& round) const {
  return {SideBets::MatchDown(_stakes, round.FirstCards(), round.Dealer()[1], round.Rules().pays)};
}

}  // namespace blackjack::classic
