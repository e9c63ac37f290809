// A poker pay table that ends with the six-card bonus. What it pays is the player's choice in the settings.
#pragma once

#include "cards/CardHand.h"
#include "table/panels/PokerPayOutPanelController.h"

class SixCardBonusPayoutPanel : public PokerPayOutPanelController {
 public:
  using PokerPayOutPanelController::PokerPayOutPanelController;

  PayoutTableItem* GetItemSixCard(int hand) const;
  virtual void HightLightSixCard(const CardHand& hand, bool isWin) { MarkItem(GetItemSixCard(hand.HandRank), isWin); }
  // By the category of the hand.
  void UpdatePayoutSixCard(const std::map<int, int>& payouts) { _sixCard.UpdatePayouts(payouts); }

 protected:
  static const std::vector<PayoutGroup::Row> kSixCardRows;
  PayoutGroup _sixCard{this, "SIX CARD", kSixCardRows};
};
