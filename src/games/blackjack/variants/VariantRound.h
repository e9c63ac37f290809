// The rules of the nine variants. `Rules().variant` says which one is played; what sets it apart is a line or two in
// the step where it matters. The Three Card variant deals its cards here and is decided by ThreeCardRules.
#pragma once

#include "games/blackjack/shared/rules/Round.h"

namespace blackjack::variants {

class VariantRound : public Round {
 public:
  using Round::Round;
  std::unique_ptr<Round> Copy() const override { return std::make_unique<VariantRound>(*this); }

  // What the dealer was dealt and burned, in order, and then the cards that stayed. Empty without the check for 20.
  const std::vector<Ids>& Burned() const { return _burned; }
  // The dealer's first cards, which the player sees and bets on, burned or not.
  const Ids& DealtToDealer() const { return _burned.empty() ? _dealer : _burned.front(); }

  BlackjackHandRank Rank(int pot) const override;
  using Round::DealerRank;
  BlackjackHandRank DealerRank(const Ids& cards) const override;

  // Free doubles and splits cost nothing.
  Decimal Price(BlackjackAction action) const override;
  Decimal InsurancePrice() const override;

  static bool CheckCanFreeDouble(const Ids& listCard);
  static bool CheckCanFreeSplit(const Ids& listCard);

  // How many times its stake a 21 wins in Spanish 21, and what for.
  struct Bonus21 {
    Decimal factor = 1;
    Spanish21BonusType type = Spanish21BonusType::None;
  };
  static Bonus21 GetMultiFactorOf21(const Ids& listCard);
  // For three sevens against the dealer's seven.
  static Decimal GetSuperBonus(const Decimal& betMoney, const Ids& listCard, int dealerUpCard);

 protected:
  void DealCards(const Draw& draw) override;
  Phase Opening() const override;
  ActionSet ActionsOfHand() const override;
  BlackjackPotResult Result(int pot) const override;
  void AfterMove(BlackjackAction action) override;
  void AfterSplit(int firstPot) override;
  bool IsAskedAfterDouble() const override;
  int DealerStandsOn() const override { return Is(BlackjackVariant::DoubleUp) ? 16 : 17; }

 private:
  bool Is(BlackjackVariant variant) const { return _rules.variant == variant; }
  bool IsSwitchable() const;
  bool HasDealerPeek() const;
  void BurnDealer(const Draw& draw);
  bool EarnsSecondChance(int pot) const;
  void TurnToSecond(int pot);
  void Win21(const Hand& hand, int pot, BlackjackPotResult& result) const;
  void WinNatural(const Hand& hand, BlackjackPotResult& result) const;
  void Push(const Hand& hand, BlackjackPotResult& result) const;
  void Win(const Hand& hand, bool isCaribbean21, BlackjackPotResult& result) const;

  std::vector<Ids> _burned;
  bool _hasSwitched = false, _hasMoved = false;
};

}  // namespace blackjack::variants
