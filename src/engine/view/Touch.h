// Fingers. The topmost graphic that catches touches gets them, whatever its alpha; if it, or anything above it
// in the tree, isn't touchable, the touch is lost there. One finger at a time plays; others are ignored.
#pragma once

#include "engine/view/Graphic.h"

// A component that answers to touches. The touched graphic's object is asked first, then its parents. A plain
// Touchable keeps touches from whatever stands above it in the tree.
class Touchable : public Component {
 public:
  virtual void OnTouchDown(Vec2) {}
  virtual void OnTouchMove(Vec2) {}
  virtual void OnTouchUp(Vec2) {}
  // Down and up on the same object without being dragged away.
  virtual void OnTap() {}
  // True takes the touch once it moves: a slider, a list, a card that is dragged.
  virtual bool Drags() const { return false; }
  // The touch was taken by a list that scrolls, or the object was hidden.
  virtual void OnTouchLost() {}
  // The mouse wheel over it: so many notches, above 0 towards the beginning. False leaves it to what stands above.
  virtual bool OnWheel(float) { return false; }
};

// Catches touches and draws nothing. A finger needs room: where its object is smaller than that, the area is
// larger, but it never takes a touch from a neighbour that answers.
class TouchArea : public Graphic {
 public:
  static constexpr float kFinger = 96;
  TouchArea() { _catchesTouches = true; }
  void Draw(Painter&) const override {}
  bool Covers(Vec2 point) const override;
};

class Touch {
 public:
  static constexpr float kDragBegins = 24;  // a finger that moves less is still tapping
  // Points of the canvas.
  static void Down(Vec2 point);
  static void Move(Vec2 point);
  static void Up(Vec2 point);
  static void Wheel(Vec2 point, float notches);
  // Seconds since the last touch.
  static double Pause();
  // The topmost object that would get a touch there; null when nothing catches it.
  static Object* At(Vec2 point);
  // The same among the objects of a DrawOrder, for those who ask often.
  static Object* At(Vec2 point, const std::vector<Object*>& order);
  // Whether the object and all above it are shown and touchable.
  static bool Reaches(const Object* object);
  // What every tap on a button or switch sounds like, whatever it does.
  static inline std::function<void()> tapSound = [] {};
  // Lets go of the finger, as when a scene changes.
  static void Cancel();
};
