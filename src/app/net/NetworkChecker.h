// Finds out again and again whether there is a network.
#pragma once

#include "engine/scene/Component.h"

class NetworkChecker : public Component {
 public:
  // False until something has answered.
  static inline bool IsConnected = false;

  void Start() override;

 private:
  Task Probe();
  // Forgets the answer to an earlier one.
  void StartPing();

  int _ping = 0;
  bool _isAnswered = false;
};
