// The counts of the training mode: of this visit to the table, or of all times.
#pragma once

#include "games/pai_gow/PaiGowPokerStatsController.h"
#include "table/panels/StatRows.h"

namespace pai_gow {

class PaiGowPokerStatPanel : public Component {
 public:
  static PaiGowPokerStatPanel* Make(const PaiGowPokerStatsController* stats);
  void Show();

 private:
  void Layout();
  void UpdateData();

  const PaiGowPokerStatsController* _statController = nullptr;
  StatRows* _statResult = nullptr;
  Label* _moneyLostText = nullptr;
  bool _isAllTime = false;
};

}  // namespace pai_gow
