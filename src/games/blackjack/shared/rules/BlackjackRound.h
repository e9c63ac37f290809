// The rules of Blackjack, which Lucky Lady Blackjack shares: one hand that may be split once, against a dealer who
// looks at the hole card under an ace or a ten.
#pragma once

#include "games/blackjack/shared/rules/Round.h"

namespace blackjack {

class BlackjackRound : public Round {
 public:
  using Round::Round;

  // `isOneCardDouble` ends a hand with its double.
  BlackjackRound(const HouseRules& rules, bool isOneCardDouble) : Round(rules), _isOneCardDouble(isOneCardDouble) {}

  std::unique_ptr<Round> Copy() const override { return std::make_unique<BlackjackRound>(*this); }
  // Each double adds the ante.
  Decimal Price(BlackjackAction action) const override;

 protected:
  void DealCards(const Draw& draw) override;
  Phase Opening() const override;
  ActionSet ActionsOfHand() const override;
  BlackjackPotResult Result(int pot) const override;
  bool EndsHand(BlackjackAction action) const override;
  void AfterSplit(int firstPot) override;
  bool DoesDealerPlay() const override;

 private:
  bool IsAskedAfterDouble() const override { return !_isOneCardDouble && Round::IsAskedAfterDouble(); }

  bool _isOneCardDouble = false;
};

}  // namespace blackjack
