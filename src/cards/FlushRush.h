// Two ratings of the flush games. Flush Rush pays a hand by the length of its longest straight flush or flush, All or
// Nothing pays four cards that are all of one suit or all of different suits.
#pragma once

#include <array>
#include <vector>

#include "cards/MisStudFlushRushWinType.h"
#include "engine/base/Decimal.h"

enum class MisStudAllOrNothingWinType { All, Nothing, Lose };

// What the lengths pay to 1, the longest first. A length without a pay loses.
struct FlushRushPays {
  std::array<int, 5> straightFlush;  // of 7 to 3 cards
  std::array<int, 4> flush;          // of 7 to 4 cards
};

struct MisStudFlushRushResult {
  // The cards that made it; of a lost hand its longest suit.
  std::vector<int> listHighestCardId;
  // To 1; -1 when the hand has lost.
  int payOutRate = 0;
  MisStudFlushRushWinType winType = MisStudFlushRushWinType::StraightFlush7;
};

struct MisStudFlushRushAllOrNothingResult {
  int payOutRate = 0;
  MisStudAllOrNothingWinType winType = MisStudAllOrNothingWinType::All;
  // The win with its stake.
  Decimal credit{};
};

class FlushRush {
 public:
  using Ids = std::vector<int>;

  static constexpr FlushRushPays kPays = {{1000, 500, 100, 15}, {300, 20, 9, 4}};
  static constexpr int kAllPay = 30, kNothingPay = 5;

  // Up to seven cards. Three-card straight flushes count only with `isSameSuitChaseFlush`.
  static MisStudFlushRushResult CalculateFlushRushHand(const Ids& listCard, bool isSameSuitChaseFlush = false,
                                                       const FlushRushPays& pays = kPays);
  // Four cards. A bet below 1 is none.
  static MisStudFlushRushAllOrNothingResult CalculateAllOrNothingSideBetResult(const Decimal& betMoney,
                                                                               const Ids& listCard);
};
