#include "games/flush/rummy/ThreeCardRummyClient.h"

#include "cards/HandText.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "games/flush/rummy/PointsLabel.h"
#include "games/flush/rummy/ThreeCardRummyPayoutTable.h"
#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/settings/BaseSettingPanel.h"

namespace flush {

// ---- the deal

Task ThreeCardRummyClient::AnimStartGame(ThreeCardRummyStart start) {
  // By ThreeCardRummyBonusBetWinType.
  static constexpr const char* kBonusHands[] = {
      "Suited A23", "0 points", "1 to 6 points", "7 to 10 points", "11 to 12 points", "13 to 30 points", ""};
  BeginRound(start.Credit());
  co_await _cardController->Deal(start.deal.user, start.deal.dealer);
  co_await Seconds(0.2f * _speed);
  co_await AnimPairPlus(start.pairPlus);
  _userPoints->Show(start.points);
  co_await Seconds(0.2f * _speed);
  BetShow bonus{.spot = SpotOf(kBonus),
                .row = _payoutTable->GetItemBonus(start.bonus.WinType),
                .hand = kBonusHands[static_cast<size_t>(start.bonus.WinType)]};
  co_await AnimBet(start.bonus.Credit(), bonus);
  AskForPlay(1);
}

// Meanwhile the name of the hand stands where the points will.
Task ThreeCardRummyClient::AnimPairPlus(SideBetResult result) {
  if (Amount(kPairPlus) <= 0) co_return;
  const auto making = ThreeCardPokerHandRanker::GetHighestCards(result.Hand._listCard, result.Hand);
  co_await _cardController->ShowUserHand(CardUtils::GetListIdFromListCard(making), _cardController->user.cards);
  _userHandRankItem->ShowPokerHandRank(result.Hand, GameType::THREE_CARD_RUMMY, true, true);
  co_await Seconds(0.2f * _speed);
  BetShow show{.spot = SpotOf(kPairPlus),
               .row = _payoutTable->GetItemThreeCardPairPlus(result.Hand.HandRank),
               .hand = Utility::GetRankStringFromInt(result.Hand.HandRank, false)};
  co_await AnimBet(result.Credit(), show);
  _userHandRankItem->Dissmiss();
  _cardController->ResetHightLight();
}

// ---- the end

Task ThreeCardRummyClient::AnimEndGame(ThreeCardRummyEnd end) {
  if (end.isRaise) {
    co_await AnimShowdown(end.round);
  } else {
    co_await AnimFold(end.round);
  }
  _userPoints->Dismiss();
  _dealerPoints->Dismiss();
  _cardController->ResetHightLight();
  BetShow sixCard{.spot = SpotOf(kSixCard), .row = _payoutTable->GetItemSixCard(end.sixCard.Hand.HandRank)};
  co_await AnimHandBet(end.sixCard, DealerCards::Join(_cardController->user, _cardController->dealer), sixCard);
  co_await AnimRestart();
}

Task ThreeCardRummyClient::AnimShowdown(ThreeCardRummyResult round) {
  co_await Seconds(0.3f * _speed);
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  _dealerPoints->Show(round.dealerPoint);
  co_await AnimWinJackpotPoker();
  co_await Seconds(0.8f * _speed);
  RoundResult told = Told(round.ante, round.raise);
  if (!round.isDealerQualified) told.text = "Dealer not qualified";
  // Only a raise that won was paid by it.
  if (round.raise.win > 0) _payoutTable->MarkItem(_payoutTable->GetItemRaise(round.userPoint), true);
  co_await AnimResult(told);
}

Task ThreeCardRummyClient::AnimFold(ThreeCardRummyResult round) {
  BookFold();
  _userPoints->Dismiss();
  co_await GiveUp();
  const bool areCardsNeeded = Amount(kSixCard) > 0 || _server->GetPokerJackpotType() != PokerJackpotType::None;
  if (!areCardsNeeded && !_settings->EnableShowCardAfterFold()) co_return;
  co_await _cardController->dealer.Flip();
  co_await Seconds(0.3f * _speed);
  _dealerPoints->Show(round.dealerPoint);
  co_await Seconds(0.7f * _speed);
  co_await AnimWinJackpotPoker();
}

}  // namespace flush
