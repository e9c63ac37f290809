// The rules of Let It Ride, as functions of cards and stakes alone. Three equal bets lie on five cards, and a pay table
// pays for a pair of tens or better. Three cards are seen; the player may take back the first bet before the fourth is
// turned and the second one before the fifth. The third bet stays.
#pragma once

#include "cards/CardHand.h"
#include "cards/JackpotType.h"
#include "table/rules/PokerSideBets.h"

namespace paytable {

enum class LetItRideFiveCardBonusWinType {
  RoyalFlush,
  StraightFlush,
  FourOfKind,
  FullHouse,
  Flush,
  Straight,
  ThreeOfKind,
  TwoPair,
  Lost,
};

using LetItRideFiveCardBonusResult = SideBetResultOf<LetItRideFiveCardBonusWinType>;

struct LetItRideStakes {
  // Each of the three bets.
  Decimal perPos{}, threeCard{}, fiveCard{}, sixCard{};
  bool isBetPos1 = true, isBetPos2 = true;

  // What the deal takes.
  Decimal Total() const { return perPos * 3 + threeCard + fiveCard + sixCard; }
  int Riding() const { return 1 + isBetPos1 + isBetPos2; }
};

struct LetItRideResult {
  static constexpr int kLost = -1;
  CardHand hand{};
  int factor = kLost;
  // What the riding bets bring back.
  Decimal credit{};
};

class LetItRideRules {
 public:
  using Ids = std::vector<int>;
  static constexpr int MAX_CARD_COUNT = 5;

  static LetItRideResult Settle(const Ids& cards, const LetItRideStakes& stakes);
  static int GetPayOut(int handRank);
  // On the same five cards, whatever was taken back. A bet below 1 is none.
  static LetItRideFiveCardBonusResult FiveCardBonus(const Ids& cards, const Decimal& bet);
  static int GetPayOutFiveCard(int handRank);
  static PokerJackpotType JackpotHand(const Ids& cards);
};

}  // namespace paytable
