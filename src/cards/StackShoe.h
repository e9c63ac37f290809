// Decides what the next draws give, at every table: for tests and for pictures. Without it they are random.
//
//   StackShoe({0, 51});   // the ace of spades, the king of hearts, and then whatever comes
#pragma once

#include <optional>
#include <vector>

// Card ids or, where dice are thrown, what they show. It forgets what was left of an earlier stack.
void StackShoe(std::vector<int> draws);
// For whoever draws. Nothing when the draw is random.
std::optional<int> NextStacked();
