// Switches, check marks and tabs: on or off. Those of a ToggleGroup exclude each other.
#pragma once

#include "engine/view/Handlers.h"
#include "engine/view/Touch.h"

class ToggleGroup;

class Toggle : public Touchable {
 public:
  ~Toggle() override { Leave(); }
  bool IsOn() const { return _on; }
  // Tells the handlers only on a real change.
  void Set(bool on);
  void SetSilently(bool on);
  void OnChange(std::function<void(bool)> handler) { _changed.Add(std::move(handler)); }
  // Off: takes no taps and looks faded.
  void SetInteractable(bool on);
  bool Interactable() const { return _interactable; }
  void OnTap() override;
  void OnDestroy() override { Leave(); }

  // Shows the state; set by the builder.
  std::function<void(bool)> show;

 private:
  friend class ToggleGroup;
  void Leave();
  bool _on = false, _interactable = true;
  Ref<ToggleGroup> _group;
  Handlers<bool> _changed;
};

// At most one toggle of a group is on, hidden ones included. A tap doesn't switch that one off.
class ToggleGroup : public Component {
 public:
  void Join(Toggle* toggle);
  Toggle* Chosen() const;
  const std::vector<Toggle*>& Toggles() const { return _toggles; }

 private:
  friend class Toggle;
  std::vector<Toggle*> _toggles;
};
