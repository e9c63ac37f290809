#include "games/paytable/let_it_ride/LetItRideSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace paytable {

LetItRideSettingPanel::LetItRideSettingPanel() {
  AddTab("TABLE", {Jackpot(), AutoRebetOption()});
  AddTab("SIDE BETS",
         {ThreeCardBet(), {"Five Card", PlayerPrefKey::LetItRideFiveCardOption, &_isFiveCard}, SixCardBet()},
         {ThreeCardPays(), SixCardPays()});
}

}  // namespace paytable
