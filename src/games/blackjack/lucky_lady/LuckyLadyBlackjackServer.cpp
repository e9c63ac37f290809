#include "games/blackjack/lucky_lady/LuckyLadyBlackjackServer.h"

#include "games/blackjack/shared/rules/BlackjackRound.h"

namespace blackjack::lucky_lady {

std::unique_ptr<Round> LuckyLadyBlackjackServer::NewRound(const HouseRules& rules) const {
  return std::make_unique<BlackjackRound>(rules, true);
}

std::vector<FamilyBetResult> LuckyLadyBlackjackServer::SettleAtDeal() const {
  const Ids& cards = _round->FirstCards();
  return {LuckyLadyRules::Settle(cards[0], cards[1], IsDealersNaturalSeen(), _stakes[Spanish21BetingPhase::LuckyLady])};
}

}  // namespace blackjack::lucky_lady
