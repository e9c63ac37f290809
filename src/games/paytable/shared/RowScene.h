// The flow that the tables with one row of cards share: the opening, and the side bets after a round.
#pragma once

#include "games/paytable/shared/RowCards.h"
#include "table/rules/PokerSideBets.h"
#include "table/scene/BaseGameScene.h"

class ThreeCardBonusPayoutTable;

namespace paytable {

class RowScene : public BaseGameScene {
 public:
  void Start() override;

  // Wired by the layout.
  RowCards* _cardController = nullptr;
  BaseSettingPanel* _settings = nullptr;

 protected:
  ChipSpot* SpotOf(size_t bet) const;
  const Decimal& StakeOn(size_t bet) const;

  // A bet on some of the cards; without a stake nothing happens.
  Task AnimThreeCardResult(ChipSpot* spot, ThreeCardBetResult result, ThreeCardBonusPayoutTable* pays);
  // `isDealt`: the sixth card comes for this bet.
  Task AnimSixCardResult(ChipSpot* spot, SixCardBonusResult result, ThreeCardBonusPayoutTable* pays, bool isDealt);
};

}  // namespace paytable
