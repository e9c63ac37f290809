#include "games/paytable/shared/RowCards.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

namespace paytable {

static constexpr float kBetweenTurns = 0.25f, kBetweenLights = 0.1f;

Task RowCards::Deal(Ids ids, int open) {
  _listUserCard.clear();
  for (const int id : ids) PrepareCard(id, &_listUserCard);
  co_await DealCards(_listUserCard, row, _timeCardMove / 2);
  co_await Seconds(_timeCardMove / 2 * _speed);
  co_await Turn(0, open);
}

Task RowCards::Add(int id) {
  const Place place = row.at(_listUserCard.size());
  CardView* card = PrepareCard(id, &_listUserCard);
  MoveCardToPos(card, place);
  co_await Seconds(1.2f * _timeCardMove * _speed);
  card->AnimFlipCard();
  co_await Seconds(0.5f * _speed);
}

Task RowCards::Turn(int from, int to) {
  for (CardView* card : Part(from, to)) card->DoNormalEffect(true);
  return FlipCards(Part(from, to), kBetweenTurns);
}

void RowCards::Frame(int from, int to) {
  for (CardView* card : Part(from, to)) card->DoHightLightEffect(true);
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

Task RowCards::LightHand(CardHand hand, bool isWin) {
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, Utility::GetCurrentGameType());
  return Light(CardUtils::GetListIdFromListCard(CardHandRanker::GetHighestCards(hand._listCard, hand)), isWin);
}

}  // namespace paytable
