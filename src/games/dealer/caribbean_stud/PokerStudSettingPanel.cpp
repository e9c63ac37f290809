#include "games/dealer/caribbean_stud/PokerStudSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace dealer {

PokerStudSettingPanel::PokerStudSettingPanel() {
  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption()});
  AddTab("SIDE BETS", {SixCardBet(), {"Power Play", PlayerPrefKey::CaribbeanStudPowerPlayOption, &_enablePowerPlay}},
         {SixCardPays()});
}

}  // namespace dealer
