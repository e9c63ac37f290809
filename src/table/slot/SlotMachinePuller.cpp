/*
 * Builds a lever from a hub, an arm and a knob, and calls `pulled` when the knob was drawn far
 * enough or tapped. Drag, tap and spring-back all go through MoveKnob, which keeps the height in
 * _y and shapes the arm to match. Both gestures end in Release, which sends the knob back up and
 * decides about the call.
 */
#include "table/slot/SlotMachinePuller.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "engine/view/Draggable.h"

static constexpr float kX = 470, kArm = 240;

// A finger that doesn't move pulls it as well.
struct Knob : Draggable {
  std::function<void()> tapped;
  void OnTap() override {
    if (Interactable()) tapped();
  }
};

SlotMachinePuller* SlotMachinePuller::Make(Object* parent, std::function<void()> pulled) {
  Object* lever = Build::Group(parent, {}, "lever");
  auto* puller = lever->Add<SlotMachinePuller>();
  puller->_pulled = std::move(pulled);
  Build::Picture(lever, "slot/lever-hub", {445, kHinge});
  puller->_arm = Build::Picture(lever, "slot/lever", {kX, kHinge})->Owner();
  puller->_arm->SetPivot({0.5f, 0});

  Object* touched = Build::Group(lever, {kX, kTop}, "knob");
  touched->SetSize({200, 240});
  Build::Picture(touched, "slot/lever-knob", {});
  auto* knob = touched->Add<Knob>();
  puller->_knob = knob;
  knob->follows = false;
  // Keeps how far from the knob's height the finger took hold, so the knob doesn't jump when the
  // drag begins.
  knob->grabbed = [puller](Vec2 point) { puller->_held = point.y - puller->_y; };
  knob->moved = [puller](Vec2 point) { puller->MoveKnob(std::clamp(point.y - puller->_held, kLow, kTop)); };
  // A pull counts below 184 - 60 = 124; higher up the lever just springs back.
  knob->dropped = [puller](Vec2) { puller->Release(puller->_y < kTop - 60); };
  knob->tapped = [puller] {
    Tween::Value(puller->Owner(), "knob", puller->_y, kLow, 0.22f, [puller](float y) {
      puller->MoveKnob(y);
    }).Then([puller] { puller->Release(true); });
  };

  puller->_hint = Build::Group(lever, {644, 150}, "pull");
  Build::Heading(puller->_hint, "PULL", {}, 44);
  for (int i = 0; i < 3; ++i) {
    Object* arrow =
        Build::Picture(puller->_hint, "icons/down", {0, -64 - 42 * static_cast<float>(i)}, {44, 44})->Owner();
    arrow->Get<Image>()->SetColor(kGold);
    arrow->SetAlpha(1 - 0.3f * static_cast<float>(i));
  }
  puller->MoveKnob(kTop);
  return puller;
}

// The arm is seen from the front: it gets short as it comes towards the player.
void SlotMachinePuller::MoveKnob(float y) {
  _y = y;
  _knob->Owner()->SetPosition({kX, y});
  // At kTop this is (184 + 56) / 240 = 1, the full arm. At kLow it is about -0.81, so the arm is
  // turned over to hang below the hinge.
  const float length = (y - kHinge) / kArm;
  _arm->SetRotation({0, 0, length < 0 ? 180.0f : 0});
  _arm->SetScale({1, std::max(std::abs(length), 0.02f), 1});
}

void SlotMachinePuller::Release(bool isPull) {
  Tween::Value(
      Owner(), "knob", _y, kTop, 0.5f, [this](float y) { MoveKnob(y); }, Ease::OutBack);
  // A tap takes 0.22 seconds to get here, and the lever may have been locked meanwhile.
  if (isPull && _isActive) _pulled();
}

void SlotMachinePuller::SetActive(bool isActive) {
  _isActive = isActive;
  _knob->SetInteractable(isActive);
  Tween::Fade(_hint, isActive ? 1 : 0, 0.3f);
  if (isActive) Tween::MoveY(_hint, 138, 0.5f).PingPong(8);
}
