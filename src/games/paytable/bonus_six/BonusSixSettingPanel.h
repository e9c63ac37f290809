// The settings of Bonus Six: no side bets to choose, but whether the player takes part in the jackpot.
#pragma once

#include "table/settings/BaseSettingPanel.h"

namespace paytable {

class BonusSixSettingPanel : public BaseSettingPanel {
 public:
  BonusSixSettingPanel() { AddTab("TABLE", {Jackpot()}); }
};

}  // namespace paytable
