// The pay table of the Lucky Lady bet. It counts the wins as it marks them.
#pragma once

#include "games/blackjack/lucky_lady/LuckyLadyRules.h"
#include "table/panels/PayoutPanelController.h"

namespace blackjack::lucky_lady {

class LuckyLadyPayoutPanel : public PayoutPanelController {
 public:
  void HightLight(LuckyLadyWinType winType);

 private:
  PayoutGroup _luckyLady{this,
                         "LUCKY LADY",
                         {{"Two Q♥ vs BJ", LuckyLadyWinType::Q_HEART_DEALER_BJ, kPays[0]},
                          {"Two Q♥", LuckyLadyWinType::Q_HEART, kPays[1]},
                          {"Matched 20", LuckyLadyWinType::MATCH_20, kPays[2]},
                          {"Suited 20", LuckyLadyWinType::SUITED_20, kPays[3]},
                          {"Unsuited 20", LuckyLadyWinType::UNSUITED_20, kPays[4]},
                          {"Other cards", LuckyLadyWinType::NONE, "lose"}}};
};

}  // namespace blackjack::lucky_lady
