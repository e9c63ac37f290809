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
  static std::vector<PayoutGroup::Row> Rows() {
    using enum PokerWarPerfectMatchType;
    static constexpr std::pair<const char*, PokerWarPerfectMatchType> kMatches[] = {
        {"Both identical", PerfectBothCard},
        {"Both of the rank", BothCard},
        {"One identical", PerfectOneCard},
        {"One of the rank", OneCard},
    };
    std::vector<PayoutGroup::Row> rows;
    for (const auto& [name, type] : kMatches) rows.emplace_back(name, type, PokerWarRules::GetPerfectMatchPayout(type));
    rows.emplace_back("No match", NoMatch, "lose");
    return rows;
  }

  PayoutGroup _perfectMatch{this, "PERFECT MATCH", Rows()};
};

}  // namespace dealer
