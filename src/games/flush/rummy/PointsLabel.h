// The points of a hand: gold, and larger than the names of hands. They are what this game is about.
#pragma once

#include "engine/view/Label.h"

namespace flush {

class PointsLabel : public Component {
 public:
  // Hidden until it's shown. `side` is the edge of the screen that it keeps to: -1 the lower, 1 the upper one.
  static PointsLabel* Make(Object* parent, Vec2 place, float side);

  // "1 point", "4 points"
  static std::string TextOf(int points);
  void Show(int points);
  void Dismiss();

 private:
  Label* _text = nullptr;
};

}  // namespace flush
