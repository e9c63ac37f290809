// A thing that a finger moves about: a card, a lever, a window. While it's held it keeps a list of the targets
// that its rectangle touches, in the order in which it came upon them.
//
//   card->targets = otherCards;
//   card->dropped = [=](Vec2) { Swap(card, card->Nearest()); };
#pragma once

#include <functional>
#include <vector>

#include "engine/view/Touch.h"

class Draggable : public Touchable {
 public:
  std::vector<Object*> targets;
  bool follows = true;  // off for a lever that places itself

  // Points of the canvas. `dropped` is also called, with no contacts left, when the thing is taken from the finger.
  std::function<void(Vec2)> grabbed, moved, dropped;
  std::function<void(Object*)> entered, left;

  const std::vector<Object*>& Contacts() const { return _contacts; }
  // The contact whose place is nearest, the earlier one of two; null without any.
  Object* Nearest() const;
  bool Held() const { return _held; }
  // Off at once lets a held thing go.
  void SetInteractable(bool on);
  bool Interactable() const { return _interactable; }

  void OnAdd() override;
  bool Drags() const override { return _interactable; }
  void OnTouchDown(Vec2 point) override;
  void OnTouchMove(Vec2 point) override;
  void OnTouchUp(Vec2 point) override;
  void OnTouchLost() override;
  void OnDisable() override { OnTouchLost(); }

 private:
  void FindContacts();
  bool _interactable = true, _held = false;
  Vec2 _offset, _last;
  std::vector<Object*> _contacts;
};

// Whether the upright rectangles around two objects overlap on the canvas.
bool Overlap(const Object* one, const Object* other);
