// The rows of the Ace Plus bet in a pay table.
#pragma once

#include "games/blackjack/shared/rules/SideBets.h"
#include "table/panels/PayoutGroup.h"

namespace blackjack {

inline std::vector<PayoutGroup::Row> AcePlusRows() {
  constexpr const char* kNames[] = {"Three aces",    "Two aces, a ten", "Two aces",
                                    "Ace, two tens", "Ace, a ten",      "One ace"};
  std::vector<PayoutGroup::Row> rows;
  for (int type = 0; type < 6; ++type) rows.emplace_back(kNames[type], type, kAcePlusPays[static_cast<size_t>(type)]);
  rows.emplace_back("No ace", ThreeCardBlackjackAcePlusWinType::No_Ace, "lose");
  return rows;
}

}  // namespace blackjack
