// The pay table of the side bets that the blackjack tables share.
#pragma once

#include "games/blackjack/shared/rules/SideBets.h"
#include "table/panels/PayoutPanelController.h"

namespace blackjack {

class BlackjackPayoutPanelController : public PayoutPanelController {
 public:
  PayoutTableItem* GetItemHot3(BlackjackHot3WinType winType) const { return _hot3.Of(winType); }
  PayoutTableItem* GetItemMatchDealer(BlackjackMatchTheDealerKind matchKind) const { return _match.Of(matchKind); }
  PayoutTableItem* GetItem213(Blackjack213WinType winType) const { return _213.Of(winType); }
  PayoutTableItem* GetItemAnyPair(BlackjackAnyPairWinType winType) const { return _anyPair.Of(winType); }
  // By the number of the dealer's cards.
  PayoutTableItem* GetItemBonus16(int count) const { return _bonus16.Of(std::clamp(count, 1, 6)); }

  // Marks the row of a bet: `winType` is the value of its enumeration, or the number of cards for Bonus 16. The rows
  // of other bets keep their marks.
  void ShowHightLightSideBet(Spanish21BetingPhase bettingPhase, int winType, bool isWin);

  // Brings the rows of a bet into view.
  void ScrollToBet(Spanish21BetingPhase bettingPhase) { ScrollToItem(ItemOf(bettingPhase, 0)); }

  // For tables without it.
  void HideBonus16() { _bonus16.SetShown(false); }

  // The pay tables that the player has chosen.
  void ShowPays(const PayTableChoice& chosen);

 protected:
  // Rows of the bets that a derived table adds.
  virtual PayoutTableItem* GetItemOtherSideBet(Spanish21BetingPhase, int) const { return nullptr; }

  PayoutTableItem* ItemOf(Spanish21BetingPhase bettingPhase, int winType) const;

  using Rows = std::vector<PayoutGroup::Row>;
  static const Rows kBonus16Rows, kHot3Rows, kMatchRows, k213Rows, kAnyPairRows;
  PayoutGroup _bonus16{this, "BONUS 16", kBonus16Rows};
  PayoutGroup _hot3{this, "HOT 3", kHot3Rows};
  PayoutGroup _match{this, "MATCH THE DEALER", kMatchRows};
  PayoutGroup _213{this, "21+3", k213Rows};
  PayoutGroup _anyPair{this, "ANY PAIR", kAnyPairRows};
};

}  // namespace blackjack
