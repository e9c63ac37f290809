// Takes note of what players do, one event a call.
#pragma once

#include <string>

class AnalyticsClient {
 public:
  virtual ~AnalyticsClient() = default;

  virtual void Log(const std::string& event, const std::string& parameter, const std::string& value) = 0;
};
