#include "games/paytable/mississippi/MisStudSettingPanel.h"

#include "values/PlayerPrefKey.h"

namespace paytable {

MisStudSettingPanel::MisStudSettingPanel() {
  Option hints = Hints();
  hints.changed = [this] { onHints(); };
  AddTab("TABLE", {ShowCardAfterFold(), Jackpot(), AutoRebetOption(), hints});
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
