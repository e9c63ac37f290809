// A button: one tap, one call of its handlers.
#pragma once

#include "engine/view/Handlers.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"
#include "engine/view/Touch.h"

class Button : public Touchable {
 public:
  // Handlers run in the order in which they were added.
  void OnClick(std::function<void()> handler) { _clicked.Add(std::move(handler)); }
  void Click();  // as if tapped; nothing when it can't be
  bool Interactable() const { return _interactable; }
  // Off: takes no taps and looks faded.
  void SetInteractable(bool on);

  // What it shows, when it has that: set by the builder.
  Label* caption = nullptr;
  Image* picture = nullptr;  // the plate under a caption, or the icon
  Object* face = nullptr;    // holds both, sinks under the finger and fades; without one, the whole object fades

  void OnTouchDown(Vec2) override;
  void OnTouchUp(Vec2) override { ShowPressed(false); }
  void OnTouchLost() override { ShowPressed(false); }
  void OnTap() override { Click(); }
  void OnDisable() override;

 private:
  void ShowPressed(bool pressed);
  Handlers<> _clicked;
  bool _interactable = true, _pressed = false;
};
