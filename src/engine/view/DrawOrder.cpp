#include "engine/view/DrawOrder.h"

namespace {
constexpr size_t kLayers = 4;

// Sorted copies are made only where an order was given, which is rare.
void ForEachChild(const Object* parent, const auto& visit) {
  bool plain = true;
  for (size_t i = 0; i < parent->ChildCount(); ++i) plain = plain && parent->Child(i)->Order() == 0;
  if (plain) {
    for (size_t i = 0; i < parent->ChildCount(); ++i) visit(parent->Child(i));
    return;
  }
  std::vector<Object*> sorted;
  for (size_t i = 0; i < parent->ChildCount(); ++i) sorted.push_back(parent->Child(i));
  std::stable_sort(sorted.begin(), sorted.end(), [](auto* a, auto* b) { return a->Order() < b->Order(); });
  for (Object* child : sorted) visit(child);
}

struct Walk {
  std::array<std::vector<Object*>, kLayers> lifted;  // objects with a layer of their own
  std::vector<Object*> drawn;

  void Add(Object* object) {
    drawn.push_back(object);
    ForEachChild(object, [this](Object* child) {
      if (child->ActiveSelf() && !child->OwnLayer()) Add(child);
    });
  }
  void FindLifted(Object* object) {
    if (object->OwnLayer()) lifted[static_cast<size_t>(*object->OwnLayer())].push_back(object);
    ForEachChild(object, [this](Object* child) {
      if (child->ActiveSelf()) FindLifted(child);
    });
  }
};
}  // namespace

std::vector<Object*> DrawOrder(Object* root) {
  Walk walk;
  if (!root || !root->Active()) return {};
  walk.FindLifted(root);
  if (!root->OwnLayer()) walk.Add(root);
  for (auto& layer : walk.lifted) {
    std::stable_sort(layer.begin(), layer.end(), [](auto* a, auto* b) { return a->Order() < b->Order(); });
    for (Object* object : layer) walk.Add(object);
  }
  return std::move(walk.drawn);
}

const Object* CutBy(const Object* object) {
  for (; object && !object->OwnLayer(); object = object->Parent()) {
    if (object->Parent() && object->Parent()->Clips()) return object->Parent();
  }
  return nullptr;
}
