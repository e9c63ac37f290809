// What Omaha counts beyond its neighbours: pots won with a low hand.
#pragma once

#include "games/seats/shared/SeatsStats.h"

namespace seats::omaha {

class OmahaStats : public SeatsStats {
 public:
  StatCount _totalLowHand{this, "_totalLowHand", StatWrite::OnSave};

  void ReportLowHand() { _totalLowHand.Add(); }
  int GetLowHandCount() const { return _totalLowHand; }

 protected:
  void AddMoreRows(StatPage& page) const override {
    page.Share("Low hands: ", GetLowHandCount());
    page.hasLowestHand = true;
  }
};

}  // namespace seats::omaha
