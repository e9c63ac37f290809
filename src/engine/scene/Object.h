// A thing of the scene: a place in the tree, with children and components that it owns.
//
//   Object* card = table->AddChild("card");
//   card->SetPosition({120, 40});
//   auto* picture = card->Add<Image>("cards/as");
//
// Later children are drawn over earlier ones. A destroyed object ends at once for the game (every Ref reads
// null), while its memory lasts until the end of the frame.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/base/Geometry.h"
#include "engine/scene/Component.h"
#include "engine/scene/Ref.h"

// What is drawn over what, whatever the tree says.
enum class Layer { Default, Trail, InGameUI, TopUI };

class Object final : public Tracked {
 public:
  explicit Object(std::string name) : name(std::move(name)) {}
  ~Object() override;

  std::string name;

  // ---- the tree
  Object* AddChild(const std::string& childName = "");
  Object* Parent() const { return _parent; }
  size_t ChildCount() const { return _children.size(); }
  Object* Child(size_t index) const { return _children[index].get(); }
  // Moves under another parent; with `keepWorldPlace` it stays where it is on the screen.
  void SetParent(Object* parent, bool keepWorldPlace = true);
  size_t SiblingIndex() const;
  void SetSiblingIndex(size_t index);
  void SetAsFirstSibling() { SetSiblingIndex(0); }
  void SetAsLastSibling() { SetSiblingIndex(SIZE_MAX); }
  bool IsBelow(const Object* ancestor) const;
  // The first object of that name here or below.
  Object* Find(const std::string& wanted);
  void Destroy();
  void DestroyChildren();

  // ---- components
  template <class T, class... Args>
  T* Add(Args&&... args) {
    auto made = std::make_unique<T>(std::forward<Args>(args)...);
    T* component = made.get();
    Adopt(std::move(made));
    return component;
  }
  template <class T>
  T* Get() const {
    for (const auto& component : _components) {
      if (auto* found = dynamic_cast<T*>(component.get())) return found;
    }
    return nullptr;
  }
  // Calls `visit` for every T here and below, in the order of the tree, hidden ones included.
  template <class T>
  void ForEach(const std::function<void(T*)>& visit) const {
    for (const auto& component : _components) {
      if (auto* found = dynamic_cast<T*>(component.get())) visit(found);
    }
    for (size_t i = 0; i < _children.size(); ++i) _children[i]->ForEach<T>(visit);
  }
  const std::vector<std::unique_ptr<Component>>& Components() const { return _components; }

  // ---- shown or hidden
  void SetActive(bool active);
  bool ActiveSelf() const { return _activeSelf; }
  // Shown, and everything above it too.
  bool Active() const { return _active; }

  // ---- the place, within the parent
  Vec3 Position() const { return _position; }
  Vec3 Rotation() const { return _rotation; }  // degrees; a turn about x or y is drawn as a squash
  Vec3 Scale() const { return _scale; }
  Vec2 Size() const { return _size; }
  Vec2 Pivot() const { return _pivot; }  // the point of the rectangle that Position places: 0.5, 0.5 is its middle
  void SetPosition(Vec3 position) { Set(_position, position); }
  void SetRotation(Vec3 degrees) { Set(_rotation, degrees); }
  void SetScale(Vec3 scale) { Set(_scale, scale); }
  void SetScale(float scale) { Set(_scale, Vec3(scale, scale, scale)); }
  void SetSize(Vec2 size) { Set(_size, size); }
  void SetPivot(Vec2 pivot) { Set(_pivot, pivot); }

  Transform Local() const;
  Transform World() const;
  Vec2 WorldPosition() const { return World().Apply({}); }
  void SetWorldPosition(Vec2 position);
  // Whether a point of the canvas lies in this object's rectangle.
  bool Contains(Vec2 canvasPoint) const;

  // ---- how it's drawn, with everything below it
  float Alpha() const { return _alpha; }
  void SetAlpha(float alpha) { Set(_alpha, alpha); }
  // Takes this object out of its place in the drawing order.
  void SetLayer(Layer layer) { Set(_layer, std::optional<Layer>(layer)); }
  void ClearLayer() { Set(_layer, std::optional<Layer>()); }
  std::optional<Layer> OwnLayer() const { return _layer; }
  // Among its siblings, a higher order is drawn later; equal ones go by their place in the tree.
  void SetOrder(int order) { Set(_order, order); }
  int Order() const { return _order; }
  // Cuts everything below at this object's rectangle.
  void SetClips(bool clips) { Set(_clips, clips); }
  bool Clips() const { return _clips; }
  // Takes no touches, with everything below it: a fading panel, a disabled group.
  void SetTouchable(bool touchable) { _touchable = touchable; }
  bool Touchable() const { return _touchable; }

  // ---- templates
  // Builds an object with `layout` and remembers how, so that Copy can build another one.
  using Layout = std::function<void(Object*)>;
  static Object* Build(Object* parent, const std::string& name, const Layout& layout, bool active = true);
  // Another one like it under `parent`: built by the same layout, at the same place, shown.
  Object* Copy(Object* parent) const;

 private:
  friend class World;
  void Adopt(std::unique_ptr<Component> component);
  void UpdateActive();
  void AwakeAll();
  void EnableAll();
  void End();
  template <class T>
  void Set(T& field, const T& value);

  Object* _parent = nullptr;
  std::vector<std::unique_ptr<Object>> _children;
  std::vector<std::unique_ptr<Component>> _components;
  bool _activeSelf = true, _active = false, _clips = false, _touchable = true, _ended = false;
  Vec3 _position, _rotation, _scale{1, 1, 1};
  Vec2 _size{100, 100}, _pivot{0.5f, 0.5f};
  float _alpha = 1;
  int _order = 0;
  std::optional<Layer> _layer;
  std::shared_ptr<const Layout> _layout;
};

#include "engine/scene/World.h"

template <class T>
void Object::Set(T& field, const T& value) {
  if (field == value) return;
  field = value;
  if (_active) World::Redraw();
}
