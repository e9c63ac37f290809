#include "app/net/NetworkChecker.h"

#include "engine/device/Clients.h"
#include "engine/scene/World.h"
#include "values/UrlDefine.h"

// Seconds: how long an answer may take, and the pause after one.
static constexpr float kTimeOut = 10, kInterval = 30;

void NetworkChecker::Start() {
  IsConnected = false;
  Run(Probe());
}

void NetworkChecker::StartPing() {
  _isAnswered = false;
  const Ref<NetworkChecker> self = this;
  Clients::Current().device->Ping(UrlDefine::PROBE_ADDRESS, [self, ping = ++_ping] {
    if (self && self->_ping == ping) self->_isAnswered = true;
  });
}

Task NetworkChecker::Probe() {
  double last = World::RealTime();
  StartPing();
  while (true) {
    const bool isLate = World::RealTime() - last > kTimeOut;
    if (_isAnswered || isLate) {
      IsConnected = _isAnswered;
      StartPing();
      co_await Seconds(IsConnected ? kInterval : kTimeOut);
      last = World::RealTime();
    }
    co_await Seconds(0.1f);
  }
}
