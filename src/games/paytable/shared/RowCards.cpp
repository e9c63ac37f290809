#include "games/paytable/shared/RowCards.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

namespace paytable {

static constexpr float kBetweenTurns = 0.15f, kBetweenLights = 0.1f;

RowCards::Ids RowCards::Between(int from, int to) {
  Ids places;
  for (; from < to; ++from) places.push_back(from);
  return places;
}

BaseCardController::Cards RowCards::At(const Ids& which) const {
  Cards cards;
  for (const int place : which) cards.push_back(_listUserCard.at(place));
  return cards;
}

Task RowCards::Deal(Ids ids, Ids open) {
  _listUserCard.clear();
  for (const int id : ids) PrepareCard(id, &_listUserCard);
  co_await DealCards(_listUserCard, row, _timeCardMove / 2);
  co_await Seconds(_timeCardMove / 2 * _speed);
  co_await Turn(open);
}

Task RowCards::Add(int id) {
  const Place place = row.at(_listUserCard.size());
  CardView* card = PrepareCard(id, &_listUserCard);
  MoveCardToPos(card, place);
  co_await Seconds(1.2f * _timeCardMove * _speed);
  card->AnimFlipCard();
  co_await Seconds(0.3f * _speed);
}

Task RowCards::Turn(Ids which) {
  const Cards turned = At(which);
  for (CardView* card : turned) card->DoNormalEffect(true);
  co_await FlipCards(turned, kBetweenTurns);
  while (std::ranges::any_of(turned, &CardView::IsCardBack)) co_await NextFrame();
}

Task RowCards::TurnRest() {
  Ids hidden;
  for (int i = 0; i < static_cast<int>(_listUserCard.size()); ++i) {
    if (_listUserCard[i]->IsCardBack()) hidden.push_back(i);
  }
  return Turn(hidden);
}

void RowCards::Frame(const Ids& which) {
  for (CardView* card : _listUserCard) {
    if (card->IsCardBack()) card->DoNormalEffect(true);
  }
  for (CardView* card : At(which)) card->DoHightLightEffect(true);
}

BaseCardController::Cards RowCards::Seen() const {
  Cards seen;
  std::ranges::copy_if(_listUserCard, std::back_inserter(seen), [](CardView* card) { return !card->IsCardBack(); });
  return seen;
}

Task RowCards::Light(Ids making, bool isWin) {
  return AnimShowHighestCardFromListID(std::move(making), isWin, Seen(), false, kBetweenLights);
}

void RowCards::Darken(const Ids& except) {
  for (CardView* card : Seen()) {
    if (CardUtils::ContainCardID(card->ID(), except)) {
      card->DoNormalEffect(true);
    } else {
      card->DoBlackoutEffect(true);
    }
  }
}

Task RowCards::LightHand(CardHand hand, bool isWin, bool isOwn) {
  if (isOwn) UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, game);
  return Light(CardUtils::GetListIdFromListCard(CardHandRanker::GetHighestCards(hand._listCard, hand)), isWin);
}

}  // namespace paytable
