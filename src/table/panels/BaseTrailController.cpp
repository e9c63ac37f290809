#include "table/panels/BaseTrailController.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

static constexpr float kStepsPerSecond = 60;
static constexpr float kWithin = 6;              // from the orbit to the ring
static constexpr float kGlow = 12, kRing = 140;  // around the ring in its picture, and its height there
static constexpr float kFade = 0.2f;             // seconds

void BaseTrailController::OnAdd() {
  Owner()->SetLayer(Layer::Trail);
  _ring = Build::Plate(Owner()->Parent(), {}, {}, "table/spot-light")->Owner();
  _ring->SetLayer(Layer::Trail);
  _ring->SetActive(false);
  _trail = Owner()->Add<Trail>(kGold, 0.6f, 22.0f);
  Build::Picture(Owner(), "table/trail", {}, {44, 44});
}

void BaseTrailController::Update() {
  const bool rested = std::exchange(_rests, Build::IsCalm());
  if (rested != _rests) Tween::Fade(Owner(), _rests ? 0 : 1, kFade);
  if (!_rests) _count += _speed * kStepsPerSecond * World::Delta();
  Place();
}

// The way along the rim of a capsule that is `wider` than its round ends to both sides.
static Vec2 OnRim(float angle, float a, float b, float wider) {
  constexpr float kQuarter = static_cast<float>(M_PI / 2);
  const float arc = kQuarter * b, straight = 2 * wider;
  float way = std::fmod(angle / (4 * kQuarter), 1.0f) * (4 * arc + 2 * straight);
  const auto round = [&](float from, float x) {
    return Vec2{x + a * std::cos(from + way / b), b * std::sin(from + way / b)};
  };
  if (way < arc) return round(0, wider);
  if ((way -= arc) < straight) return {wider - way, b};
  if ((way -= straight) < 2 * arc) return round(kQuarter, -wider);
  if ((way -= 2 * arc) < straight) return {way - wider, -b};
  way -= straight;
  return round(3 * kQuarter, wider);
}

void BaseTrailController::Place() {
  if (_spot) _center = _spot->Frame().middle;  // the edges of the screen may have moved
  _ring->SetPosition(_center);
  Owner()->SetPosition(_center + OnRim(_count, _a, _b, _wider));
}

void BaseTrailController::Dissmiss() {
  if (_spot) _spot->SetLit(false);
  _spot = nullptr;
  Owner()->SetActive(false);
}

void BaseTrailController::MoveTo(SpotView* spot) {
  const SpotView::Box box = spot->Frame();
  _a = _b = box.size.y / 2 + kWithin;
  MoveToPos(box.middle, (box.size.x - box.size.y) / 2);
  _spot = spot;
  spot->SetLit(true);
}

void BaseTrailController::MoveToPos(Vec2 pos, float wider) {
  if (_spot) _spot->SetLit(false);
  _spot = nullptr;
  Show();
  if (!(pos == _center)) {
    _trail->Clear();  // no streak across the table
    _ring->SetAlpha(0);
    Tween::Fade(_ring, 1, kFade);
  }
  _center = pos;
  _wider = wider;
  const Vec2 ring = Vec2{_a + wider - kWithin, _b - kWithin} * 2;
  _ring->SetSize({ring.x * kRing / ring.y + 2 * kGlow, kRing + 2 * kGlow});
  _ring->SetScale(ring.y / kRing);
  Place();
}

void BaseTrailController::Mimic(const BaseTrailController& otherTrail) {
  ChangeAB(static_cast<int>(otherTrail._a), static_cast<int>(otherTrail._b));
  _speed = otherTrail._speed;
  MoveToPos(otherTrail._center, otherTrail._wider);
}

void BaseTrailController::ChangeAB(int a, int b) {
  _a = static_cast<float>(a);
  _b = static_cast<float>(b);
}
