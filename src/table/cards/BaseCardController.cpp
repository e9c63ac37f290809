/*
 * Moves a table's cards from dealing to clearing away: PrepareCard puts one at the hole, DealCards
 * and FlipCards bring it into play, the highlight methods mark the result, and the pot methods
 * pile the cards up and dismiss them. All cards stand in _listCard, and some also in _rows, which
 * a card leaves when it's handed out or dismissed.
 */
#include "table/cards/BaseCardController.h"

#include "app/cards/CardCreation.h"
#include "cards/CardUtils.h"

// The value multiplies durations, so a larger one makes moves and waits longer. Later cards get it
// in GetCard.
void BaseCardController::SetSpeed(float speed) {
  _speed = speed;
  for (CardView* card : _listCard) card->SetSpeed(speed);
}

// ---- cards come

CardView* BaseCardController::GetCard() {
  CardView* card = Utility::CreateCard(&_listCard, Owner(), places.holePos.scale, true, _speed, _manner);
  LeaveRows(card);
  return card;
}

void BaseCardController::LeaveRows(CardView* card) {
  for (CardRow* row : _rows) std::erase(row->cards, card);
}

void BaseCardController::MakeCardReady(CardView* card, int id) {
  card->SetID(id);
  card->PutAt(places.holePos);
}

// The card goes to the end of the caller's list, and that order decides which place DealCards
// gives it.
CardView* BaseCardController::PrepareCard(int id, Cards* listCard) {
  CardView* card = GetCard();
  MakeCardReady(card, id);
  card->WaitForDeal();
  listCard->push_back(card);
  return card;
}

void BaseCardController::MoveCardToPos(CardView* card, const Place& pos) {
  card->MoveToPos(pos, _timeCardMove * _speed, {}, Ease::Linear);
}

// The lists come by value because the coroutine still reads them after the caller has gone on.
Task BaseCardController::DealCards(Cards listCard, std::vector<Place> listPos, float interval) {
  // The shorter list ends the dealing: with three cards and two places the third stays where it
  // is.
  for (size_t i = 0; i < std::min(listCard.size(), listPos.size()); ++i) {
    MoveCardToPos(listCard[i], listPos[i]);
    // Counted from the start of a move, so the next card may set off before this one lands.
    co_await Seconds(interval * _speed);
  }
}

Task BaseCardController::FlipCards(Cards listCard, float interval) {
  for (CardView* card : listCard) {
    card->AnimFlipCard();
    co_await Seconds(Gap(interval, listCard.size()));
  }
}

// ---- cards light up

void BaseCardController::ResetHightLight() {
  for (CardView* card : _listCard) card->DoNormalEffect(true);
}

static void ShowWhetherHighest(CardView* card, const std::vector<int>& listHighestID, bool isWin) {
  if (CardUtils::ContainCardID(card->ID(), listHighestID)) {
    card->DoHightLightEffect(isWin);
  } else {
    card->DoBlackoutEffect(true);
  }
}

void BaseCardController::ShowHighestCards(const Ids& listHighestID, bool isWin, const Cards& listCard) {
  for (CardView* card : listCard) ShowWhetherHighest(card, listHighestID, isWin);
}

Task BaseCardController::AnimShowHighestCardFromListID(Ids listHighestID, bool isWin, Cards listCard,
                                                       bool willResetHightLight, float interval) {
  if (willResetHightLight) {
    for (CardView* card : listCard) card->DoNormalEffect(true);
    co_await Seconds(0.2f * _speed);
  }
  for (CardView* card : listCard) {
    ShowWhetherHighest(card, listHighestID, isWin);
    co_await Seconds(Gap(interval, 2 * listCard.size()));
  }
}

Task BaseCardController::AnimShowHighestCardFromListID(CardList listHighestCard, bool isWin, Cards listCard) {
  return AnimShowHighestCardFromListID(CardUtils::GetListIdFromListCard(listHighestCard), isWin, std::move(listCard),
                                       false, 0.15f);
}

// ---- cards go

BaseCardController::Cards BaseCardController::ShownCards() const {
  Cards shown;
  const auto isShown = [](const CardView* card) { return !card->IsFree() && card->Owner()->ActiveSelf(); };
  std::ranges::copy_if(_listCard, std::back_inserter(shown), isShown);
  return shown;
}

void BaseCardController::Dismiss(const Cards& listCard) {
  // Goes over a copy, since LeaveRows would erase from the list under the loop if a row's own
  // cards were passed.
  for (CardView* card : Cards(listCard)) {
    card->Dismiss();
    LeaveRows(card);
  }
}

Task BaseCardController::Gather(Cards listCard, float timeMove, float interval) {
  constexpr float kStep = 0.2f * kCardUnit;
  for (int i = 0; i < static_cast<int>(listCard.size()); ++i) {
    CardView* card = listCard[static_cast<size_t>(i)];
    card->Owner()->SetOrder(i);
    Place onPile = places.trapPos;
    // Each card lies one step higher than the last: the third is raised by 0.4 of a card unit.
    onPile.at.y += kStep * static_cast<float>(i);
    // The card is turned over and its effect removed only when it has arrived.
    card->MoveToPos(onPile, timeMove, [card] {
      card->SetCardBack();
      card->DoNormalEffect(true);
    });
    co_await Seconds(interval);
  }
}

Task BaseCardController::AnimMoveAllCardToPot() {
  const Cards shown = ShownCards();
  const float gap = Gap(0.5f * _timeCardMove, shown.size());
  co_await Gather(shown, TimeCardMove(), gap);
  // Gather has already waited one gap since the last card set off, so that is taken from the 1.2
  // move times.
  co_await Seconds(1.2f * TimeCardMove() - gap);  // the last one lands
  Dismiss(_listCard);
}

// Ends one gap after the last card sets off. Without willDeactive the cards stay in use and in
// their rows.
Task BaseCardController::MoveListCardToPot(Cards listCard, bool willDeactive) {
  co_await Gather(listCard, _timeCardMove * _speed, Gap(0.5f * _timeCardMove, listCard.size()));
  if (willDeactive) Dismiss(listCard);
}
