// The settings of Let It Ride: what all poker tables have, and whether the Five Card bonus is offered.
#pragma once

#include "table/settings/BaseSettingUltimatePoker.h"

namespace paytable {

class LetItRideSettingPanel : public BaseSettingUltimatePoker {
 public:
  LetItRideSettingPanel();

  bool EnableFiveCardBet() const { return _isFiveCard; }

 private:
  bool _isFiveCard = true;
};

}  // namespace paytable
