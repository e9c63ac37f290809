// Lives from the first frame to the last: opens the cloud, and sees to it that the player's data reaches the device,
// every few seconds, when the game goes to the background and when it ends.
#pragma once

#include "engine/device/Clients.h"
#include "engine/scene/Component.h"

class ThingGoAcrossScene : public Component {
 public:
  void Start() override;
  void Update() override;
  void OnDestroy() override;

 private:
  double _lastTimeSave = 0;
  bool _didWarn = false;  // that nothing can be saved
  std::shared_ptr<Device> _device;
  int _listener = 0;
};
