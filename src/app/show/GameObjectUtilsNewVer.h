// Movements at an even pace, and delayed calls. They run on an object of the scene and end with it, without a call
// back. Durations are in seconds of game time. Several may drive the same object: then the last one of a frame counts.
// Tables move their things with engine/scene/Tween.h.
#pragma once

#include <functional>

#include "engine/scene/Object.h"

class GameObjectUtilsNewVer : public Component {
 public:
  using Call = std::function<void()>;

  // Made when the scene has none.
  static GameObjectUtilsNewVer* GetInstance();

  // To a place within the parent. With `isLoopBack` it then returns, and calls back only after that.
  static void LinearMoveTo(Object* obj, Vec3 des, float time, float delay = 0, Call callBack = {},
                           bool isLoopBack = false);
  static void ScaleTo(Object* obj, Vec3 scale, float time, float delay = 0, Call callBack = {});
  // Turns by plain numbers. The start counts as 0 to 360, so from -30 to 30 it goes backwards.
  static void RotateTo(Object* obj, Vec3 start, Vec3 des, float time, float delay = 0, Call callBack = {},
                       bool isLoopBack = false);
  static void FadeTo(float startAlpha, float desAlpha, Object* obj, float time, float delay = 0, Call callback = {});
  static void DelayInvokeMethod(Call method, float delayTime);
  // To `desX` along the curve y = a + bx + cx² + dx³, where 60 units count as 1.
  static void CurveMoveTo(Object* obj, float desX, float a, float b, float c, float d, float time, float delay = 0,
                          Call callBack = {});
  // Rises by `yIncrease` while it swings `k1` to each side, one swing for `k2` of height; `direction` is 1 or -1.
  static void MoveBySin(Object* go, float yIncrease, float time, int direction, float k1, float k2, float delay = 0,
                        Call callBack = {});
  // Runs clockwise around a rounded rectangle of this half width and half height, for as long as the object exists:
  // `speedAccelerate` units or, on the corners, `speedAccelerate` x `angleAccelerate` degrees a frame. Starts on the
  // top edge (0), the bottom edge (2) or where the object is.
  static void MoveCurveRect(Object* obj, Vec3 center, float width, float height, float circleRadius,
                            float speedAccelerate, float angleAccelerate, float delay = 0, int startEdge = 0);
  static void SetAlpha(Object* go, float alpha) { go->SetAlpha(alpha); }
};
