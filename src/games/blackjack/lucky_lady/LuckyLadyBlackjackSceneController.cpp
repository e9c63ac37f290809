#include "games/blackjack/lucky_lady/LuckyLadyBlackjackSceneController.h"

#include "games/blackjack/lucky_lady/LuckyLadyStats.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "stats/records/StatController.h"

namespace blackjack::lucky_lady {

BlackjackStats& LuckyLadyBlackjackSceneController::Statistics() const {
  return StatController::Record<BlackjackStats>(GameType::BLACKJACK);
}

BlackjackStats& LuckyLadyBlackjackSceneController::SurrenderStatistics() const {
  return StatController::Record<LuckyLadyStats>();
}

LuckyLadyBlackjackSceneController::BetText LuckyLadyBlackjackSceneController::TextOf(const FamilyBetResult& bet) const {
  BetText text = HandsTable::TextOf(bet);
  if (bet.winType == static_cast<int>(LuckyLadyWinType::Q_HEART_DEALER_BJ)) text.bet = "against a Blackjack";
  return text;
}

void LuckyLadyBlackjackSceneController::MarkPays(const FamilyBetResult& bet) {
  _payoutPanel->HightLight(static_cast<LuckyLadyWinType>(bet.winType));
  StatController::Record().ReportBiggestWin(bet.WinMoney);
}

bool LuckyLadyBlackjackSceneController::AreSideBetsLate(const std::vector<FamilyBetResult>& bets) const {
  return bets[0].BetMoney > 0 && bets[0].winType <= static_cast<int>(LuckyLadyWinType::Q_HEART);
}

}  // namespace blackjack::lucky_lady
