// The rules of Caribbean Blackjack: two hands of one stake, in pots 1 and 2, against a dealer who draws to 16. The
// cards dealt first make a poker hand, with a bet of its own.
#pragma once

#include "cards/CardHand.h"
#include "games/blackjack/shared/rules/Round.h"

namespace blackjack::caribbean {

class CaribbeanRound : public Round {
 public:
  std::unique_ptr<Round> Copy() const override { return std::make_unique<CaribbeanRound>(*this); }

  // On FirstCards, which are the first two of both hands and the dealer's. For a pair of twos to nines only the stake
  // comes back.
  static FamilyBetResult PokerBet(const Ids& pokerCards, const Decimal& bet);

 protected:
  void DealCards(const Draw& draw) override;
  Phase Opening() const override;
  ActionSet ActionsOfHand() const override;
  BlackjackPotResult Result(int pot) const override;
  BlackjackHandRank Rank(int pot) const override { return HandRules::CalculateRank(At(pot).cards, pot > 2); }
  bool IsAskedAfterDouble() const override { return false; }
  bool IsPassedOver(int pot) const override;
  int DealerStandsOn() const override { return 16; }
};

}  // namespace blackjack::caribbean
