#include "engine/base/Random.h"

#include <random>

uint64_t Random::Next() {
  // splitmix64
  uint64_t z = (_state += 0x9E3779B97F4A7C15ull);
  z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9ull;
  z = (z ^ (z >> 27)) * 0x94D049BB133111EBull;
  return z ^ (z >> 31);
}

int Random::Range(int from, int to) {
  if (to <= from) return from;
  const uint64_t count = static_cast<uint64_t>(static_cast<int64_t>(to) - from);
  // Numbers above the last full multiple of `count` would favour the small results.
  const uint64_t limit = UINT64_MAX - UINT64_MAX % count;
  uint64_t bits = Next();
  while (bits >= limit) bits = Next();
  return static_cast<int>(from + static_cast<int64_t>(bits % count));
}

float Random::Range(float from, float to) {
  const double share = static_cast<double>(Next() >> 11) / static_cast<double>((1ull << 53) - 1);
  return static_cast<float>(from + (static_cast<double>(to) - from) * share);
}

static uint64_t SystemSeed() {
  std::random_device device;
  return (static_cast<uint64_t>(device()) << 32) | device();
}

Random& Random::Game() {
  static Random random(SystemSeed());
  return random;
}

Random& Random::Aside() {
  static Random random(SystemSeed());
  return random;
}
