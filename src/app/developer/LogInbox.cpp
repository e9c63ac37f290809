#include "app/developer/LogInbox.h"

#ifdef DEVELOPER_BUILD

#include <execinfo.h>

#include <mutex>

struct LogInbox::Messages {
  std::mutex mutex;
  std::vector<LogMessage> list;
};

static std::string StackTrace() {
  void* calls[24];
  const int count = backtrace(calls, 24);
  const std::unique_ptr<char*, decltype(&std::free)> names(backtrace_symbols(calls, count), std::free);
  std::string trace;
  for (int i = 2; names && i < count; ++i) trace += names.get()[i] + std::string("\n");
  return trace;
}

// A message may still be on its way when the inbox is gone, so the list doesn't belong to it alone.
LogInbox::LogInbox() : _messages(std::make_shared<Messages>()) {
  _listener = Log::Listen([messages = _messages](LogLevel level, const std::string& text) {
    LogMessage message{text, StackTrace(), level};
    const std::lock_guard lock(messages->mutex);
    messages->list.push_back(std::move(message));
  });
}

std::vector<LogMessage> LogInbox::Take() {
  const std::lock_guard lock(_messages->mutex);
  return std::exchange(_messages->list, {});
}

#endif
