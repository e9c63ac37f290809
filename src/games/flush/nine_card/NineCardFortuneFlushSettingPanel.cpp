#include "games/flush/nine_card/NineCardFortuneFlushSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace flush {

NineCardFortuneFlushSettingPanel::NineCardFortuneFlushSettingPanel() {
  AddTab("TABLE", {AutoRebetOption()});
  AddTab("SIDE BETS", {{"First 3", PlayerPrefKey::NineCardBonusSettingFirst3, &_isFirst3},
                       {"Player 6", PlayerPrefKey::NineCardBonusSettingPlayer6, &_isPlayer6},
                       {"9-Card Bonus", PlayerPrefKey::NineCardBonusSettingBonus9, &_isBonus9},
                       {"Side bets differ from the ante", PlayerPrefKey::NineCardBonusSettingDifferentBet,
                        &_isDifferentBet, false}});
}

}  // namespace flush
