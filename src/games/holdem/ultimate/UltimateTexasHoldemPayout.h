// The pay table of Ultimate Texas Hold'em. Its groups and headings follow the variant, its numbers the player's choice.
#pragma once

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

  // ---- marks the row of a result
  void ShowTrip(const CardHand& hand, bool isWin) { Mark(_trips, hand, isWin); }
  void ShowBadBeat(const CardHand& hand, bool isWin) { Mark(_badBeat, hand, isWin); }
  // The blind of a hand that lost may still win, heads up.
  void ShowBlind(const CardHand& hand, bool isHandWon, bool isPaid) { Mark(isHandWon ? _blind : _odds, hand, isPaid); }
  void ShowBonus88(UltimateTexasHoldemBonus88WinType winType) {
    MarkItem(_bonus88.Of(winType), winType != UltimateTexasHoldemBonus88WinType::Lose);
  }
  void ShowHoleCardBonus(HoleCardWinType winType) { MarkItem(_holeCard.Of(winType), winType != HoleCardWinType::Loss); }

  // ---- brings into view what a bet pays
  enum class Bet { Blind, Trips, BadBeat, SixCard, HoleCard, Bonus88 };
  void ScrollTo(Bet bet);

 private:
  using Rows = std::vector<PayoutGroup::Row>;
  static Rows HoleCardRows();
  void Mark(const PayoutGroup& group, const CardHand& hand, bool isWin);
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
