// The flow of Caribbean Blackjack: that of the family, with two hands, and a poker hand of the first cards that can win
// a bet and the jackpot.
#pragma once

#include "games/blackjack/caribbean/CaribbeanBlackjackPayoutPanel.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsTable.h"

namespace blackjack::caribbean {

class CaribbeanBlackjackClient : public HandsTable {
 public:
  // Wired by the layout.
  CaribbeanBlackjackPayoutPanel* _payoutPanel = nullptr;

 protected:
  Task ShowJackpotHand(const JackpotWin&) override;
  BlackjackStats& Statistics() const override;
  Task ShowSideBet(FamilyBetResult bet) override;
  BetText TextOf(const FamilyBetResult& bet) const override;
  void MarkPays(const FamilyBetResult& bet) override { _payoutPanel->HightLight(bet); }
  void ResetPays() override { _payoutPanel->ResetHightLight(); }
  void BookResults(const RoundEnd& end) override { BookHands(end); }
  std::vector<int> Antes() const override { return {1, 2}; }
};

}  // namespace blackjack::caribbean
