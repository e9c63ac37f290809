// What the tables share where cards are turned bet by bet: the opening, what the pay table brings each bet, a fold, and
// the side bets on a hand.
#pragma once

#include "games/paytable/shared/RowCards.h"
#include "table/rules/PokerSideBets.h"
#include "table/scene/BaseGameScene.h"

class ThreeCardBonusPayoutTable;

namespace paytable {

class RowScene : public BaseGameScene {
 public:
  // Wired by the layout.
  RowCards* _cardController = nullptr;

 protected:
  // These bets are paid `factor` to 1; 0 returns them, and below that they are lost. Where side bets are still to be
  // told, that takes less time.
  RoundResult Paid(const std::vector<ChipSpot*>& spots, int factor) const;

  bool ShowsHand(const SideBetResult& result) const;
  // A side bet on a hand, whose cards and row of the pay table are lit already.
  Task AnimHandBet(ChipSpot* spot, SideBetResult result, bool isThreeCard = false);
  // Without a stake nothing happens.
  Task AnimThreeCardResult(ChipSpot* spot, ThreeCardBetResult result, ThreeCardBonusPayoutTable* pays);
  // `isDealt`: the sixth card comes for this bet.
  Task AnimSixCardResult(ChipSpot* spot, SixCardBonusResult result, ThreeCardBonusPayoutTable* pays, bool isDealt);
};

}  // namespace paytable
