// The rules engine of Caribbean Blackjack: two hands of one stake, and a poker hand made of the first cards.
#pragma once

#include "games/blackjack/caribbean/CaribbeanRound.h"
#include "games/blackjack/shared/HandsServer.h"

namespace blackjack::caribbean {

class CaribbeanBlackjackServer : public HandsServer {
 public:
  // One deck, new for each round.
  CaribbeanBlackjackServer() {
    houseRules = [] { return HouseRules{.deckCount = 1}; };
  }

  // Whether there was a bet on it or not.
  PokerJackpotType GetPokerJackpotType() const override;
  std::vector<JackpotWin> JackpotHands() const override { return BaseGameServer::JackpotHands(); }

 protected:
  std::unique_ptr<Round> NewRound(const HouseRules&) const override { return std::make_unique<CaribbeanRound>(); }
  int Hands(const HouseRules&) const override { return 2; }
  std::vector<FamilyBetResult> SettleAtDeal() const override;
  bool IsJackpotHandOpen() const override { return true; }
  bool DoesSplitJoinJackpot() const override { return false; }
  bool IsFreshShoe(const HouseRules&) const override { return true; }
};

}  // namespace blackjack::caribbean
