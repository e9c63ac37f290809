#include "table/scene/Cloth.h"

#include "engine/view/AtEdge.h"

namespace {
constexpr Vec2 kRight{1, 0}, kLeft{-1, 0};
constexpr float kAnteY = 192, kPlayY = -12, kMain = 733, kTwin = 101;  // beside each other
}  // namespace

std::vector<Place> Cloth::Row(int count, Vec2 middle, float step, float scale, Vec2 edge) {
  std::vector<Place> places;
  for (int i = 0; i < count; ++i) {
    const float x = middle.x + step * (static_cast<float>(i) - static_cast<float>(count - 1) / 2);
    places.push_back(AtEdge::Moved({x, middle.y, scale}, edge));
  }
  return places;
}

std::vector<Place> Cloth::DealerCards(int count, bool hasBoard) {
  constexpr Vec2 kUp{0, 1};
  if (hasBoard) return Row(count, {0, 338}, count > 3 ? 92 : 120, 0.62f, kUp);
  return count <= 6 ? Row(count, {0, 300}, count > 2 ? 166 : 180, 0.88f, kUp) : Row(count, {0, 318}, 140, 0.74f, kUp);
}

std::vector<Place> Cloth::Board(int count) {
  return Row(count, {0, 118}, 158, 0.84f);
}

std::vector<Place> Cloth::OwnCards(int count) {
  constexpr Vec2 kDown{0, -1};
  if (count <= 3) return Row(count, {0, -318}, 208, 1.12f, kDown);
  return count <= 5 ? Row(count, {0, -312}, 194, 1.04f, kDown) : Row(count, {0, -318}, 188, 1, kDown);
}

SpotStyle Cloth::Ante(const std::string& name) {
  return {.name = name, .at = {kMain, kAnteY}, .edge = kRight};
}

SpotStyle Cloth::LeftAnte(const std::string& name) {
  return {.name = name, .at = {kMain - kTwin, kAnteY}, .edge = kRight};
}

SpotStyle Cloth::RightAnte(const std::string& name) {
  return {.name = name, .at = {kMain + kTwin, kAnteY}, .edge = kRight};
}

SpotStyle Cloth::SideBet(const std::string& name, int line, int lines) {
  const bool areMany = lines > 4;
  const float step = areMany ? 75 : 90;
  return {.name = name,
          .at = {-890, -44 - step * static_cast<float>(line)},
          .size = areMany ? 72.0f : 84.0f,
          .isLine = true,
          .edge = kLeft};
}

SpotStyle Cloth::Play(const std::string& name, int stacks) {
  return {.name = name, .at = {kMain, kPlayY}, .size = 118, .stacks = stacks, .edge = kRight};
}
