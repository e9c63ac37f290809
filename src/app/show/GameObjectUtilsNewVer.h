// Movements at an even pace, and delayed calls. They run on an object of the scene and end with it, without a call
// back. Durations are in seconds of game time; several may drive the same object, then the last one counts.
#pragma once

#include <functional>

#include "engine/scene/Object.h"

class GameObjectUtilsNewVer : public Component {
 public:
  using Call = std::function<void()>;

  static GameObjectUtilsNewVer* GetInstance();

  // To a place within the parent. With `isLoopBack` it then returns, and calls back only after that.
  static void LinearMoveTo(Object* obj, Vec3 des, float time, float delay = 0, Call callBack = {},
                           bool isLoopBack = false);
  static void ScaleTo(Object* obj, Vec3 scale, float time, float delay = 0, Call callBack = {});
  // Turns by plain numbers. The start is taken as 0 to 360, so from -30 to 30 it goes backwards.
  static void RotateTo(Object* obj, Vec3 start, Vec3 des, float time, float delay = 0, Call callBack = {},
                       bool isLoopBack = false);
  static void FadeTo(float startAlpha, float desAlpha, Object* obj, float time, float delay = 0, Call callback = {});
  static void DelayInvokeMethod(Call method, float delayTime);
  // Runs clockwise around a rounded rectangle of this half width and half height, for as long as the object exists.
  static void MoveCurveRect(Object* obj, Vec3 center, float width, float height, float circleRadius,
                            float speedAccelerate, float angleAccelerate, float delay = 0, int startEdge = 0);
  static void SetAlpha(Object* go, float alpha) { go->SetAlpha(alpha); }
};
