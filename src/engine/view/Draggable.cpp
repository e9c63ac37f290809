#include "engine/view/Draggable.h"

namespace {
struct Frame {
  Vec2 low{INFINITY, INFINITY}, high{-INFINITY, -INFINITY};
};

Frame FrameOf(const Object* object) {
  const Transform world = object->World();
  const Vec2 size = object->Size(), pivot = object->Pivot();
  Frame frame;
  for (const Vec2 corner : {Vec2{0, 0}, Vec2{1, 0}, Vec2{0, 1}, Vec2{1, 1}}) {
    const Vec2 at = world.Apply({(corner.x - pivot.x) * size.x, (corner.y - pivot.y) * size.y});
    frame.low = {std::min(frame.low.x, at.x), std::min(frame.low.y, at.y)};
    frame.high = {std::max(frame.high.x, at.x), std::max(frame.high.y, at.y)};
  }
  return frame;
}
// A copy, for the handler may replace itself or destroy the thing.
void Call(const auto handler, auto argument) {
  if (handler) handler(argument);
}
}  // namespace

bool Overlap(const Object* one, const Object* other) {
  const Frame a = FrameOf(one), b = FrameOf(other);
  return a.low.x < b.high.x && b.low.x < a.high.x && a.low.y < b.high.y && b.low.y < a.high.y;
}

// Without something to touch it would never move.
void Draggable::OnAdd() {
  if (!Owner()->Get<TouchArea>()) Owner()->Add<TouchArea>();
}

Object* Draggable::Nearest() const {
  Object* nearest = nullptr;
  float least = INFINITY;
  for (Object* contact : _contacts) {
    const float distance = (contact->WorldPosition() - Owner()->WorldPosition()).Length();
    if (distance < least) nearest = contact;
    least = std::min(least, distance);
  }
  return nearest;
}

void Draggable::SetInteractable(bool on) {
  _interactable = on;
  if (!on) OnTouchLost();
}

void Draggable::OnTouchDown(Vec2 point) {
  if (!_interactable) return;
  _held = true;
  _last = point;
  _offset = Owner()->WorldPosition() - point;
  Call(grabbed, point);
}

void Draggable::OnTouchMove(Vec2 point) {
  if (!_held) return;
  _last = point;
  if (follows) Owner()->SetWorldPosition(point + _offset);
  const Ref<Draggable> alive = this;
  FindContacts();
  if (alive && _held) Call(moved, point);
}

void Draggable::OnTouchUp(Vec2 point) {
  if (!_held) return;
  _held = false;
  const Ref<Draggable> alive = this;
  Call(dropped, point);
  if (alive) _contacts.clear();
}

void Draggable::OnTouchLost() {
  if (!_held) return;
  const Ref<Draggable> alive = this;
  for (Object* contact : std::exchange(_contacts, {})) {
    Call(left, contact);
    if (!alive) return;
  }
  OnTouchUp(_last);
}

void Draggable::FindContacts() {
  const Ref<Draggable> alive = this;
  for (Object* target : std::vector(targets)) {
    const bool touches = target != Owner() && target->Active() && Overlap(Owner(), target);
    const auto known = std::find(_contacts.begin(), _contacts.end(), target);
    if (touches == (known != _contacts.end())) continue;
    if (touches) {
      _contacts.push_back(target);
    } else {
      _contacts.erase(known);
    }
    Call(touches ? entered : left, target);
    if (!alive || !_held) return;
  }
}
