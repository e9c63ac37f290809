// The settings of Three Card Hold'em.
#pragma once

#include "table/settings/BaseSettingPanel.h"

namespace three_card {

class ThreeCardHoldemSettingPanel : public BaseSettingPanel {
 public:
  ThreeCardHoldemSettingPanel() { AddTab("TABLE", {Jackpot(), AutoRebetOption()}); }
};

}  // namespace three_card
