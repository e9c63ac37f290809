#include "cards/StackShoe.h"

static std::deque<int>& Stack() {
  static std::deque<int> stack;
  return stack;
}

void StackShoe(std::vector<int> draws) {
  Stack().assign(draws.begin(), draws.end());
}

std::optional<int> NextStacked() {
  if (Stack().empty()) return std::nullopt;
  const int next = Stack().front();
  Stack().pop_front();
  return next;
}

Rehearsal::Rehearsal() : _random(Random::Game()), _stack(Stack()) {}

Rehearsal::~Rehearsal() {
  Random::Game() = _random;
  Stack() = _stack;
}
