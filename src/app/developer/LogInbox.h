// What the game writes to its log, on whatever thread, for a console on the main thread to collect.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/base/Log.h"

struct LogMessage {
  std::string message;
  std::string stackTrace;  // where it was written
  LogLevel type = LogLevel::Info;
};

class LogInbox {
 public:
  LogInbox();
  ~LogInbox() { Log::StopListening(_listener); }
  LogInbox(const LogInbox&) = delete;
  LogInbox& operator=(const LogInbox&) = delete;

  // All that came since the last call.
  std::vector<LogMessage> Take();

 private:
  struct Messages;
  const std::shared_ptr<Messages> _messages;
  int _listener;
};
