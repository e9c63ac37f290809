// What holds for all hands of a table against computer players: their faces, a pause after each hand, and whether the
// next one begins by itself.
#pragma once

#include "table/settings/BaseSettingPanel.h"
#include "values/PlayerPrefKey.h"

namespace seats {

class GameSettingPanel : public BaseSettingPanel {
 public:
  GameSettingPanel() {
    Option automatic = AutoRebetOption();
    automatic.text = "Start the next hand automatically";
    AddTab("TABLE", {{"Players' faces", PlayerPrefKey::TexasHoldemShowSticker, &_showSticker},
                     {"Pause after each hand", PlayerPrefKey::TexasHoldemPauseBetweenHands, &_pauseBetweenHands, false},
                     automatic});
  }

  bool ShowSticker() const { return _showSticker; }
  bool PauseBetweenHands() const { return _pauseBetweenHands; }

 private:
  bool _showSticker = true, _pauseBetweenHands = false;
};

}  // namespace seats
