// Points, colours and the flat transform that everything on the screen is placed with.
// Canvas units: 1920 x 1080, origin in the centre, y upwards.
#pragma once

#include <cmath>
#include <cstdint>

struct Vec2 {
  float x = 0, y = 0;
  bool operator==(const Vec2&) const = default;
  Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
  Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
  Vec2 operator*(float k) const { return {x * k, y * k}; }
  float Length() const { return std::sqrt(x * x + y * y); }
};

struct Vec3 {
  float x = 0, y = 0, z = 0;
  Vec3() = default;
  constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  Vec3(Vec2 v) : x(v.x), y(v.y) {}
  bool operator==(const Vec3&) const = default;
  Vec3 operator+(Vec3 o) const { return {x + o.x, y + o.y, z + o.z}; }
  Vec3 operator-(Vec3 o) const { return {x - o.x, y - o.y, z - o.z}; }
  Vec3 operator*(float k) const { return {x * k, y * k, z * k}; }
  Vec2 Flat() const { return {x, y}; }
};

struct Color {
  uint8_t r = 255, g = 255, b = 255, a = 255;
  bool operator==(const Color&) const = default;
  // 0xRRGGBB
  static constexpr Color Hex(uint32_t rgb, uint8_t alpha = 255) {
    return {static_cast<uint8_t>(rgb >> 16), static_cast<uint8_t>(rgb >> 8), static_cast<uint8_t>(rgb), alpha};
  }
  Color WithAlpha(float alpha) const { return {r, g, b, static_cast<uint8_t>(alpha * 255 + 0.5f)}; }
};

// The colours of the house.
inline constexpr Color kWhite = Color::Hex(0xffffff);
inline constexpr Color kInk = Color::Hex(0x0b1a14);
inline constexpr Color kGold = Color::Hex(0xe9c46a);
inline constexpr Color kCream = Color::Hex(0xfbf7ea);
inline constexpr Color kGreen = Color::Hex(0x2a9d5c);
inline constexpr Color kRed = Color::Hex(0xb5313c);

// A place within the place of a parent: x' = a x + c y + tx, y' = b x + d y + ty.
struct Transform {
  float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

  Vec2 Apply(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
  Transform operator*(const Transform& inner) const {
    return {a * inner.a + c * inner.b, b * inner.a + d * inner.b,        a * inner.c + c * inner.d,
            b * inner.c + d * inner.d, a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
  }
  float Determinant() const { return a * d - b * c; }
  // The way back; a flattened transform (edge-on card) has none and maps everything to its origin.
  Vec2 Reverse(Vec2 p) const {
    const float det = Determinant();
    if (std::abs(det) < 1e-9f) return {};
    const float x = p.x - tx, y = p.y - ty;
    return {(d * x - c * y) / det, (a * y - b * x) / det};
  }
};
