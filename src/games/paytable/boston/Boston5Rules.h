// The rules of Boston 5, as functions of cards and stakes alone. Three antes buy the player three cards, two more antes
// the last two, and the better hand of five wins. From two pair on the player's hand also earns an ante bonus, whatever
// the dealer has. A side bet of one ante is on the first three cards.
#pragma once

#include "cards/CardHandComparer.h"
#include "table/rules/SideBetResult.h"

namespace paytable {

struct Boston5Deal {
  std::vector<int> userCards, dealerCards;  // five each
};

struct Boston5Result {
  // Seen from the player.
  CardHandCompareResult result = CardHandCompareResult::Lose;
  CardHand userHand{}, dealerHand{};
  int anteBonusFactor = 0;
  Decimal anteBonus{};
  // What the five antes bring back, without the bonus.
  Decimal credit{};
};

class Boston5Rules {
 public:
  static constexpr int kAntes = 3, kRaises = 2;
  // What the five antes win when the player does: one of them only comes back.
  static constexpr int kWins = 4;

  static Boston5Result Showdown(const Boston5Deal& deal, const Decimal& ante);
  static SideBetResult ThreeCardBonus(const Boston5Deal& deal, const Decimal& bet);
  static int GetPayOutThreeCard(int threeCardRank);
  static int GetPayOutAnteBonus(int handRank);
};

}  // namespace paytable
