#include "games/kavari/PokerKVRSettingPanel.h"

#include "app/values/PlayerPrefKey.h"

PokerKVRSettingPanel::PokerKVRSettingPanel() {
  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption(), Hints()});
  AddTab("SIDE BETS",
         {{"Bonus bet", PlayerPrefKey::KvrBonusBetOption, &_enableBonusBet},
          {"C5 bet", PlayerPrefKey::KvrC5BetOption, &_enableC5Bet},
          SixCardBet()},
         {SixCardPays()});
}
