// Keeps an object as far from the edges of the screen as it was placed from those of the canvas: what stands in a
// corner stays there on screens that show more than the canvas, clear of notches. Its own place must stand still.
//
//   Build::Plate(parent, {-760, 480}, size)->Owner()->Add<AtEdge>(Vec2{-1, 1});  // the top left corner
#pragma once

#include "engine/base/Place.h"
#include "engine/scene/Object.h"

class AtEdge : public Component {
 public:
  // -1 is the left or lower edge, 1 the right or upper one, 0 neither.
  explicit AtEdge(Vec2 side) : _side(side) {}
  void OnAdd() override;
  void Update() override;

  // How far everything at these edges has moved.
  static Vec2 Shift(Vec2 side);
  // A place that something flies to or from, such as one beyond an edge.
  static Place Moved(Place place, Vec2 side);

 private:
  const Vec2 _side;
  Vec2 _home;
};
