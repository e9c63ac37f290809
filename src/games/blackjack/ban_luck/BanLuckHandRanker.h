// Values hands of Ban Luck, of one to five cards, and compares them. Nothing is kept between calls.
// An ace counts 11 in two cards, 11, 10 or 1 in three, and 1 in more.
#pragma once

#include "cards/BanLuckHandInfo.h"

namespace ban_luck {

// Seen from the first hand.
enum class BanLuckHandCompareResult { WIN, LOSE, DRAW };

class BanLuckHandRanker {
 public:
  using Ids = std::vector<int>;

  static BanLuckHandInfo GetHandInfo(const Ids& cards);
  static BanLuckHandCompareResult CompareHand(const BanLuckHandInfo& first, const BanLuckHandInfo& second);
};

}  // namespace ban_luck
