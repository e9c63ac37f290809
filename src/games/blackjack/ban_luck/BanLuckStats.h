// What Chinese Blackjack counts beyond the common figures: the special hands of the player.
#pragma once

#include "cards/BanLuckHandInfo.h"
#include "stats/records/BaseStatReporter.h"

namespace ban_luck {

class BanLuckStats : public BaseStatReporter {
 public:
  StatCount _totalBanLuck{this, "_totalBanLuck", StatWrite::OnSave};
  StatCount _totalBanBan{this, "_totalBanBan", StatWrite::OnSave};
  StatCount _totalFiveDragon{this, "_totalFiveDragon", StatWrite::OnSave};
  StatCount _totalBusted{this, "_totalBusted", StatWrite::OnSave};

  void ReportBanLuck() { _totalBanLuck.Add(); }
  void ReportBanBan() { _totalBanBan.Add(); }
  void ReportFiveDragon() { _totalFiveDragon.Add(); }
  void ReportBusted() { _totalBusted.Add(); }
  int GetBanLuckCount() const { return _totalBanLuck; }
  int GetBanBanCount() const { return _totalBanBan; }
  int GetFiveDragon() const { return _totalFiveDragon; }
  int GetBusted() const { return _totalBusted; }

  // And tells what it's called.
  std::string ReportHand(const BanLuckHandInfo& hand) {
    using enum BLHandRank;
    if (hand.HandRank == Bust) return ReportBusted(), "Busted";
    if (hand.HandRank == FiveDragon) return ReportFiveDragon(), "Five Dragon";
    if (hand.HandRank == BanLuck) return ReportBanLuck(), "Ban Luck";
    if (hand.HandRank == BanBan) return ReportBanBan(), "Ban Ban";
    return hand.HandRank == FreeHand ? "Free Hand" : std::to_string(hand.point);
  }

  void AddRows(StatPage& page) const override {
    if (page.isEdition) page.Share("Busted: ", GetBusted());
    page.Share("Ban Luck: ", GetBanLuckCount());
    page.Share("Ban Ban: ", GetBanBanCount());
    page.Share("Five Dragon: ", GetFiveDragon());
    if (!page.isEdition) page.Share("Busted: ", GetBusted());
  }
};

}  // namespace ban_luck
