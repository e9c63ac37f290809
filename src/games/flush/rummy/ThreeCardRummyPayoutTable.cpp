#include "games/flush/rummy/ThreeCardRummyPayoutTable.h"

#include "cards/CardHandRank.h"

namespace flush {

using Rules = ThreeCardRummyRules;
using Hand = ThreeCardHandRank;
using Bonus = ThreeCardRummyBonusBetWinType;

// Found by what they pay.
static std::vector<PayoutGroup::Row> RaiseRows() {
  std::vector<PayoutGroup::Row> rows;
  for (const auto& [name, points] : {std::pair("0 points", 0), {"1 to 5 points", 1}, {"6 points or more", 6}})
    rows.emplace_back(name, Rules::GetPayOutRaise(points), Rules::GetPayOutRaise(points));
  return rows;
}

ThreeCardRummyPayoutTable::ThreeCardRummyPayoutTable()
    : SixCardBonusPayoutPanel("", nullptr),
      // The last one comes first.
      _pairPlus(this, "PAIR PLUS",
                PayoutGroup::Priced({{"Straight flush", Hand::STRAIGHT_FLUSH_RANK},
                                     {"Three of a kind", Hand::THREE_OF_KIND_RANK},
                                     {"Straight", Hand::STRAIGHT_RANK},
                                     {"Flush", Hand::FLUSH_RANK},
                                     {"Pair", Hand::ONE_PAIR_RANK},
                                     {"No pair", PayoutGroup::kLost, "lose"}},
                                    Rules::GetPayOutPairPlus),
                true),
      _bonus(this, "BONUS",
             PayoutGroup::Priced({{"Suited A23", Bonus::SuitedA23},
                                  {"0 points", Bonus::Point0},
                                  {"1 to 6 points", Bonus::Point16},
                                  {"7 to 10 points", Bonus::Point7_10},
                                  {"11 to 12 points", Bonus::Point11_12},
                                  {"13 to 30 points", Bonus::Lose, "lose"}},
                                 Rules::GetPayOutBonus),
             true),
      _raise(this, "RAISE", RaiseRows(), true) {}

}  // namespace flush
