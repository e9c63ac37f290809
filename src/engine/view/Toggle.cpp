#include "engine/view/Toggle.h"

void Toggle::Set(bool on) {
  if (on == _on) return;
  _on = on;
  if (show) show(on);
  const Ref<Toggle> alive = this;
  if (on && _group) {
    for (Toggle* other : std::vector(_group->_toggles)) {
      if (other != this && other->Alive()) other->Set(false);
      if (!alive) return;
    }
  }
  // A handler of another one may have changed this one again, and told about it.
  if (_on == on) _changed.Tell(this, on);
}

void Toggle::SetSilently(bool on) {
  if (on == _on) return;
  _on = on;
  if (show) show(on);
  if (!on || !_group) return;
  for (Toggle* other : _group->_toggles) {
    if (other != this) other->SetSilently(false);
  }
}

void Toggle::SetInteractable(bool on) {
  if (on == _interactable) return;
  _interactable = on;
  Owner()->SetAlpha(on ? 1 : 0.5f);
}

void Toggle::OnTap() {
  if (!_interactable || (_on && _group)) return;
  Touch::tapSound();
  Set(!_on);
}

void Toggle::Leave() {
  if (_group) std::erase(_group->_toggles, this);
  _group = nullptr;
}

void ToggleGroup::Join(Toggle* toggle) {
  toggle->Leave();
  toggle->_group = this;
  if (toggle->IsOn() && Chosen()) toggle->SetSilently(false);
  _toggles.push_back(toggle);
}

Toggle* ToggleGroup::Chosen() const {
  for (Toggle* toggle : _toggles) {
    if (toggle->IsOn()) return toggle;
  }
  return nullptr;
}
