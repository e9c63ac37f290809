/*
 * Turns the device's clock, or its replacement, into game time, and converts between times and
 * stored counts.
 */
#include "values/Clock.h"

#include <algorithm>

using namespace std::chrono;

static std::function<system_clock::time_point()> utcClock;

static constexpr DateTime kFirst = local_days(1y / January / 1);
static constexpr DateTime kLast = local_days(10000y / January / 1) - Ticks(1);

DateTime Utility::VietnamNow() {
  const auto utc = utcClock ? utcClock() : system_clock::now();
  // UTC is cut to whole ticks first; 20:00 UTC becomes 3:00 of the next day.
  return DateTime(duration_cast<Ticks>(utc.time_since_epoch())) + 7h;
}

DateTime Utility::MakeDateTime(int64_t milliSeconds, int utc) {
  return DateTime(milliseconds(milliSeconds)) + hours(utc);
}

int64_t Utility::ToTicks(DateTime time) {
  return (time - kFirst).count();
}

DateTime Utility::FromTicks(int64_t ticks) {
  // The count is clamped before it is added, so an extreme one can't overflow the sum.
  return kFirst + std::clamp(Ticks(ticks), Ticks(0), kLast - kFirst);
}

void Utility::SetUtcClock(std::function<system_clock::time_point()> clock) {
  utcClock = std::move(clock);
}
