// Light and movement for its own sake: sparks and glowing trails. They run 60 steps a second of game time.
#pragma once

#include <string>
#include <vector>

#include "engine/view/Graphic.h"

// Small pictures that fly, fall, turn and fade.
class Particles : public Graphic {
 public:
  struct Style {
    std::string picture = "table/spark";
    float life = 1, speed = 400, spread = 180;  // degrees around `direction`
    float direction = 90, gravity = -500, size = 40, spin = 180;
    std::vector<Color> colors{kGold};
    bool flutters = false;  // turns over as it flies, as paper does
  };
  explicit Particles(Style style) : _style(std::move(style)) {}
  void Emit(int count);
  void SetRate(float perSecond) { _rate = perSecond; }  // 0 stops
  void Update() override;
  void OnDisable() override { _sparks.clear(); }
  void Draw(Painter& painter) const override;

 private:
  struct Spark {
    Vec2 place, speed;
    float age, life, size, turn, spin;
    Color color;
  };
  Style _style;
  float _rate = 0, _due = 0, _time = 0;
  std::vector<Spark> _sparks;
};

// A glowing tail behind a moving object.
class Trail : public Graphic {
 public:
  explicit Trail(Color color = kGold, float life = 0.5f, float width = 26) : _life(life), _width(width) {
    _color = color;
  }
  void Clear() { _points.clear(); }
  void Update() override;
  void OnDisable() override { Clear(); }
  void Draw(Painter& painter) const override;

 private:
  struct Point {
    Vec2 place;  // on the canvas
    float age;
  };
  float _life, _width, _time = 0;
  std::vector<Point> _points;
};
