// Counts the points of three cards: those that are part of a pair, a three of a kind or a run within a suit count
// nothing, the others their value. Few points are good.
#pragma once

#include <vector>

namespace flush {

class ThreeCardRummyHandRanker {
 public:
  // 0 to 30. The order of the cards is kept, and matters for nothing.
  static int CalculateHandRank(const std::vector<int>& cards);
  // The ace 1, ten and faces 10.
  static int GetPointOfCard(int card);
};

}  // namespace flush
