// Where a thing lies on the table: a point of the canvas, how large it is there, and its turn in degrees.
#pragma once

#include "engine/base/Geometry.h"

struct Place {
  constexpr Place(float x = 0, float y = 0, float scale = 1, float turn = 0) : at{x, y}, scale(scale), turn(turn) {}

  Vec2 at;
  float scale, turn;
};
