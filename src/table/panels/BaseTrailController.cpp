#include "table/panels/BaseTrailController.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

static constexpr float kStepsPerSecond = 60;
static constexpr float kWithin = 6;   // from the orbit to the ring
static constexpr float kGlow = 12;    // around the ring, in its picture
static constexpr float kFade = 0.2f;  // seconds

void BaseTrailController::OnAdd() {
  Owner()->SetLayer(Layer::Trail);
  _ring = Build::Plate(Owner()->Parent(), {}, {}, "table/spot-light")->Owner();
  _ring->SetLayer(Layer::Trail);
  _ring->SetActive(false);
  _trail = Owner()->Add<Trail>(kGold, 0.6f, 22.0f);
  Build::Picture(Owner(), "table/trail", {}, {44, 44});
}

void BaseTrailController::Update() {
  if (Build::Masked()) return;
  _count += _speed * kStepsPerSecond * World::Delta();
  Place();
}

void BaseTrailController::Place() {
  Owner()->SetPosition({_center.x + (_a + _wider) * std::cos(_count), _center.y + _b * std::sin(_count)});
}

void BaseTrailController::MoveToPos(Vec2 pos, float wider) {
  Show();
  if (!(pos == _center)) {
    _trail->Clear();  // no streak across the table
    _ring->SetAlpha(0);
    Tween::Fade(_ring, 1, kFade);
  }
  _center = pos;
  _wider = wider;
  _ring->SetPosition(pos);
  _ring->SetSize(Vec2{_a + wider - kWithin + kGlow, _b - kWithin + kGlow} * 2);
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
