// The rules engine of Blackjack: one hand, and five side bets on the first cards.
#pragma once

#include "games/blackjack/shared/HandsServer.h"

namespace blackjack::classic {

class BlackjackServer : public HandsServer {
 protected:
  std::unique_ptr<Round> NewRound(const HouseRules& rules) const override;
  std::vector<FamilyBetResult> SettleAtDeal() const override;
  std::vector<FamilyBetResult> SettleAtEnd(const Round& round) const override;
};

}  // namespace blackjack::classic
