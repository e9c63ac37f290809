// Messages for developers. A listener gets each line on the thread that wrote it.
#pragma once

#include <functional>
#include <string>

enum class LogLevel { Info, Warning, Error };

class Log {
 public:
  using Listener = std::function<void(LogLevel, const std::string&)>;

  static void Info(const std::string& text) { Write(LogLevel::Info, text); }
  static void Warning(const std::string& text) { Write(LogLevel::Warning, text); }
  static void Error(const std::string& text) { Write(LogLevel::Error, text); }
  // Listeners hear of everything, the terminal shows warnings and errors.
  static void Write(LogLevel level, const std::string& text);

  // Returns a number to stop listening with.
  static int Listen(Listener listener);
  static void StopListening(int number);
};
