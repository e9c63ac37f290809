#include "games/paytable/shared/RowScene.h"

#include "cards/HandText.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/ThreeCardBonusPayoutTable.h"
#include "table/scene/BettingSteps.h"

namespace paytable {

void RowScene::Start() {
  BaseGameScene::Start();
  Run(AnimateFirstStart(_settings, [this] { _steps->Begin(); }));
}

ChipSpot* RowScene::SpotOf(size_t bet) const {
  return (*_steps)[bet].spots[0];
}

const Decimal& RowScene::StakeOn(size_t bet) const {
  return (*_steps)[bet].amount;
}

Task RowScene::AnimThreeCardResult(ChipSpot* spot, ThreeCardBetResult result, ThreeCardBonusPayoutTable* pays) {
  if (spot->total <= 0) co_return;
  const CardList making = ThreeCardPokerHandRanker::GetHighestCards(result.Hand._listCard, result.Hand);
  co_await _cardController->Light(CardUtils::GetListIdFromListCard(making), result.Payout > 0);
  pays->HightLightThreeCard(result.Hand);
  co_await Seconds(0.5f * _speed);
  SideBetShow show{.spot = spot,
                   .back = result.Credit(),
                   .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, false),
                   .winText = "Three Card win",
                   .loseText = "No three card bonus win"};
  co_await AnimSideBet(show);
  pays->ResetHightLight();
  _cardController->ResetHightLight();
}

Task RowScene::AnimSixCardResult(ChipSpot* spot, SixCardBonusResult result, ThreeCardBonusPayoutTable* pays,
                                 bool isDealt) {
  if (spot->total <= 0) co_return;
  if (isDealt) co_await _cardController->Add(result.SixCardId);
  co_await _cardController->LightHand(result.Hand, result.Payout > 0);
  pays->HightLightSixCard(result.Hand, result.Payout > 0);
  co_await Seconds(0.75f * _speed);
  SideBetShow show{.spot = spot,
                   .back = result.Credit(),
                   .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, true),
                   .winText = "Six Card win",
                   .loseText = "No six card bonus win"};
  co_await AnimSideBet(show);
  pays->ResetHightLight();
}

}  // namespace paytable
