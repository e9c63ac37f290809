/*
 * Keeps the scene tree: who owns whom, what is shown, where it lies and when components hear of
 * it. _activeSelf is an object's own setting, _active the outcome with its ancestors, and
 * UpdateActive carries changes down. Build runs a layout, then awakes the whole subtree before
 * enabling it. Destroy ends the subtree for the game first and then hands its memory to World.
 */
#include "engine/scene/Object.h"

#include <algorithm>

#include "engine/base/Log.h"

Object::~Object() = default;

Object* Object::AddChild(const std::string& childName) {
  _children.push_back(std::make_unique<Object>(childName));
  Object* child = _children.back().get();
  child->_parent = this;
  // There are no components to tell yet, so the state is simply copied.
  child->_active = _active;
  if (_active) World::Redraw();
  return child;
}

void Object::SetParent(Object* parent, bool keepWorldPlace) {
  // A root stays where it is, and an object can't go below itself, which would cut a loop off from
  // the tree.
  if (parent == _parent || !_parent || parent == this || parent->IsBelow(this)) return;
  const Transform before = World();
  auto& old = _parent->_children;
  const auto here = std::find_if(old.begin(), old.end(), [this](const auto& child) { return child.get() == this; });
  std::unique_ptr<Object> self = std::move(*here);
  old.erase(here);
  _parent = parent;
  parent->_children.push_back(std::move(self));
  if (keepWorldPlace) {
    const Transform above = parent->World();
    const float size = std::sqrt(std::abs(above.Determinant()));
    const float own = std::sqrt(std::abs(before.Determinant()));
    const float now = std::sqrt(std::abs(World().Determinant()));
    SetWorldPosition(before.Apply({}));
    // A determinant is a factor of area, its root one of length. Moved from a parent of scale 2 to
    // one of scale 4, an object of scale 1 has own 2 and now 4. Its scale becomes 0.5, and 4 * 0.5
    // is 2 again.
    if (size > 0 && now > 0 && own > 0) SetScale(_scale * (own / now));
    const auto turn = [](const Transform& t) { return std::atan2(t.b, t.a) * 180 / static_cast<float>(M_PI); };
    const float off = turn(before) - turn(World());
    if (std::abs(off) > 1e-3f) SetRotation(_rotation + Vec3(0, 0, off));
  }
  UpdateActive();
  World::Redraw();
}

size_t Object::SiblingIndex() const {
  const auto& siblings = _parent->_children;
  return static_cast<size_t>(
      std::find_if(siblings.begin(), siblings.end(), [this](const auto& child) { return child.get() == this; }) -
      siblings.begin());
}

void Object::SetSiblingIndex(size_t index) {
  if (!_parent) return;
  auto& siblings = _parent->_children;
  // SetAsLastSibling passes SIZE_MAX, which is cut to the last index here.
  const size_t from = SiblingIndex(), to = std::min(index, siblings.size() - 1);
  const auto at = [&](size_t i) { return siblings.begin() + static_cast<std::ptrdiff_t>(i); };
  // The siblings in between keep their order: moving A from 0 to 2 in A B C D gives B C A D.
  if (from < to) std::rotate(at(from), at(from + 1), at(to + 1));
  if (from > to) std::rotate(at(to), at(from), at(from + 1));
  World::Redraw();
}

bool Object::IsBelow(const Object* ancestor) const {
  for (const Object* object = _parent; object; object = object->_parent) {
    if (object == ancestor) return true;
  }
  return false;
}

Object* Object::Find(const std::string& wanted) {
  if (name == wanted) return this;
  // Depth first: a match deep below the first child comes before the second child itself.
  for (const auto& child : _children) {
    if (Object* found = child->Find(wanted)) return found;
  }
  return nullptr;
}

void Object::Destroy() {
  if (_ended || !_parent) return;
  End();
  if (_parent->_ended) return;  // it goes with its parent
  auto& siblings = _parent->_children;
  // Looked up after End, whose callbacks may have changed the siblings.
  const auto here = siblings.begin() + static_cast<std::ptrdiff_t>(SiblingIndex());
  std::unique_ptr<Object> self = std::move(*here);
  siblings.erase(here);
  World::Bury(std::move(self));
  World::Redraw();
}

void Object::DestroyChildren() {
  while (!_ended && !_children.empty()) _children.back()->Destroy();
}

// Ends this object for the game: callbacks, tasks, listeners, references. The memory stays for the frame.
void Object::End() {
  if (_ended) return;
  // Set before any callback, so that a Destroy from within OnDisable or OnDestroy returns at once.
  _ended = true;
  _activeSelf = false;
  // Hides the whole subtree first: its enabled components hear OnDisable before any OnDestroy that
  // follows here.
  UpdateActive();
  // These loops count by index because callbacks may add children or components, and a growing
  // vector would invalidate iterators.
  for (size_t i = 0; i < _children.size(); ++i) _children[i]->End();
  for (size_t i = 0; i < _components.size(); ++i) {
    Component* component = _components[i].get();
    if (component->_awake) component->OnDestroy();
    component->StopTasks();
    // Comes after OnDestroy, so Refs to the component still hold during that call.
    component->MarkGone();
    Events::RemoveAll(component);
  }
  MarkGone();
}

void Object::Adopt(std::unique_ptr<Component> component) {
  component->_object = this;
  _components.push_back(std::move(component));
  World::_newComponents = true;
  _components.back()->OnAdd();
}

void Object::SetActive(bool active) {
  if (_activeSelf == active || _ended) return;
  _activeSelf = active;
  UpdateActive();
  World::Redraw();
}

// Brings this object and all below it in line with their flags, telling the components.
void Object::UpdateActive() {
  const bool before = _active;
  _active = _activeSelf && (_parent ? _parent->_active : _active);
  for (size_t i = 0; i < _components.size(); ++i) {
    Component* component = _components[i].get();
    // A component that isn't awake yet hears nothing; EnableAll catches up on it later. As
    // _enabled starts false, one that is built hidden gets no OnDisable.
    if (component->_awake && component->_enabled != _active) {
      component->_enabled = _active;
      _active ? component->OnEnable() : component->OnDisable();
    }
    if (before && !_active) component->StopTasks();
  }
  for (size_t i = 0; i < _children.size(); ++i) {
    Object* child = _children[i].get();
    // A child whose outcome stays the same is skipped with its branch, such as one that is
    // switched off itself.
    if (child->_active != (child->_activeSelf && _active)) child->UpdateActive();
  }
}

void Object::AwakeAll() {
  for (size_t i = 0; i < _components.size(); ++i) {
    Component* component = _components[i].get();
    // A child built during an Awake may have been through this already, and must not awake twice.
    if (component->_awake) continue;
    component->_awake = true;
    component->Awake();
  }
  for (size_t i = 0; i < _children.size(); ++i) _children[i]->AwakeAll();
}

void Object::EnableAll() {
  UpdateActive();
  // UpdateActive passes over children whose _active is already right, though their components,
  // just awoken, haven't heard OnEnable. So each child is visited here.
  for (size_t i = 0; i < _children.size(); ++i) _children[i]->EnableAll();
}

// ---- the place

Transform Object::Local() const {
  constexpr float kDegree = static_cast<float>(M_PI / 180);
  // Both sides of a turned picture are drawn alike, so a turn never mirrors it.
  const float width = _scale.x * (_rotation.y == 0 ? 1 : std::abs(std::cos(_rotation.y * kDegree)));
  const float height = _scale.y * (_rotation.x == 0 ? 1 : std::abs(std::cos(_rotation.x * kDegree)));
  if (_rotation.z == 0) return {width, 0, 0, height, _position.x, _position.y};
  const float cosine = std::cos(_rotation.z * kDegree), sine = std::sin(_rotation.z * kDegree);
  return {width * cosine, width * sine, -height * sine, height * cosine, _position.x, _position.y};
}

Transform Object::World() const {
  // Worked out anew up to the root on each call, so a moved ancestor needs no notice to those
  // below.
  return _parent ? _parent->World() * Local() : Local();
}

void Object::SetWorldPosition(Vec2 position) {
  const Vec2 local = _parent ? _parent->World().Reverse(position) : position;
  SetPosition({local.x, local.y, _position.z});
}

bool Object::Contains(Vec2 canvasPoint) const {
  const Transform world = World();
  // An object scaled to 0 has no inverse transform and can't be hit.
  if (std::abs(world.Determinant()) < 1e-9f) return false;
  const Vec2 point = world.Reverse(canvasPoint);
  // Local points count from the pivot. With a width of 100 and a pivot of 0.5, a point at -50
  // becomes 0, the left edge, which still counts as inside.
  const float x = point.x + _pivot.x * _size.x, y = point.y + _pivot.y * _size.y;
  return x >= 0 && y >= 0 && x <= _size.x && y <= _size.y;
}

// ---- templates

Object* Object::Build(Object* parent, const std::string& name, const Layout& layout, bool active) {
  Object* object = parent->AddChild(name);
  object->_activeSelf = active;
  // Settled before the layout runs, as children it adds copy this state.
  object->_active = active && parent->_active;
  object->_layout = std::make_shared<const Layout>(layout);
  layout(object);
  // Within the layout of a scene, everything awakes together at its end.
  if (!World::_building) {
    object->AwakeAll();
    object->EnableAll();
  }
  return object;
}

Object* Object::Copy(Object* parent) const {
  if (!_layout) {
    Log::Error("The object " + name + " has no layout to copy");
    return parent->AddChild(name);
  }
  Object* copy = Build(parent, name, *_layout);
  // Outside a scene's layout, Awake and OnEnable have already run within Build, so they see the
  // place the layout gave, not this one.
  copy->SetPosition(_position);
  copy->SetRotation(_rotation);
  copy->SetScale(_scale);
  copy->SetSize(_size);
  copy->SetPivot(_pivot);
  return copy;
}
