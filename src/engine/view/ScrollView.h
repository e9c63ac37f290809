// A window onto a longer or wider content, moved by the finger, with a little swing after it.
#pragma once

#include "engine/view/Touch.h"

class ScrollView : public Touchable {
 public:
  // Put the rows here; its size tells how far the list goes. Its origin is the middle of its top edge, or of its
  // left one in a horizontal list.
  Object* content = nullptr;
  Object* mark = nullptr;  // the little bar that shows where in the list one is
  bool horizontal = false;
  // 1 is the top (or the left end), 0 the bottom.
  float Place() const;
  void SetPlace(float place);
  // Moves so that a row stands in the middle, as far as the list allows.
  void Reveal(const Object* row);
  // A list that fits its window leaves the finger to its rows.
  bool Drags() const override { return Room() > 0; }
  void OnTouchDown(Vec2 point) override;
  void OnTouchMove(Vec2 point) override;
  void OnTouchUp(Vec2) override { _held = false; }
  void OnTouchLost() override { _held = false; }
  bool OnWheel(float notches) override;
  void OnDisable() override;
  void Update() override;

 private:
  float Along(Vec2 point) const;  // a point of the canvas, along the list
  float Length() const;           // of the window
  float Room() const;
  void MoveTo(float offset);
  void Show();
  float _offset = 0, _speed = 0, _last = 0, _way = 0;
  bool _held = false;
};
