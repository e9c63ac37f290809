// The game's own time: seven hours ahead of UTC, wherever the device is. Daily resets and all stored times follow it.
#pragma once

#include <chrono>
#include <cstdint>
#include <functional>

// Times are stored as counts of ticks, 100 ns each, since the start of the year 1.
using Ticks = std::chrono::duration<int64_t, std::ratio<1, 10'000'000>>;
using DateTime = std::chrono::local_time<Ticks>;

namespace Utility {

DateTime VietnamNow();
// Counted from the start of 1970, plus `utc` hours.
DateTime MakeDateTime(int64_t milliSeconds, int utc);

int64_t ToTicks(DateTime time);
// A count outside the years 1 to 9999 becomes the nearest of them.
DateTime FromTicks(int64_t ticks);

// Replaces the device's clock; none brings it back.
void SetUtcClock(std::function<std::chrono::system_clock::time_point()> clock);

}  // namespace Utility
