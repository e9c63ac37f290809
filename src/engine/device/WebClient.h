// Fetches what lies at a web address. Only https, and nothing larger than a picture needs to be.
#pragma once

#include <functional>
#include <string>

#include "engine/device/Failure.h"

class WebClient {
 public:
  // Called on the main thread. `bytes` is empty after a failure.
  using Fetched = std::function<void(const std::string& bytes, const Failure& failure)>;

  virtual ~WebClient() = default;

  virtual void Get(const std::string& address, Fetched fetched) = 0;
};
