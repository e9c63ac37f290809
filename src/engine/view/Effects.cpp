#include "engine/view/Effects.h"

#include <algorithm>

#include "engine/base/Random.h"
#include "engine/view/Painter.h"
#include "engine/view/Picture.h"

constexpr float kFrame = 1 / 60.0f;
constexpr float kDegree = static_cast<float>(M_PI / 180);

// How many whole frames of the effect have passed; the rest is kept for the next time.
static int Frames(float& time) {
  time = std::min(time + World::Delta(), 0.25f);
  const int frames = static_cast<int>(time / kFrame + 0.01f);
  time -= static_cast<float>(frames) * kFrame;
  return frames;
}

// ---- sparks

void Particles::Emit(int count) {
  Random& random = Random::Aside();
  for (int i = 0; i < count; ++i) {
    const float angle = (_style.direction + random.Range(-_style.spread, _style.spread)) * kDegree;
    const float speed = _style.speed * random.Range(0.4f, 1.0f);
    const Color color =
        _style.colors.empty()
            ? kWhite
            : _style.colors[static_cast<size_t>(random.Range(0, static_cast<int>(_style.colors.size())))];
    _sparks.push_back({{},
                       {std::cos(angle) * speed, std::sin(angle) * speed},
                       0,
                       _style.life * random.Range(0.6f, 1.0f),
                       _style.size * random.Range(0.5f, 1.0f),
                       random.Range(0.0f, 360.0f),
                       random.Range(-_style.spin, _style.spin),
                       color});
  }
  World::Redraw();
}

void Particles::Update() {
  for (int frames = Frames(_time); frames > 0; --frames) {
    _due += _rate * kFrame;
    const int fresh = static_cast<int>(_due);
    if (fresh > 0) Emit(fresh);
    _due -= static_cast<float>(fresh);
    for (Spark& spark : _sparks) {
      spark.age += kFrame;
      spark.speed.y += _style.gravity * kFrame;
      spark.place = spark.place + spark.speed * kFrame;
      spark.turn += spark.spin * kFrame;
    }
    if (!_sparks.empty()) World::Redraw();
    std::erase_if(_sparks, [](const Spark& spark) { return spark.age >= spark.life; });
  }
}

void Particles::Draw(Painter& painter) const {
  if (_sparks.empty()) return;
  const auto picture = Picture::Find(_style.picture);
  if (!picture) return;
  for (const Spark& spark : _sparks) {
    const float left = 1 - spark.age / spark.life;
    const float side = _style.flutters ? std::max(0.2f, std::abs(std::cos(spark.turn * 2.6f * kDegree))) : 1;
    painter.DrawTurned(*picture, spark.place, {spark.size * side, spark.size}, spark.turn,
                       spark.color.WithAlpha(std::min(1.0f, left * 2)));
  }
}

// ---- trails

void Trail::Update() {
  const int frames = Frames(_time);
  if (frames == 0) return;
  for (Point& point : _points) point.age += static_cast<float>(frames) * kFrame;
  const Vec2 place = Owner()->WorldPosition();
  const bool moved = _points.empty() || (place - _points.back().place).Length() > 1;
  if (moved) _points.push_back({place, 0});
  // At rest one point remains, where the next movement begins.
  const size_t before = _points.size();
  while (_points.size() > 1 && _points.front().age > _life) _points.erase(_points.begin());
  if (_points.size() > 1 || before > 1) World::Redraw();
  if (_points.size() == 1) _points.front().age = 0;
}

void Trail::Draw(Painter& painter) const {
  if (_points.size() < 2) return;
  // A ribbon, bright in the middle and fading to its edges and its end.
  std::vector<Painter::Corner> corners;
  const auto fade = [this](const Point& point) { return std::max(0.0f, 1 - point.age / _life); };
  const auto side = [&](size_t i) {
    const Vec2 along = _points[std::min(i + 1, _points.size() - 1)].place - _points[i > 0 ? i - 1 : 0].place;
    const float length = std::max(along.Length(), 0.001f);
    return Vec2{-along.y / length, along.x / length} * (_width / 2 * fade(_points[i]));
  };
  const Color clear = _color.WithAlpha(0);
  for (size_t i = 1; i < _points.size(); ++i) {
    const Vec2 a = _points[i - 1].place, b = _points[i].place, sideA = side(i - 1), sideB = side(i);
    const Color colorA = _color.WithAlpha(fade(_points[i - 1])), colorB = _color.WithAlpha(fade(_points[i]));
    for (const float sign : {1.0f, -1.0f}) {
      const Painter::Corner outerA{a + sideA * sign, clear}, outerB{b + sideB * sign, clear};
      const Painter::Corner innerA{a, colorA}, innerB{b, colorB};
      corners.insert(corners.end(), {innerA, innerB, outerA, innerB, outerB, outerA});
    }
  }
  painter.DrawTriangles(corners);
}
