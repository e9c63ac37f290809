// The pay table of Ultimate Texas Hold'em. Its groups and headings follow the variant, its numbers the player's choice.
#pragma once

#include "games/holdem/shared/HoleCardRows.h"
#include "games/holdem/ultimate/UltimateRules.h"
#include "table/panels/SixCardBonusPayoutPanel.h"

namespace ultimate {

class UltimateTexasHoldemPayout : public SixCardBonusPayoutPanel {
 public:
  UltimateTexasHoldemPayout() : SixCardBonusPayoutPanel("", nullptr) {}
  static UltimateTexasHoldemPayout* Make(Object* parent) {
    return PayoutPanelController::Make<UltimateTexasHoldemPayout>(parent);
  }
  void ShowRules(UltimateTexasHoldemVariant variant, const UltimatePays& pays);

  // ---- the row of a result; that of a lost bet is the last one
  PayoutTableItem* Trips(const SideBetResult& trips) const { return RowOf(_trips, trips.Hand, trips.Payout > 0); }
  PayoutTableItem* BadBeat(const SideBetResult& beat) const { return RowOf(_badBeat, beat.Hand, beat.Payout > 0); }
  PayoutTableItem* HoleCards(HoleCardWinType winType) const { return _holeCard.Of(winType); }
  PayoutTableItem* Bonus88(UltimateTexasHoldemBonus88WinType winType) const { return _bonus88.Of(winType); }
  // The blind of a hand that lost may still win, heads up.
  PayoutTableItem* Blind(const CardHand& hand, bool isHandWon, bool isPaid) const {
    return RowOf(isHandWon ? _blind : _odds, hand, isPaid);
  }

  // The best row of each bet, in the order in which they are asked for.
  enum class Bet { Blind, Bonus88, Trips, BadBeat, SixCard, HoleCards };
  PayoutTableItem* First(Bet bet) const;

 private:
  using Rows = std::vector<PayoutGroup::Row>;
  static PayoutTableItem* RowOf(const PayoutGroup& group, const CardHand& hand, bool isPaid);
  static const Rows kTrips, kBlind, kOdds, kBadBeat, kBonus88;

  // Those before the six-card bonus, the first one last.
  PayoutGroup _badBeat{this, "BAD BEAT", kBadBeat, true};
  PayoutGroup _odds{this, "LOSING ODDS", kOdds, true};
  PayoutGroup _trips{this, "TRIPS", kTrips, true};
  PayoutGroup _bonus88{this, "BONUS 88", kBonus88, true};
  PayoutGroup _blind{this, "BLIND BET", kBlind, true};
  PayoutGroup _holeCard{this, "HOLE CARDS", HoleCardRows()};
};

}  // namespace ultimate
