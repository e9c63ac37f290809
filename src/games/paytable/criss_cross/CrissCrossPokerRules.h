// The rules of Criss Cross Poker, as functions of cards and stakes alone. Five cards lie in a cross, and the player's
// two cards make a hand with each of its lines, Across and Down, which share the card in the middle. Both lines have an
// ante. One to three antes more are bet on Across, then on Down, and on the better of the two: Middle.
#pragma once

#include "cards/CardHand.h"
#include "cards/JackpotType.h"
#include "table/rules/SideBetResult.h"

namespace paytable {

struct CrissCrossPokerDeal {
  // The cross: 1 is its middle, 3 and 4 lie beside it, 0 and 2 above and below.
  std::vector<int> communityCards, userCards;
};

struct CrissCrossPokerStakes {
  // The ante of one line.
  Decimal ante{}, fiveCard{};
  // Antes bet on each; 0 until it's decided.
  int across = 0, down = 0, middle = 0;

  // What the deal takes.
  Decimal Total() const { return ante * 2 + fiveCard; }
};

struct CrissCrossPokerResult {
  CardHand handAcross{}, handDown{}, handMiddle{};
  // To 1; 0 is a push, -1 a loss.
  int acrossRate = -1, downRate = -1, middleRate = -1;
  // Wins and, below 0, losses.
  Decimal anteAcross{}, anteDown{}, across{}, down{}, middle{};
  // What all five bring back.
  Decimal credit{};

  Decimal Total() const { return anteAcross + anteDown + across + down + middle; }
};

class CrissCrossPokerRules {
 public:
  static CrissCrossPokerResult Settle(const CrissCrossPokerDeal& deal, const CrissCrossPokerStakes& stakes);
  static int GetBasicPayRate(int handRank);
  // On the cross alone. A bet below 1 is none.
  static SideBetResult FiveCardBonus(const CrissCrossPokerDeal& deal, const Decimal& bet);
  static int GetPayOutFiveCard(int handRank);
};

}  // namespace paytable
