// The rules of hold'em with hands of three cards: two cards for the player, two for the dealer and three between them,
// of which each side makes its best three. The dealer needs a pair of fours; with less, a won ante is only returned.
#pragma once

#include "cards/CardHandComparer.h"
#include "engine/base/Decimal.h"

struct ThreeCardHoldemResult {
  CardHandCompareResult outcome = CardHandCompareResult::Draw;  // seen from the player
  CardHand userHand{}, dealerHand{};
  bool isDealerQualified = false;
  // Won beside the stakes or, below 0, lost.
  Decimal ante{}, raises{};
  // What goes back to the player, stakes included.
  Decimal credit{};
};

class ThreeCardHoldemRules {
 public:
  using Ids = std::vector<int>;
  struct Deal {
    Ids user, dealer;  // two each
    Ids board;         // three, in the order in which they are shown
  };

  // The best three of the player's cards and those of the board that are open. Of equal hands the one found first
  // stays.
  static CardHand UserHand(const Deal& deal, int openCards);
  static CardHand DealerHand(const Deal& deal);
  static bool IsDealerQualified(const CardHand& hand);
  // `raises` is what was bet after the deal.
  static ThreeCardHoldemResult Showdown(const Deal& deal, const Decimal& ante, const Decimal& raises);

  // What a bet on the player's own two cards pays, to 1: 30 for ace and king of one suit, 20 and 10 for aces and kings,
  // 4 for other pairs, 1 for two cards of one suit; 0 when it's lost.
  static int PairFactor(const Ids& user);
};
