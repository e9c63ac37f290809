// Places its shown children in a row, a column or a grid, and sizes its object to hold them.
#pragma once

#include "engine/scene/Object.h"

class Arrangement : public Component {
 public:
  enum class Kind { Row, Column, Grid };
  explicit Arrangement(Kind kind, float gap = 0) : kind(kind), gap(gap) {}
  Kind kind;
  float gap, padding = 0;
  int columns = 1;          // of a grid
  Vec2 cell{0, 0};          // of a grid; 0, 0 takes the first child's size
  bool fitsContent = true;  // the object's size follows
  void Arrange();           // at once; otherwise it happens in the next frame
  void Update() override;

 private:
  // Tells that children came, went, or changed their size or place.
  size_t SumUp() const;
  size_t _arranged = 0;
};
