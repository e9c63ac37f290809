// The settings of Criss Cross Poker: what all tables have, and whether the Five Card bonus is offered.
#pragma once

#include "table/settings/BaseSettingPanel.h"
#include "values/PlayerPrefKey.h"

namespace paytable {

class CrissCrossPokerSettingPanel : public BaseSettingPanel {
 public:
  CrissCrossPokerSettingPanel() {
    AddTab("TABLE", {{"Five Card", PlayerPrefKey::CrissCrossPokerFiveCardBonusOption, &_enableFiveCard},
                     ShowCardAfterFold(),
                     AutoRebetOption()});
  }
  bool EnableFiveCard() const { return _enableFiveCard; }

 private:
  bool _enableFiveCard = true;
};

}  // namespace paytable
