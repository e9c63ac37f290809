// The settings of a table that has no side bets to choose.
#pragma once

#include "table/settings/BaseSettingPanel.h"

namespace paytable {

class RowSettings : public BaseSettingPanel {
 public:
  RowSettings() { AddTab("TABLE", {Jackpot(), AutoRebetOption()}); }
};

}  // namespace paytable
