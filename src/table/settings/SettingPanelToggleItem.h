// A row of a settings panel: a text and a switch.
#pragma once

#include <functional>
#include <string>

#include "engine/view/Toggle.h"

class SettingPanelToggleItem : public Component {
 public:
  // `clicked` runs after the player has flipped the switch.
  static SettingPanelToggleItem* Make(Object* parent, const std::string& text, Vec2 place, Vec2 size,
                                      std::function<void()> clicked);

  // Shows a state without telling anybody.
  void DoChoosen(bool isChoosen) { _toggle->SetSilently(isChoosen); }
  void OnClick() { _toggle->OnTap(); }
  bool IsChoosen() const { return _toggle->IsOn(); }

 private:
  Toggle* _toggle = nullptr;
};
