// Omaha: four cards each, of which exactly two count, with exactly three of the board. In the high-low game half of
// each pot goes to the best hand of five different cards up to eight.
#pragma once

#include "games/seats/shared/SeatsRules.h"

namespace seats::omaha {

class OmahaPokerRules : public SeatsRules {
 public:
  OmahaPokerRules();

  // With three, four or five cards of the board.
  CardHand HighHand(const Ids& cards, const Ids& board) const override;
  // HandRankLow is the five ranks, highest first, as one number: 54321 is the best.
  CardHand LowHand(const Ids& cards, const Ids& board) const override;
  // Rounded up.
  Decimal Share(const Decimal& money, int winners) const override;
  // A round ten, where there's room for it.
  Decimal FirstOffer(const Decimal& least, const Decimal& most) const override;

  int RankSeen(const Stud5Player& player, const Ids& board, Sight sight, int round) const override;
  Decimal CalculateRaiseMoney(const SeatsTable& table, const Stud5Player& com) const override;
};

}  // namespace seats::omaha
