// A poker pay table with the six-card bonus and the three-card side bet.
#pragma once

#include "table/panels/SixCardBonusPayoutPanel.h"

class ThreeCardBonusPayoutTable : public SixCardBonusPayoutPanel {
 public:
  using SixCardBonusPayoutPanel::SixCardBonusPayoutPanel;

  // None below a pair.
  PayoutTableItem* GetItemThreeCard(int hand) const { return _threeCard.At(hand); }
  void HightLightThreeCard(const CardHand& hand);
  // By the category of the three-card hand.
  void UpdatePayOutThreeCard(const std::map<int, int>& payouts) { _threeCard.UpdatePayouts(payouts); }

 protected:
  static const std::vector<PayoutGroup::Row> kThreeCardRows;
  PayoutGroup _threeCard{this, "THREE CARD", kThreeCardRows};
};
