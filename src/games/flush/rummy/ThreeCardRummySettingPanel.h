// The settings of Three Card Rummy: its side bets, the pay table of the six-card bonus, and what all poker tables have.
#pragma once

#include "table/settings/BaseSettingPokerPanel.h"

namespace flush {

class ThreeCardRummySettingPanel : public BaseSettingPokerPanel {
 public:
  ThreeCardRummySettingPanel();

  bool EnablePairPlus() const { return _isPairPlus; }
  bool EnableBonus() const { return _isBonus; }

 private:
  bool _isPairPlus = true, _isBonus = true;
};

}  // namespace flush
