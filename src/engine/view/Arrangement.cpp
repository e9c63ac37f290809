#include "engine/view/Arrangement.h"

static std::vector<Object*> ShownChildren(const Object* parent) {
  std::vector<Object*> shown;
  for (size_t i = 0; i < parent->ChildCount(); ++i) {
    if (parent->Child(i)->ActiveSelf()) shown.push_back(parent->Child(i));
  }
  return shown;
}

// Asked in every frame, so it makes no list.
size_t Arrangement::SumUp() const {
  size_t sum = 1;
  for (size_t i = 0; i < Owner()->ChildCount(); ++i) {
    const Object* child = Owner()->Child(i);
    if (!child->ActiveSelf()) continue;
    const Vec2 size = child->Size();
    const Vec3 place = child->Position();
    for (const float part : {size.x, size.y, place.x, place.y}) sum = sum * 31 + std::hash<float>()(part);
  }
  return sum;
}

void Arrangement::Update() {
  if (SumUp() != _arranged) Arrange();
}

void Arrangement::Arrange() {
  const std::vector<Object*> shown = ShownChildren(Owner());

  const int perLine = kind == Kind::Row ? INT32_MAX : kind == Kind::Column ? 1 : std::max(1, columns);
  const Vec2 gridCell = cell == Vec2{} && !shown.empty() ? shown[0]->Size() : cell;
  std::vector<Vec2> corners;  // top left, from the corner of the whole, y downwards
  Vec2 next{padding, padding}, whole{padding, padding};
  int inLine = 0;
  for (const Object* child : shown) {
    if (inLine == perLine) {
      inLine = 0;
      next = {padding, whole.y + gap};
    }
    const Vec2 size = kind == Kind::Grid ? gridCell : child->Size();
    const Vec2 inset = kind == Kind::Grid ? (size - child->Size()) * 0.5f : Vec2{};
    corners.push_back(next + inset);
    whole = {std::max(whole.x, next.x + size.x), std::max(whole.y, next.y + size.y)};
    next.x += size.x + gap;
    ++inLine;
  }
  whole = whole + Vec2{padding, padding};

  Object* owner = Owner();
  if (fitsContent) owner->SetSize(whole);
  const Vec2 size = owner->Size(), pivot = owner->Pivot();
  for (size_t i = 0; i < shown.size(); ++i) {
    const Vec2 own = shown[i]->Size(), ownPivot = shown[i]->Pivot();
    Vec2 corner = corners[i];
    // A row stands on one middle line, a column on another.
    if (kind == Kind::Row) corner.y = (whole.y - own.y) / 2;
    if (kind == Kind::Column) corner.x = (whole.x - own.x) / 2;
    shown[i]->SetPosition({corner.x + ownPivot.x * own.x - pivot.x * size.x,
                           (1 - pivot.y) * size.y - corner.y - (1 - ownPivot.y) * own.y, shown[i]->Position().z});
  }
  _arranged = SumUp();
}
