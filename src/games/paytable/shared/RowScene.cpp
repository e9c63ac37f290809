#include "games/paytable/shared/RowScene.h"

#include "cards/HandText.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

RoundResult RowScene::Paid(const std::vector<ChipSpot*>& spots, int factor) const {
  RoundResult told{.outcome = factor > 0    ? CardHandCompareResult::Win
                              : factor == 0 ? CardHandCompareResult::Draw
                                            : CardHandCompareResult::Lose};
  for (ChipSpot* spot : spots) {
    const Decimal& bet = spot->total;
    if (bet > 0) told.bets.push_back({spot, bet * std::max(factor, 0), bet * (factor + 1)});
  }
  if (HasSeveralSideBets()) told.stay = 0.7f;
  return told;
}

// ---- side bets

// What lost has no hand to show where others are waiting.
bool RowScene::ShowsHand(const SideBetResult& result) const {
  return result.Payout > 0 || !HasSeveralSideBets();
}

Task RowScene::AnimHandBet(ChipSpot* spot, SideBetResult result, bool isThreeCard) {
  SideBetShow show{
      .spot = spot, .back = result.Credit(), .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, !isThreeCard)};
  co_await AnimSideBet(show);
}

Task RowScene::AnimThreeCardResult(ChipSpot* spot, ThreeCardBetResult result, ThreeCardBonusPayoutTable* pays) {
  if (spot->total <= 0) co_return;
  if (ShowsHand(result)) {
    // A lost bet shows all three, so that one sees which they are.
    const CardList making = result.Payout > 0
                                ? ThreeCardPokerHandRanker::GetHighestCards(result.Hand._listCard, result.Hand)
                                : result.Hand._listCard;
    co_await _cardController->Light(CardUtils::GetListIdFromListCard(making), result.Payout > 0);
    pays->HightLightThreeCard(result.Hand);
  }
  co_await AnimHandBet(spot, result, true);
  pays->ResetHightLight();
  _cardController->ResetHightLight();
}

Task RowScene::AnimSixCardResult(ChipSpot* spot, SixCardBonusResult result, ThreeCardBonusPayoutTable* pays,
                                 bool isDealt) {
  if (spot->total <= 0) co_return;
  if (isDealt) co_await _cardController->Add(result.SixCardId);
  co_await _cardController->LightHand(result.Hand, result.Payout > 0);
  pays->HightLightSixCard(result.Hand, result.Payout > 0);
  co_await AnimHandBet(spot, result);
  pays->ResetHightLight();
}

}  // namespace paytable
