// The settings of Crazy Four Poker: what all poker tables have, and Queen Up with its pay tables.
#pragma once

#include "games/dealer/four_card/FourCardServer.h"
#include "table/settings/BaseSettingPokerPanel.h"

namespace dealer {

class CrazyFourPokerSettingPanel : public BaseSettingPokerPanel, public FourCardPayTables {
 public:
  CrazyFourPokerSettingPanel();
  void Init() override;

  static FourCardGame Game() { return FourCardGame::CrazyFour; }
  bool EnableQueenUp() const { return _isQueenUp; }
  // Hears of the table in force.
  std::function<void()> onPays;

 protected:
  void ShowPays() override;

 private:
  bool _isQueenUp = true;
};

}  // namespace dealer
