// The flow of Lucky Lady Blackjack: that of the family, with one side bet on the first two cards. With two queens of
// hearts the dealer's hand decides what the bet pays, so it's looked at first.
#pragma once

#include "games/blackjack/lucky_lady/LuckyLadyPayoutPanel.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsTable.h"

namespace blackjack::lucky_lady {

class LuckyLadyBlackjackSceneController : public HandsTable {
 public:
  // Wired by the layout.
  LuckyLadyPayoutPanel* _payoutPanel = nullptr;

 protected:
  // Naturals and busts count for Blackjack, as its hands are shown.
  BlackjackStats& Statistics() const override;
  BlackjackStats& SurrenderStatistics() const override;
  BetText TextOf(const FamilyBetResult& bet) const override;
  void MarkPays(const FamilyBetResult& bet) override;
  void ResetPays() override { _payoutPanel->ResetHightLight(); }
  bool AreSideBetsLate(const std::vector<FamilyBetResult>& bets) const override;
  bool AreHandsCounted() const override { return true; }
};

}  // namespace blackjack::lucky_lady
