// The base of a table's views: each multiplies the durations of its animations by the speed factor that the scene
// hands down. Larger is slower.
#pragma once

#include "engine/scene/Component.h"

class BaseUiController : public Component {
 public:
  virtual void SetSpeed(float speed) { _speed = speed; }

 protected:
  float _speed = 1;
};
