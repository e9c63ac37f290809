#include "games/blackjack/caribbean/CaribbeanBlackjackClient.h"

#include "cards/CardHandRanker.h"
#include "cards/HandText.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "stats/records/StatController.h"

namespace blackjack::caribbean {

void CaribbeanBlackjackPayoutPanel::HightLight(const FamilyBetResult& bet) {
  PayoutTableItem* item = _poker.At(bet.Hand.HandRank);
  MarkItem(item ? item : _poker.Last(), item);
  if (item && bet.WinMoney == 0) item->MarkPush();
}

BlackjackStats& CaribbeanBlackjackClient::Statistics() const {
  return StatController::Record<BlackjackStats>();
}

CaribbeanBlackjackClient::BetText CaribbeanBlackjackClient::TextOf(const FamilyBetResult& bet) const {
  const std::string hand = Utility::GetRankStringFromInt(bet.Hand.HandRank, true);
  return {hand, bet.WinMoney > 0 ? "Poker win" : "Poker push", "No Poker win"};
}

Task CaribbeanBlackjackClient::ShowJackpotHand(const JackpotWin&) {
  _views.cards->HighLight(GetRound().FirstCards());
  co_await Seconds(_speed);
}

Task CaribbeanBlackjackClient::ShowSideBet(FamilyBetResult bet) {
  if (bet.BetMoney <= 0) co_return;
  const Round::Ids cards = CardHandRanker::GetHighestCards(GetRound().FirstCards(), bet.Hand);
  _views.cards->HighLight(cards);
  co_await Seconds(0.4f * _speed);
  Statistics().ReportBiggestWin(bet.WinMoney);
  co_await HandsTable::ShowSideBet(bet);
  _views.cards->UnHighLightCard();
}

}  // namespace blackjack::caribbean
