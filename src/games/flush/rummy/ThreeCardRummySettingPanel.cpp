#include "games/flush/rummy/ThreeCardRummySettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace flush {

ThreeCardRummySettingPanel::ThreeCardRummySettingPanel() {
  AddTab("TABLE", {ShowCardAfterFold(), Jackpot(), AutoRebetOption()});
  AddTab("SIDE BETS",
         {{"Pair Plus", PlayerPrefKey::ThreeCardRummyPairPlusOption, &_isPairPlus},
          {"Bonus", PlayerPrefKey::ThreeCardRummyBonusOption, &_isBonus},
          SixCardBet()},
         {SixCardPays()});
}

}  // namespace flush
