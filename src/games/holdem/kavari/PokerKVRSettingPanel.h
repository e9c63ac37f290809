// The settings of Kavari: what all poker tables have, and whether the bonus bet and the C5 bet are offered.
#pragma once

#include "table/settings/BaseSettingPokerPanel.h"

namespace kavari {

class PokerKVRSettingPanel : public BaseSettingPokerPanel {
 public:
  PokerKVRSettingPanel();

  bool EnableBonusBet() const { return _enableBonusBet; }
  bool EnableC5Bet() const { return _enableC5Bet; }

 private:
  bool _enableBonusBet = true, _enableC5Bet = true;
};

}  // namespace kavari
