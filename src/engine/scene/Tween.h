// Changes over time. A tween belongs to an object: it dies with it, but goes on while the object is hidden.
// A new tween of the same property on the same object replaces the old one, whose callback is dropped: at once, or,
// when it has a delay, as soon as it begins. The final value is set before the callback; a duration of 0 or less sets
// it at once and calls back at once.
//
//   Tween::Move(card, {0, -200}, 0.3f);
//   Tween::Fade(panel, 0, 0.5f).Then([=] { panel->SetActive(false); });
//
// A task can wait for one: co_await Tween::Move(card, target, 0.3f).Done();
#pragma once

#include <functional>

#include "engine/base/Geometry.h"
#include "engine/scene/Task.h"

class Object;

enum class Ease { Linear, OutQuad, OutCubic, OutQuart, OutBack, InOutCirc, InCirc, OutElastic, OutBounce };

class Tween {
 public:
  // ---- properties of an object
  static Tween Move(Object* object, Vec3 to, float seconds, Ease ease = Ease::OutQuad);
  static Tween MoveX(Object* object, float to, float seconds, Ease ease = Ease::OutQuad);
  static Tween MoveY(Object* object, float to, float seconds, Ease ease = Ease::OutQuad);
  // To a point of the canvas, whatever parent the object has meanwhile.
  static Tween MoveWorld(Object* object, Vec2 to, float seconds, Ease ease = Ease::OutQuad);
  static Tween Scale(Object* object, Vec3 to, float seconds, Ease ease = Ease::OutQuad);
  static Tween Scale(Object* object, float to, float seconds, Ease ease = Ease::OutQuad);
  // Turns to these angles as plain numbers (0 to -360 is a full turn), or each axis the shortest way.
  static Tween Turn(Object* object, Vec3 degrees, float seconds, Ease ease = Ease::OutQuad);
  static Tween TurnShortest(Object* object, Vec3 degrees, float seconds, Ease ease = Ease::OutQuad);
  static Tween Resize(Object* object, Vec2 to, float seconds, Ease ease = Ease::OutQuad);
  static Tween Fade(Object* object, float alpha, float seconds, Ease ease = Ease::OutQuad);
  // Jumps in place: `jumps` arcs of `height` within `seconds`.
  static Tween Jump(Object* object, float height, int jumps, float seconds);
  // Shakes the rotation about z, dying away.
  static Tween Shake(Object* object, float degrees, int swings, float seconds);

  // Any number: `set` gets each value. `property` names it for the rule of replacement; the same name on the same
  // object is the same property.
  static Tween Value(Object* object, const char* property, float from, float to, float seconds,
                     std::function<void(float)> set, Ease ease = Ease::OutQuad);

  // ---- more about the tween just made
  Tween& Then(std::function<void()> call);  // after the final value; at once when it's already over
  Tween& Delay(float seconds);              // begins later; the start value is read when it begins
  Tween& PingPong(int times);               // back and forth, `times` ways in all
  Tween& OnRealTime();
  bool Active() const;
  // A wait that ends with the tween, or when it is replaced, killed or its object gone.
  Until Done() const;

  // They stop where they are, without their callbacks.
  static void KillAll(const Object* object);
  // The scale that an object has or is about to get.
  static Vec3 ScaleAhead(const Object* object);

  // Used by World.
  static void Step();
  static int Count();
  static bool AnyShown();  // whether one changes an object that is shown

 private:
  explicit Tween(long number) : _number(number) {}
  long _number;
};

float Eased(Ease ease, float share);
