// The cards of a round of hold'em against the dealer.
#pragma once

#include <vector>

struct HoldemDeal {
  std::vector<int> user{}, dealer{};  // two each
  std::vector<int> board{};           // five, in the order in which they are shown
};
