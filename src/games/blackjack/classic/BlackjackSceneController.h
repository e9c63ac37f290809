// The flow of the Blackjack table, which is that of the family, with the options and the pay table of its side bets.
#pragma once

#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsTable.h"
#include "games/blackjack/shared/Spanish21SettingPanel.h"

namespace blackjack::classic {

class BlackjackSceneController : public HandsTable {
 public:
  // Wired by the layout.
  Spanish21SettingPanel* _settingPanel = nullptr;
  BlackjackPayoutPanelController* _payoutPanel = nullptr;

 protected:
  BlackjackStats& Statistics() const override;
  bool WillAlwaysShowDealerCard() const override { return _settingPanel->EnableAlwayShowDealerCard(); }
  bool AreHandsCounted() const override { return true; }
  void MarkPays(const FamilyBetResult& bet) override {
    _payoutPanel->ShowHightLightSideBet(bet.phase, bet.winType, bet.WinMoney > 0);
  }
  void ResetPays() override { _payoutPanel->ResetHightLight(); }
};

}  // namespace blackjack::classic
