// The rules engine of the table with nine variants. Each deal takes over the variant that the player has chosen.
#pragma once

#include "games/blackjack/shared/HandsServer.h"
#include "games/blackjack/shared/rules/ThreeCardRules.h"
#include "games/blackjack/variants/VariantRound.h"

namespace blackjack::variants {

class Spanish21RaiseView {
 public:
  virtual ~Spanish21RaiseView() = default;
  virtual Task AnimEndGameThreeCardBlackjack(ThreeCardResult result) = 0;
};

class Spanish21Server : public HandsServer {
 public:
  Spanish21RaiseView* _raiseClient = nullptr;

  const VariantRound& GetVariantRound() const { return static_cast<const VariantRound&>(*_round); }
  BlackjackVariant Variant() const { return _round ? _round->Rules().variant : BlackjackVariant::Standard; }

  // The decision of the Three Card variant.
  bool RequestRaise3CardBlackjack(bool isRaise);
  // The insurance of Caribbean 21 is placed and changed while the hands are played; `money` is all of it.
  bool RequestCaribbean21Insurance(const Decimal& money);
  Decimal MostCaribbean21Insurance() const;

  // Only for those who have staked for it, in each edition.
  std::vector<JackpotWin> JackpotHands() const override {
    return DidBetJackpot() ? HandsServer::JackpotHands() : std::vector<JackpotWin>();
  }

 protected:
  std::unique_ptr<Round> NewRound(const HouseRules& rules) const override;
  int Hands(const HouseRules& rules) const override {
    return rules.variant == BlackjackVariant::BlackjackSwitch ? 2 : 1;
  }
  std::vector<FamilyBetResult> SettleAtDeal() const override;
  std::vector<FamilyBetResult> SettleAtEnd(const Round& round) const override;
  // The raise costs more, so a hand of the Three Card variant is folded.
  Decimal CreditIfPlayedOn(const Draw& draw) const override;
  bool CanUndoDeal() const override;
  // Three cards are all that the player gets there.
  bool IsJackpotHandOpen() const override { return IsThreeCards(); }
  bool IsFreshShoe(const HouseRules& rules) const override {
    return rules.variant == BlackjackVariant::ThreeCardBlackjack;
  }
  bool IsWithoutTens(const HouseRules& rules) const override { return rules.variant == BlackjackVariant::Standard; }

 private:
  bool IsThreeCards() const { return Variant() == BlackjackVariant::ThreeCardBlackjack; }
};

}  // namespace blackjack::variants
