// The source of every random number of the game. A seed makes a run repeatable.
#pragma once

#include <cstdint>

class Random {
 public:
  explicit Random(uint64_t seed) { Seed(seed); }

  void Seed(uint64_t seed) {
    _state = seed + 0x9E3779B97F4A7C15ull;
    Next();
  }

  // A whole number from `from` up to, but without, `to`; `from` when the range is empty.
  int Range(int from, int to);
  // A real number from `from` to `to`, both ends included.
  float Range(float from, float to);

  // 64 random bits.
  uint64_t Next();

  // The one that the game draws from. Its seed comes from the system unless Application sets another.
  static Random& Game();
  // A second source, for values that must not shift the sequence of the deals.
  static Random& Aside();

 private:
  uint64_t _state = 0;
};
