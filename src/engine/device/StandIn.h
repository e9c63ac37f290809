// What every local stand-in for a service shares: it answers later, on the main thread, and tests can make it slow,
// failing or offline. An answer that is still due when the stand-in goes is dropped.
//
//   StandIn::Of(Clients::Current().cloud).offline = true;
#pragma once

#include <memory>

#include "engine/device/Failure.h"
#include "engine/device/MainThread.h"

class StandIn {
 public:
  double delay = 0.05;   // seconds until an answer
  bool fails = false;    // every request is refused
  bool offline = false;  // there's no network

  // The stand-in behind a client's interface.
  template <class Client>
  static StandIn& Of(const std::shared_ptr<Client>& client) {
    return dynamic_cast<StandIn&>(*client);
  }

 protected:
  explicit StandIn(std::shared_ptr<MainThread> mainThread) : _mainThread(std::move(mainThread)) {}
  ~StandIn() = default;

  // Runs `answer` after the delay.
  void Later(MainThread::Call answer) { Later(delay, std::move(answer)); }
  void Later(double seconds, MainThread::Call answer);
  // Calls a listener that may be left out.
  template <class... Parameters, class... Arguments>
  static void Tell(const std::function<void(Parameters...)>& listener, const Arguments&... arguments) {
    if (listener) listener(arguments...);
  }
  // What a request comes to at this moment.
  Failure Trouble() const;

  const std::shared_ptr<MainThread> _mainThread;
  // Calls that may outlive the stand-in keep a weak pointer to it.
  const std::shared_ptr<bool> _alive = std::make_shared<bool>(true);
};
