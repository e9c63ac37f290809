#include "engine/view/Touch.h"

#include "engine/view/DrawOrder.h"
#include "engine/view/TextInput.h"

namespace {
struct Finger {
  bool down = false, dragged = false;
  Vec2 start;
  Ref<Touchable> held;
};
Finger finger;
double lastTouch = 0;  // on real time

Touchable* AnswersFor(const Object* object) {
  for (; object; object = object->Parent()) {
    if (auto* found = object->Get<Touchable>()) return found;
  }
  return nullptr;
}

Touchable* DragsAbove(const Touchable* touched) {
  for (const Object* object = touched->Owner(); object; object = object->Parent()) {
    for (const auto& component : object->Components()) {
      auto* found = dynamic_cast<Touchable*>(component.get());
      if (found && found->Drags()) return found;
    }
  }
  return nullptr;
}

bool IsCutAway(const Object* object, Vec2 point) {
  for (const Object* window = CutBy(object); window; window = CutBy(window)) {
    if (!window->Contains(point)) return true;
  }
  return false;
}

enum class Hit { None, Near, Exact };
Hit HitOn(const Object* object, Vec2 point) {
  for (const auto& component : object->Components()) {
    const auto* graphic = dynamic_cast<const Graphic*>(component.get());
    if (!graphic || !graphic->CatchesTouches() || !graphic->Covers(point) || IsCutAway(object, point)) continue;
    return object->Contains(point) ? Hit::Exact : Hit::Near;
  }
  return Hit::None;
}
}  // namespace

bool TouchArea::Covers(Vec2 point) const {
  const Transform world = Owner()->World();
  const float width = std::hypot(world.a, world.b), height = std::hypot(world.c, world.d);
  if (width * height < 1e-6f) return false;
  const Box box = Bounds();
  const Vec2 local = world.Reverse(point);
  const float x = std::max(0.0f, (kFinger / width - box.width) / 2);
  const float y = std::max(0.0f, (kFinger / height - box.height) / 2);
  return local.x >= box.x - x && local.x <= box.x + box.width + x && local.y >= box.y - y &&
         local.y <= box.y + box.height + y;
}

Object* Touch::At(Vec2 point) {
  return At(point, DrawOrder(World::Scene()->Parent()));
}

Object* Touch::At(Vec2 point, const std::vector<Object*>& order) {
  Object *near = nullptr, *exact = nullptr;
  for (auto object = order.rbegin(); object != order.rend() && !exact; ++object) {
    const Hit hit = HitOn(*object, point);
    if (hit == Hit::Exact) exact = *object;
    if (hit == Hit::Near && !near) near = *object;
  }
  if (near) {
    const Touchable* answers = AnswersFor(exact);
    if (!answers || near->IsBelow(answers->Owner())) exact = near;
  }
  return exact && Reaches(exact) ? exact : nullptr;
}

bool Touch::Reaches(const Object* object) {
  if (!object->Active()) return false;
  for (; object; object = object->Parent()) {
    if (!object->Touchable()) return false;
  }
  return true;
}

double Touch::Pause() {
  lastTouch = std::min(lastTouch, World::RealTime());  // another game may have begun
  return finger.down ? 0 : World::RealTime() - lastTouch;
}

void Touch::Down(Vec2 point) {
  if (finger.down) return;
  lastTouch = World::RealTime();
  Touchable* touched = AnswersFor(At(point));
  finger = {true, false, point, touched};
  TextInput::TouchedElsewhere(touched);  // may end an input, and with it anything
  if (finger.held) finger.held->OnTouchDown(point);
}

void Touch::Move(Vec2 point) {
  if (!finger.held) return;
  if (!Reaches(finger.held->Owner())) return Cancel();
  if (!finger.dragged && (point - finger.start).Length() > kDragBegins) {
    Touchable* drags = DragsAbove(finger.held.Get());
    finger.dragged = drags != nullptr;
    if (drags && !(finger.held == drags)) {
      finger.held->OnTouchLost();
      finger.held = drags;
      drags->OnTouchDown(finger.start);
    }
  }
  if (finger.held) finger.held->OnTouchMove(point);
}

void Touch::Up(Vec2 point) {
  finger.down = false;
  lastTouch = World::RealTime();
  const Ref<Touchable> held = std::exchange(finger.held, nullptr);
  if (!held) return;
  if (!Reaches(held->Owner())) return held->OnTouchLost();
  const bool taps = !finger.dragged && held == AnswersFor(At(point));
  held->OnTouchUp(point);
  if (taps && held) held->OnTap();
}

void Touch::Wheel(Vec2 point, float notches) {
  lastTouch = World::RealTime();
  if (finger.down) return;
  for (const Object* object = At(point); object; object = object->Parent()) {
    for (const auto& component : object->Components()) {
      auto* found = dynamic_cast<Touchable*>(component.get());
      if (found && found->OnWheel(notches)) return;
    }
  }
}

void Touch::Cancel() {
  finger.down = false;
  const Ref<Touchable> held = std::exchange(finger.held, nullptr);
  if (held) held->OnTouchLost();
}
