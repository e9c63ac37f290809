#include <gtest/gtest.h>

#include <array>

#include "engine/base/Random.h"

TEST(Random, WholeNumbersCoverTheirRangeEvenly) {
  Random random(7);
  std::array<int, 6> counts{};
  for (int i = 0; i < 60000; ++i) ++counts.at(static_cast<size_t>(random.Range(-2, 4) + 2));
  for (int count : counts) EXPECT_NEAR(count, 10000, 400);
  EXPECT_EQ(random.Range(5, 5), 5);
}

TEST(Random, TheSameSeedGivesTheSameNumbers) {
  Random first(42), second(42), other(43);
  EXPECT_EQ(first.Next(), second.Next());
  EXPECT_NE(first.Next(), other.Next());
}
