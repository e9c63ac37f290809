#include "engine/view/Button.h"

#include "engine/scene/Tween.h"

void Button::Click() {
  if (!_interactable || !Touch::Reaches(Owner())) return;
  Touch::tapSound();
  _clicked.Tell(this);
}

void Button::SetInteractable(bool on) {
  if (on == _interactable) return;
  _interactable = on;
  if (!on) ShowPressed(false);
  (face ? face : Owner())->SetAlpha(on ? 1 : 0.5f);
}

void Button::OnTouchDown(Vec2) {
  if (_interactable) ShowPressed(true);
}

void Button::OnDisable() {
  _pressed = false;
  if (!face) return;
  Tween::Scale(face, 1, 0);
}

void Button::ShowPressed(bool pressed) {
  if (pressed == _pressed) return;
  _pressed = pressed;
  if (face) Tween::Scale(face, pressed ? 0.94f : 1, pressed ? 0.06f : 0.22f, pressed ? Ease::OutQuad : Ease::OutBack);
}
