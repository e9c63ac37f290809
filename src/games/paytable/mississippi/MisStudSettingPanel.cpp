#include "games/paytable/mississippi/MisStudSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace paytable {

MisStudSettingPanel::MisStudSettingPanel() {
  AddTab("TABLE", {ShowCardAfterFold(), Jackpot(), AutoRebetOption(), Hints()});
  AddTab("SIDE BETS",
         {{.text = "All or Nothing",
           .key = PlayerPrefKey::MisStudAllOrNothingOption,
           .value = &_enableAllOrNothing,
           .isOffered = [this] { return Variant() == MisStudGameVariant::FlushRush; }},
          ThreeCardBet(),
          SixCardBet()},
         {SixCardPays()});
}

}  // namespace paytable
