// The settings of Mississippi Stud: what all poker tables have, the variant, and the All or Nothing bet of Flush Rush.
#pragma once

#include "games/paytable/mississippi/MisStudRules.h"
#include "table/settings/BaseSettingUltimatePoker.h"

namespace paytable {

class MisStudSettingPanel : public BaseSettingUltimatePoker {
 public:
  MisStudSettingPanel();

  MisStudGameVariant Variant() const {
    return GameVariant() == 1 ? MisStudGameVariant::FlushRush : MisStudGameVariant::Standard;
  }
  bool EnableAllOrNothingBet() const { return _enableAllOrNothing && Variant() == MisStudGameVariant::FlushRush; }

 private:
  bool _enableAllOrNothing = true;
};

}  // namespace paytable
