// The rules of baccarat. Tens and faces count nothing, and of a sum only its last digit. The player's bet always backs
// the player hand; a bet on a tie is as large as the main bet.
#pragma once

#include <vector>

#include "engine/base/Decimal.h"

namespace baccarat {

struct BaccaratHands {
  std::vector<int> user, banker;
};

struct BaccaratResult {
  Decimal win{};     // below 0 when the banker won
  Decimal credit{};  // what comes back, stakes included
  bool isTieWin = false, isTie = false;
};

struct BaccaratRules {
  static int GetPointOfCard(int cardID);
  static int GetPointOfHand(const std::vector<int>& cards);
  // By the first two cards of both hands.
  static bool DoesUserDraw(int userPoint, int bankerPoint);
  // `thirdCard`: the player's, or -1 without one.
  static bool DoesBankerDraw(int userPoint, int bankerPoint, int thirdCard);
  static BaccaratResult Settle(const BaccaratHands& hands, const Decimal& bet, bool isTieBet);
};

}  // namespace baccarat
