// What Three Card Blackjack counts beyond the common figures: blackjacks, and the results of the Ace Plus bet.
#pragma once

#include "cards/BlackjackHandRanker.h"
#include "games/blackjack/shared/BlackjackStats.h"

namespace blackjack::three_card {

class AcePlusStats : public BlackjackStats {
 public:
  StatCount _aaa{this, "_aaa", StatWrite::OnSave, StatReset::Kept};
  StatCount _aat{this, "_aat", StatWrite::OnSave, StatReset::Kept};
  StatCount _aax{this, "_aax", StatWrite::OnSave, StatReset::Kept};
  StatCount _att{this, "_att", StatWrite::OnSave, StatReset::Kept};
  StatCount _atx{this, "_atx", StatWrite::OnSave, StatReset::Kept};
  StatCount _axx{this, "_axx", StatWrite::OnSave, StatReset::Kept};
  StatCount _noAce{this, "_noAce", StatWrite::OnSave, StatReset::Kept};

  // And tells what it's called.
  const char* ReportAces(ThreeCardBlackjackAcePlusWinType type) {
    struct Kind {
      const char* name;
      StatCount AcePlusStats::*count;
    };
    static constexpr Kind kKinds[] = {{"AAA", &AcePlusStats::_aaa},     {"AAT", &AcePlusStats::_aat},
                                      {"AAx", &AcePlusStats::_aax},     {"ATT", &AcePlusStats::_att},
                                      {"ATx", &AcePlusStats::_atx},     {"Axx", &AcePlusStats::_axx},
                                      {"No ace", &AcePlusStats::_noAce}};
    const Kind& kind = kKinds[static_cast<size_t>(type)];
    (this->*kind.count).Add();
    return kind.name;
  }

  void AddRows(StatPage& page) const override { page.Share("Blackjack", GetBlackjackCount()); }
};

}  // namespace blackjack::three_card
