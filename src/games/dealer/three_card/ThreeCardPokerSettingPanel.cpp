#include "games/dealer/three_card/ThreeCardPokerSettingPanel.h"

#include "values/MessengerDefine.h"
#include "values/PlayerPrefKey.h"

namespace dealer {

ThreeCardPokerSettingPanel::ThreeCardPokerSettingPanel() {
  const auto isHoldem = [this] { return IsHoldem(); };
  const auto isOther = [this] { return !IsHoldem(); };
  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption()});
  PayTableCards::Choice pairPlus = ThreeCardPays();
  pairPlus.heading = "Pair Plus pays";
  pairPlus.isOffered = isOther;
  AddTab("SIDE BETS",
         {{.text = "Pair Plus",
           .key = PlayerPrefKey::ThreeCardPokerPairPlusOption,
           .value = &_isPairPlus,
           .isOffered = isOther},
          {.text = "Pair Suited",
           .key = PlayerPrefKey::ThreeCardPokerPairSuitedOption,
           .value = &_enablePairSuited,
           .isOffered = isHoldem},
          {.text = "Straight Up",
           .key = PlayerPrefKey::ThreeCardPokerStraightUpOption,
           .value = &_enableStraightUp,
           .isOffered = isHoldem},
          SixCardBet()},
         {pairPlus, SixCardPays()});
}

}  // namespace dealer
