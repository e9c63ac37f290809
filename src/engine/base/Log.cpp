#include "engine/base/Log.h"

#include <cstdio>
#include <map>
#include <mutex>

namespace {
std::mutex mutex;
std::map<int, Log::Listener> listeners;
int lastNumber = 0;
}  // namespace

void Log::Write(LogLevel level, const std::string& text) {
  if (level != LogLevel::Info) {
    static constexpr const char* kNames[] = {"", "warning: ", "error: "};
    std::fprintf(stderr, "%s%s\n", kNames[static_cast<int>(level)], text.c_str());
  }
  // Listeners run outside the lock, since they may log themselves.
  std::map<int, Listener> copy;
  {
    std::lock_guard lock(mutex);
    copy = listeners;
  }
  for (const auto& [number, listener] : copy) listener(level, text);
}

int Log::Listen(Listener listener) {
  std::lock_guard lock(mutex);
  listeners[++lastNumber] = std::move(listener);
  return lastNumber;
}

void Log::StopListening(int number) {
  std::lock_guard lock(mutex);
  listeners.erase(number);
}
