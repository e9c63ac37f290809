#include <gtest/gtest.h>

#include "engine/device/CloudDatabase.h"

TEST(CloudValue, WholeNumbersReadAsSuchWhateverTheirKind) {
  const std::pair<double, const char*> cases[] = {
      {3, "3"}, {100000, "100000"}, {-2.5, "-2.5"}, {1e14, "100000000000000"}, {1e20, "1e+20"}, {0, "0"}};
  for (const auto& [number, text] : cases) EXPECT_EQ(CloudValue(number).Text(), text);
}
