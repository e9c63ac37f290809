// The pay table of Poker War: Perfect Match.
#pragma once

#include "games/dealer/poker_war/PokerWarRules.h"
#include "table/panels/PayoutPanelController.h"

namespace dealer {

class PokerWarPayoutPanel : public PayoutPanelController {
 public:
  static PokerWarPayoutPanel* Make(Object* parent) { return PayoutPanelController::Make<PokerWarPayoutPanel>(parent); }

  PayoutTableItem* GetItem(PokerWarPerfectMatchType type) const { return _perfectMatch.Of(type); }

 private:
  PayoutGroup _perfectMatch{this, "PERFECT MATCH",
                            PayoutGroup::Priced({{"Both identical", PokerWarPerfectMatchType::PerfectBothCard},
                                                 {"Both of your rank", PokerWarPerfectMatchType::BothCard},
                                                 {"One identical", PokerWarPerfectMatchType::PerfectOneCard},
                                                 {"One of your rank", PokerWarPerfectMatchType::OneCard},
                                                 {"No match", PokerWarPerfectMatchType::NoMatch, "lose"}},
                                                PokerWarRules::GetPerfectMatchPayout)};
};

}  // namespace dealer
