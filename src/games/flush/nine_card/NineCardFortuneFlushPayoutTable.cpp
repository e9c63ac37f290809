#include "games/flush/nine_card/NineCardFortuneFlushPayoutTable.h"

#include "games/flush/nine_card/NineCardFortuneFlushRules.h"

namespace flush {

using Rules = NineCardFortuneFlushRules;

// One row for each length from `longest` on that is paid.
static std::vector<PayoutGroup::Row> ByLength(int (*payOf)(int length), int longest, const std::string& more = "") {
  std::vector<PayoutGroup::Row> rows;
  for (int length = longest; payOf(length) > 0; --length)
    rows.emplace_back(std::to_string(length) + " cards" + (length == longest ? more : ""), length, payOf(length));
  return rows;
}

NineCardFortuneFlushPayoutTable::NineCardFortuneFlushPayoutTable()
    : _nineCards(this, "9 CARDS", {{"4 cards or more", 4, 1}, {"3 cards", 3, "push"}}),
      _first3(this, "FIRST 3", ByLength(Rules::GetPayOutFirst3, 3)),
      _player6(this, "PLAYER 6", ByLength(Rules::GetPayOutPlayer6, 4, " or more")),
      _bonus9(this, "9-CARD BONUS", ByLength(Rules::GetPayOutBonus9, 9)) {}

}  // namespace flush
