// What the blackjack tables ask about a hand of cards.
#pragma once

#include <vector>

#include "cards/BlackjackHandRanker.h"
#include "cards/JackpotType.h"

namespace blackjack {

class HandRules {
 public:
  using Ids = std::vector<int>;

  // An ace with a ten-value card is a blackjack, or a plain 21 in a hand that came from a split.
  static BlackjackHandRank CalculateRank(const Ids& listCard, bool isSplitCard);
  // Every ace counts 1, so there is no blackjack; an ace with two ten-value cards is a Caribbean 21.
  static BlackjackHandRank CalculateCaribbean21Rank(const Ids& listCard);
  // Over 21, or as good as a hand can be.
  static bool CanNotPlayTheseCards(const BlackjackHandRank& rank) { return rank.isBlackjack || rank.point >= 21; }

  // Two cards of one rank, or, where the house allows it, any two that count ten.
  static bool IsPair(const Ids& listCard, bool isAny10);

  // The aces of a hand that win the jackpot: three or more.
  static BlackjackJackPot GetJackpotType(const Ids& listCard);
};

}  // namespace blackjack
