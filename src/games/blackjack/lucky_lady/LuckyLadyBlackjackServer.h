// The rules engine of Lucky Lady Blackjack: Blackjack with one side bet, on a 20 of the first two cards.
#pragma once

#include "games/blackjack/lucky_lady/LuckyLadyRules.h"
#include "games/blackjack/shared/HandsServer.h"

namespace blackjack::lucky_lady {

class LuckyLadyBlackjackServer : public HandsServer {
 protected:
  std::unique_ptr<Round> NewRound(const HouseRules& rules) const override;
  std::vector<FamilyBetResult> SettleAtDeal() const override;
};

}  // namespace blackjack::lucky_lady
