#include "games/flush/nine_card/NineCardFortuneFlushPayoutTable.h"

#include "games/flush/nine_card/NineCardFortuneFlushRules.h"
#include "games/flush/shared/LengthRows.h"

namespace flush {

using Rules = NineCardFortuneFlushRules;

NineCardFortuneFlushPayoutTable::NineCardFortuneFlushPayoutTable()
    : _nineCards(this, "9 CARDS", {{"4 cards or more", 4, 1}, {"3 cards", 3, "push"}}),
      _first3(this, "FIRST 3", LengthRows(Rules::GetPayOutFirst3, 3)),
      _player6(this, "PLAYER 6",
               {{"4 cards or more", 4, Rules::GetPayOutPlayer6(4)}, {"3 cards", 3, Rules::GetPayOutPlayer6(3)}}),
      _bonus9(this, "9-CARD BONUS", LengthRows(Rules::GetPayOutBonus9, 9)) {}

}  // namespace flush
