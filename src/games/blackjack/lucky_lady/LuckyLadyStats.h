// What the Lucky Lady table counts beyond its neighbours: the kinds of twenty that its side bet pays.
#pragma once

#include "games/blackjack/shared/BlackjackStats.h"

namespace blackjack::lucky_lady {

class LuckyLadyStats : public BlackjackStats {
 public:
  StatCount _qHeartDealerBJ{this, "_qHeartDealerBJ", StatWrite::OnSave, StatReset::Kept};
  StatCount _qHeart{this, "_qHeart", StatWrite::OnSave, StatReset::Kept};
  StatCount _match20{this, "_match20", StatWrite::OnSave, StatReset::Kept};
  StatCount _suit20{this, "_suit20", StatWrite::OnSave, StatReset::Kept};
  StatCount _unsuit20{this, "_unsuit20", StatWrite::OnSave, StatReset::Kept};

  void ReportQheartDealerBJ() { _qHeartDealerBJ.Add(); }
  void ReportQheart() { _qHeart.Add(); }
  void ReportMatch20() { _match20.Add(); }
  void ReportSuit20() { _suit20.Add(); }
  void ReportUnSuit20() { _unsuit20.Add(); }
  int GetQheartDealerBJCount() const { return _qHeartDealerBJ; }
  int GetQheartCount() const { return _qHeart; }
  int GetMatch20Count() const { return _match20; }
  int GetSuit20Count() const { return _suit20; }
  int GetUnSuit20Count() const { return _unsuit20; }

  void AddRows(StatPage& page) const override {
    page.Share("Blackjack: ", GetBlackjackCount());
    page.Share("Busted: ", GetBusted());
    page.Share("Surrender: ", GetSurrenderCount());
    page.Share("Queens of hearts & dealer BJ", GetQheartDealerBJCount());
    page.Share("Queens of hearts", GetQheartCount());
    page.Share("Matched 20", GetMatch20Count());
    page.Share("Suited 20", GetSuit20Count());
    page.Share("Unsuited 20", GetUnSuit20Count());
  }
};

}  // namespace blackjack::lucky_lady
