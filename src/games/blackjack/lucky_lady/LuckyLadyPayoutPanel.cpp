#include "games/blackjack/lucky_lady/LuckyLadyPayoutPanel.h"

#include "games/blackjack/lucky_lady/LuckyLadyStats.h"
#include "stats/records/StatController.h"

namespace blackjack::lucky_lady {

void LuckyLadyPayoutPanel::HightLight(LuckyLadyWinType winType) {
  auto& statistics = StatController::Record<LuckyLadyStats>();
  switch (winType) {
    case LuckyLadyWinType::Q_HEART_DEALER_BJ:
      statistics.ReportQheartDealerBJ();
      break;
    case LuckyLadyWinType::Q_HEART:
      statistics.ReportQheart();
      break;
    case LuckyLadyWinType::MATCH_20:
      statistics.ReportMatch20();
      break;
    case LuckyLadyWinType::SUITED_20:
      statistics.ReportSuit20();
      break;
    case LuckyLadyWinType::UNSUITED_20:
      statistics.ReportUnSuit20();
      break;
    case LuckyLadyWinType::NONE:
      break;
  }
  HightlightItem(_luckyLady.Of(winType), winType != LuckyLadyWinType::NONE, true);
}

}  // namespace blackjack::lucky_lady
