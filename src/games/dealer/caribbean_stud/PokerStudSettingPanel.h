// The settings of Caribbean Stud: the variant, Power Play, and what all poker tables have.
#pragma once

#include "games/dealer/caribbean_stud/PokerStudRules.h"
#include "table/settings/BaseSettingUltimatePoker.h"

namespace dealer {

class PokerStudSettingPanel : public BaseSettingUltimatePoker {
 public:
  PokerStudSettingPanel();

  PokerStudGameVariant Variant() const {
    return GameVariant() == 1 ? PokerStudGameVariant::Oasis : PokerStudGameVariant::Standard;
  }
  bool EnablePowerPlay() const { return _enablePowerPlay; }

 private:
  bool _enablePowerPlay = true;
};

}  // namespace dealer
