// The rules engine of the blackjack tables that deal hands to play: it keeps the shoe, takes the stakes, plays the
// round by the rules of its table, and pays. Requests that the round doesn't allow now, or that the bankroll doesn't
// cover, change nothing and answer false. A table derives from it and says which round it plays and which side bets it
// has.
#pragma once

#include <memory>

#include "games/blackjack/shared/HandsView.h"
#include "table/rules/BaseGameServer.h"

namespace blackjack {

class HandsServer : public BaseGameServer {
 public:
  HandsView* _view = nullptr;
  // The player's options; each deal takes them over. None: the table has its own rules.
  std::function<HouseRules()> houseRules;

  bool RequestDeal(const Stakes& stakes);
  bool RequestInsurranceBet(bool isBet);
  // The dealer looks at the hole card. Before that it decides nothing, not even for who leaves.
  void RequestPeek();
  // What the decision takes from the bankroll, the jackpot's stake included.
  Decimal CostOf(BlackjackAction action) const;
  // A decision about the current hand.
  bool Request(BlackjackAction action);
  bool RequestHit() { return Request(BlackjackAction::Hit); }
  bool RequestStand() { return Request(BlackjackAction::Stand); }
  bool RequestDouble() { return Request(BlackjackAction::Double); }
  bool RequestSplit() { return Request(BlackjackAction::Split); }
  // Also the rescue of a doubled hand.
  bool RequestSurrender() { return Request(BlackjackAction::Surrender); }
  // The dealer plays, and everything is settled.
  bool RequestEndGame();

  // The side bets that the cards seen by now have settled.
  std::vector<FamilyBetResult> SettledBets() const { return SettleAtDeal(); }

  // The round that is played, or the last one.
  const Round& GetRound() const { return *_round; }
  bool IsPlaying() const { return _round && _round->GetPhase() != Round::Phase::None; }

  using BaseGameServer::IsJackpotHandOpen;
  // Three aces in a hand, or more.
  std::vector<JackpotWin> JackpotHands() const override;

 protected:
  virtual std::unique_ptr<Round> NewRound(const HouseRules& rules) const = 0;
  bool IsDealersNaturalSeen() const { return _isHoleSeen && _round->IsDealerBlackjack(); }
  // How many hands get an ante at the deal.
  virtual int Hands(const HouseRules&) const { return 1; }
  virtual std::vector<FamilyBetResult> SettleAtDeal() const = 0;
  // Bets that wait for the dealer's other cards.
  virtual std::vector<FamilyBetResult> SettleAtEnd(const Round&) const { return {}; }

  // Who leaves stands with all hands.
  Decimal CreditIfPlayedOn(const Draw& draw) const override;
  Decimal CreditIfUndone() const override;
  bool CanUndoDeal() const override;

  // Whether a second hand plays for the jackpot as well.
  virtual bool DoesSplitJoinJackpot() const { return true; }
  // A round of fresh cards.
  virtual bool IsFreshShoe(const HouseRules&) const { return false; }
  virtual bool IsWithoutTens(const HouseRules&) const { return false; }

  std::unique_ptr<Round> _round;
  Stakes _stakes;

 private:
  void SeeHoleCard();
  int DrawCard();
  bool IsShoeSpent() const;
  void RenewShoe();
  RoundEnd Settle(Round& round, const Draw& draw) const;
  size_t FullShoe() const;

  HouseRules _rules;
  bool _isHoleSeen = false;
  // What the shoe was made for.
  BlackjackVariant _shoeVariant = BlackjackVariant::Standard;
};

}  // namespace blackjack
