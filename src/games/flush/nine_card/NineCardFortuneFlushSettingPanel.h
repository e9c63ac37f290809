// The settings of Nine Card Fortune Flush: the side bets that it offers, and whether they have sums of their own.
#pragma once

#include "games/flush/shared/BasePokerFlushTypeSettingPanel.h"

namespace flush {

class NineCardFortuneFlushSettingPanel : public BasePokerFlushTypeSettingPanel {
 public:
  NineCardFortuneFlushSettingPanel();

  bool EnableFirst3Bet() const { return _isFirst3; }
  bool EnablePlayer6Bet() const { return _isPlayer6; }
  bool EnableBonus9Bet() const { return _isBonus9; }
  // Otherwise each side bet is as large as the ante.
  bool EnableDifferentBet() const { return _isDifferentBet; }

 protected:
  bool IsVariantDifferentScene() const override { return true; }

 private:
  bool _isFirst3 = true, _isPlayer6 = true, _isBonus9 = true, _isDifferentBet = false;
};

}  // namespace flush
