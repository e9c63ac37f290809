// The rules of Red Dog: a third card that falls between the first two wins, and pays more the fewer ranks fit between
// them. Neighbours are a push. A pair wins with a third card of its rank and is a push otherwise.
#pragma once

#include "engine/base/Decimal.h"

namespace red_dog {

struct RedDogResult {
  Decimal win{};     // 0 when nothing is won
  Decimal credit{};  // what comes back, stakes included
  int factor = 0;    // the win for each chip staked
};

struct RedDogRules {
  static constexpr int kWidest = 4;  // wider spreads pay the same
  static constexpr int kThreeOfKind = 11;

  // How many ranks lie between two cards: 0 for neighbours, -1 for a pair.
  static int GetSpread(int card0, int card1);
  static int GetFactor(int spread);
  static RedDogResult ThirdCard(int card0, int card1, int card2, const Decimal& ante, const Decimal& raise);
};

}  // namespace red_dog
