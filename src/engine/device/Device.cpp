#include "engine/device/Device.h"

int Device::ListenForeground(std::function<void(bool)> changed) {
  _listeners[++_lastNumber] = std::move(changed);
  return _lastNumber;
}

void Device::SetForeground(bool isForeground) {
  if (isForeground == _isForeground) return;
  _isForeground = isForeground;
  // A listener may end itself or others meanwhile.
  const auto listeners = _listeners;
  for (const auto& [number, changed] : listeners) {
    if (_listeners.contains(number)) changed(isForeground);
  }
}
