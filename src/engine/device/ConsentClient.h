// Asks players for their consent to personalised advertising, where the law wants that, and keeps their choice.
// Every call back comes later and on the main thread.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/device/Failure.h"

class ConsentForm {
 public:
  virtual ~ConsentForm() = default;

  // `dismissed` is called when the form is closed, or could not be shown.
  virtual void Show(std::function<void(const Failure&)> dismissed) = 0;
};

class ConsentClient {
 public:
  enum class Status { Unknown, Required, NotRequired, Obtained };
  struct Request {
    bool isUnderAge = false;
    // These devices are treated as if they were in the European Economic Area.
    std::vector<std::string> testDevices;
  };
  // `form` is null after a failure.
  using Loaded = std::function<void(std::shared_ptr<ConsentForm> form, const Failure& failure)>;

  virtual ~ConsentClient() = default;

  virtual void Update(const Request& request, std::function<void(const Failure&)> done) = 0;
  virtual bool IsFormAvailable() const = 0;
  virtual Status ConsentStatus() const = 0;
  virtual void LoadForm(Loaded loaded) = 0;
};
