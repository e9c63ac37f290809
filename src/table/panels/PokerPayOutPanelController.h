// A pay table whose first bet is on the standard hands of poker.
#pragma once

#include "table/panels/PayoutPanelController.h"

class PokerPayOutPanelController : public PayoutPanelController {
 public:
  // What a hand of this value pays, to 1. Hands that pay nothing have no row.
  using PayOf = int (*)(int handRank);
  // `pairs` are the rows of the pairs that count, the best first.
  PokerPayOutPanelController(const std::string& heading, PayOf payOf, const std::vector<PayoutGroup::Row>& pairs = {})
      : _standard(this, heading, Rows(payOf, pairs)) {}

  // Two pair or better.
  static bool IsNormalPokerHandRank(int handRank) { return handRank >= 200; }
  // The row of a lost bet for hands below `minHandAllow`. None for a hand that has no row.
  PayoutTableItem* GetItemStandardPoker(int hand, int minHandAllow) const;

 protected:
  static std::vector<PayoutGroup::Row> Rows(PayOf payOf, const std::vector<PayoutGroup::Row>& pairs = {});
  PayoutGroup _standard;
};
