// Why something did not work. Reads as false when it did work.
#pragma once

#include <string>

struct Failure {
  int code = 0;
  std::string message;

  explicit operator bool() const { return code != 0 || !message.empty(); }
};
