// Ref<T>: a pointer that reads as null once its target is gone. For whatever may outlive the target:
// statics, callbacks, services that hold things of a scene. Within a scene, plain pointers do.
#pragma once

#include <memory>

// The base of everything that a Ref can point to.
class Tracked {
 public:
  Tracked() : _alive(std::make_shared<bool>(true)) {}
  virtual ~Tracked() { *_alive = false; }
  Tracked(const Tracked&) = delete;
  Tracked& operator=(const Tracked&) = delete;

  // False from the moment of its destruction in the scene, even while its memory still exists.
  bool Alive() const { return *_alive; }

 protected:
  void MarkGone() { *_alive = false; }

 private:
  template <class T>
  friend class Ref;
  std::shared_ptr<bool> _alive;
};

template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* target) : _target(target) {
    if (target) _alive = static_cast<const Tracked*>(target)->_alive;
  }

  T* Get() const { return _alive && *_alive ? _target : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const T* other) const { return Get() == other; }

 private:
  T* _target = nullptr;
  std::shared_ptr<bool> _alive;
};
