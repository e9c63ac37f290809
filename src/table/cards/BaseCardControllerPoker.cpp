#include "table/cards/BaseCardControllerPoker.h"

#include "app/player/UserController.h"
#include "cards/CardUtils.h"
#include "cards/ThreeCardPokerHandRanker.h"

static constexpr float kInterval = 0.1f;  // seconds between two cards that change their look

// ---- one more card

Task BaseCardControllerPoker::AddCard(Cards* listUserCard, int id, Place pos, float durationMove) {
  for (CardView* card : *listUserCard) {
    const float x = card->Owner()->Position().x - places.xDiffMoveListCardToLeft;
    Tween::MoveX(card->Owner(), x, durationMove * _speed);
  }
  co_await Seconds(durationMove * _speed);
  CardView* card = PrepareCard(id, listUserCard);
  card->MoveToPos(pos, _timeCardMove * _speed);
  co_await Seconds(1.2f * _timeCardMove * _speed);
  card->AnimFlipCard();
}

Task BaseCardControllerPoker::AnimSixCard(Cards listDealerCard, Cards* listUserCard, int sixCardID,
                                          float durationMove) {
  co_await MoveListCardToPot(listDealerCard, false);
  co_await AddCard(listUserCard, sixCardID, extraPlaces.sixCardPos, durationMove);
  _currentSixCard = listUserCard->back();
}

Task BaseCardControllerPoker::AnimAddHigherHandRankCard(Cards* listUserCard, int newCardID, float durationMove) {
  return AddCard(listUserCard, newCardID, extraPlaces.higherHandCardPos, durationMove);
}

Task BaseCardControllerPoker::MoveSixCardToPot() {
  CardView* card = _currentSixCard;
  if (!card) co_return;
  card->MoveToPos(places.trapPos, _timeCardMove * _speed, [card] { card->Dismiss(); });
  co_await Seconds(_timeCardMove * _speed);
}

// ---- the cards that make a hand

Task BaseCardControllerPoker::Darken(Cards listCard) {
  for (CardView* card : listCard) {
    card->DoBlackoutEffect(true);
    co_await Seconds(kInterval * _speed);
  }
}

Task BaseCardControllerPoker::AnimShowHighestCardStandardPoker(CardHand handRank, bool isWin, Cards listCard,
                                                               GameType gameType) {
  co_await Darken(listCard);
  UserController::GetInstance().LogHighestHand(handRank._listCard, handRank.HandRank, gameType);
  const CardList best = CardHandRanker::GetHighestCards(handRank._listCard, handRank);
  for (CardView* card : listCard) {
    if (CardUtils::ContainCardID(card->ID(), best)) card->DoHightLightEffect(isWin);
    co_await Seconds(kInterval * _speed);
  }
}

Task BaseCardControllerPoker::ShowHighestCardSixCard(CardHand playerHand, bool isWin, Cards* listCard) {
  if (listCard->size() <= 5 && _currentSixCard) listCard->push_back(_currentSixCard);
  return AnimShowHighestCardStandardPoker(std::move(playerHand), isWin, *listCard, Utility::GetCurrentGameType());
}

Task BaseCardControllerPoker::AnimShowHighestThreeCard(CardHand threeCardHand, bool isWin, Cards listAllCard,
                                                       Cards listThreeCard) {
  co_await Darken(listAllCard);
  CardList three;
  for (const CardView* card : listThreeCard) three.push_back(card->Value());
  for (const CardPtr& best : ThreeCardPokerHandRanker::GetHighestCards(three, threeCardHand)) {
    const auto view = std::ranges::find(listThreeCard, best, &CardView::Value);
    if (view != listThreeCard.end()) (*view)->DoHightLightEffect(isWin);
    co_await Seconds(kInterval * _speed);
  }
}
