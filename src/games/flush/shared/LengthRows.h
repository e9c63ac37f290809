// The pay table's rows of a bet on a number of cards.
#pragma once

#include "table/panels/PayoutGroup.h"

namespace flush {

// From the longest hand to the shortest one that is paid. All shorter ones share a last row, if it has a text.
inline std::vector<PayoutGroup::Row> LengthRows(int (*payOf)(int length), int longest, const std::string& rest = "") {
  std::vector<PayoutGroup::Row> rows;
  for (int length = longest; payOf(length) > 0; --length)
    rows.emplace_back(std::to_string(length) + " cards", length, payOf(length));
  if (!rest.empty()) rows.emplace_back("Fewer cards", PayoutGroup::kLost, rest);
  return rows;
}

}  // namespace flush
