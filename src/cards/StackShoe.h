// Decides what the next draws give, at every table: for tests and for pictures. Without it they are random.
//
//   StackShoe({0, 51});   // the ace of spades, the king of hearts, and then whatever comes
#pragma once

#include <deque>
#include <optional>
#include <vector>

#include "engine/base/Random.h"

// Card ids or, where dice are thrown, what they show. It forgets what was left of an earlier stack.
void StackShoe(std::vector<int> draws);
// For whoever draws. Nothing when the draw is random.
std::optional<int> NextStacked();

// While one lives, draws are only tried out: afterwards the same ones come again.
class Rehearsal {
 public:
  Rehearsal();
  ~Rehearsal();
  Rehearsal(const Rehearsal&) = delete;

 private:
  const Random _random;
  const std::deque<int> _stack;
};
