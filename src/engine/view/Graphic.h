// Anything that can be seen. It draws itself within its object's rectangle.
#pragma once

#include "engine/base/Geometry.h"
#include "engine/scene/Object.h"

class Painter;

class Graphic : public Component {
 public:
  // In the object's own units, origin at its position; the painter carries place, alpha and clipping.
  virtual void Draw(Painter& painter) const = 0;

  Color GetColor() const { return _color; }
  void SetColor(Color color) {
    if (color == _color) return;
    _color = color;
    World::Redraw();
  }
  // Whether a touch ends here instead of reaching what lies behind. Alpha doesn't matter.
  bool CatchesTouches() const { return _catchesTouches; }
  void SetCatchesTouches(bool catches) { _catchesTouches = catches; }

  // Whether a point of the canvas lies on it, for touches.
  virtual bool Covers(Vec2 point) const { return Owner()->Contains(point); }

  // The rectangle to draw in: left, bottom, width, height.
  struct Box {
    float x, y, width, height;
  };
  Box Bounds() const {
    const Vec2 size = Owner()->Size(), pivot = Owner()->Pivot();
    return {-pivot.x * size.x, -pivot.y * size.y, size.x, size.y};
  }

 protected:
  Color _color;
  bool _catchesTouches = false;
};

// Tweens of a graphic's colour. They belong to its object, like every tween.
class Tween;
Tween TintTo(Graphic* graphic, Color color, float seconds);
