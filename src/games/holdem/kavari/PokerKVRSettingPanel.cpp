#include "games/holdem/kavari/PokerKVRSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace kavari {

PokerKVRSettingPanel::PokerKVRSettingPanel() {
  Option hints = Hints();
  hints.isOffered = [] { return !Utility::IsAllInOneApp(); };  // only the edition of this game has them
  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption(), hints});
  AddTab("SIDE BETS",
         {{"Bonus", PlayerPrefKey::KvrBonusBetOption, &_enableBonusBet},
          {"C5", PlayerPrefKey::KvrC5BetOption, &_enableC5Bet},
          SixCardBet()},
         {SixCardPays()});
}

}  // namespace kavari
