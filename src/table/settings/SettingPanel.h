// What all tables share: the switch for all sound, and the way to the card backs. One row of the settings panel.
#pragma once

#include "table/settings/SettingPanelToggleItem.h"

class SettingPanel : public Component {
 public:
  static SettingPanel* Make(Object* parent, Vec2 size);

  void OnEnable() override { OnClickShow(); }
  // Shows the state of the sound.
  void OnClickShow();
  void OnOverallSoundToggleClick();
  void OnClickCustomMizeCard();

 private:
  SettingPanelToggleItem* _overallSoundItem = nullptr;
};
