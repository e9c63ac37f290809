#include "engine/view/AtEdge.h"

#include "engine/view/Application.h"

static constexpr Vec2 kCanvas{960, 540};  // from the middle to the edges
static constexpr float kFarthest = 240;   // on the widest screens the corners stay in sight

void AtEdge::OnAdd() {
  const Vec3 place = Owner()->Position();
  _home = {place.x, place.y};
  Update();
}

void AtEdge::Update() {
  const Vec2 place = _home + Shift(_side);
  if (!(Owner()->Position() == Vec3(place))) Owner()->SetPosition(place);
}

Place AtEdge::Moved(Place place, Vec2 side) {
  place.at = place.at + Shift(side);
  return place;
}

Vec2 AtEdge::Shift(Vec2 side) {
  const Application::Area area = Application::SafeArea();
  const float left = -kCanvas.x - area.left, right = area.right - kCanvas.x;
  const float bottom = -kCanvas.y - area.bottom, top = area.top - kCanvas.y;
  return {side.x * std::min(side.x < 0 ? left : right, kFarthest),
          side.y * std::min(side.y < 0 ? bottom : top, kFarthest)};
}
