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

  // Another variant is in force: at the start, and whenever the player changes it.
  std::function<void(PokerStudGameVariant)> onVariant;

 protected:
  void ExecuteChangeVariant() override;

 private:
  bool _enablePowerPlay = true;
};

}  // namespace dealer
