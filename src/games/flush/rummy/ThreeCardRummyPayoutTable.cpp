#include "games/flush/rummy/ThreeCardRummyPayoutTable.h"

#include "cards/CardHandRank.h"

namespace flush {

using Rows = std::vector<PayoutGroup::Row>;
using Rules = ThreeCardRummyRules;

static Rows RaiseRows() {
  Rows rows;
  for (const auto& [name, points] : {std::pair("0 point", 0), {"1 to 5 points", 1}, {"6 points or more", 6}})
    rows.emplace_back(name, Rules::GetPayOutRaise(points), Rules::GetPayOutRaise(points));
  return rows;
}

static Rows BonusRows() {
  using enum ThreeCardRummyBonusBetWinType;
  Rows rows;
  for (const auto& [name, type] : {std::pair("Suited A23", SuitedA23),
                                   {"0 point", Point0},
                                   {"1 to 6 points", Point16},
                                   {"7 to 10 points", Point7_10},
                                   {"11 to 12 points", Point11_12}})
    rows.emplace_back(name, type, Rules::GetPayOutBonus(type));
  rows.emplace_back("13 to 30 points", Lose, "lose");
  return rows;
}

static Rows PairPlusRows() {
  Rows rows;
  for (const auto& [name, rank] : {std::pair("Straight flush", ThreeCardHandRank::STRAIGHT_FLUSH_RANK),
                                   {"Three of a kind", ThreeCardHandRank::THREE_OF_KIND_RANK},
                                   {"Straight", ThreeCardHandRank::STRAIGHT_RANK},
                                   {"Flush", ThreeCardHandRank::FLUSH_RANK},
                                   {"Pair", ThreeCardHandRank::ONE_PAIR_RANK}})
    rows.emplace_back(name, rank, Rules::GetPayOutPairPlus(rank));
  rows.emplace_back("No pair", PayoutGroup::kLost, "lose");
  return rows;
}

ThreeCardRummyPayoutTable::ThreeCardRummyPayoutTable()
    : SixCardBonusPayoutPanel("", nullptr),
      // The last one comes first.
      _pairPlus(this, "PAIR PLUS", PairPlusRows(), true),
      _bonus(this, "BONUS", BonusRows(), true),
      _raise(this, "RAISE", RaiseRows(), true) {}

}  // namespace flush
