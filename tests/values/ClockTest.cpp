/*
 * Tests the seven-hour offset from UTC with a substituted clock, and the conversion of times to
 * tick counts and back.
 */
#include <gtest/gtest.h>

#include "values/Clock.h"

using namespace std::chrono;

TEST(Clock, IsSevenHoursAheadOfUtc) {
  Utility::SetUtcClock([] { return sys_days(2023y / December / 31) + 20h; });
  // 20:00 on New Year's Eve plus seven hours is 3:00 in the next year.
  EXPECT_EQ(Utility::VietnamNow(), local_days(2024y / January / 1) + 3h);
  Utility::SetUtcClock(nullptr);
  EXPECT_EQ(Utility::MakeDateTime(1500, 7), local_days(1970y / January / 1) + 7h + 1500ms);
}

TEST(Clock, TimesAreStoredAsTicks) {
  const DateTime start = Utility::MakeDateTime(0, 0);
  // 719,162 days since year 1, at 864,000,000,000 ticks a day.
  EXPECT_EQ(Utility::ToTicks(start), 621'355'968'000'000'000);
  EXPECT_EQ(Utility::FromTicks(Utility::ToTicks(start)), start);
  // What a damaged store may hold is still a time to compute with.
  EXPECT_EQ(Utility::FromTicks(INT64_MIN), local_days(1y / January / 1));
  EXPECT_LT(Utility::FromTicks(INT64_MAX), local_days(10000y / January / 1));
}
