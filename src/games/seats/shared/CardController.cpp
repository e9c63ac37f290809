/*
 * Places, moves and lights the cards of all seats and of the board. Each card is made through one
 * pool and listed by seat or with the board; PlaceOf turns a seat, an index and the expected count
 * into a position, towards which dealing and arranging animate. Seat 0 is the human, whose cards
 * have their own row and stay on the table after a fold. SetSeats has to come before dealing.
 * MoveAllCardToPot and Dismiss both empty the lists, while the pool keeps the cards.
 */
#include "games/seats/shared/CardController.h"

#include "app/cards/CardCreation.h"
#include "app/sound/SoundManager.h"
#include "engine/view/AtEdge.h"
#include "values/AudioName.h"

namespace seats {

static constexpr float kMove = 0.29f, kBoardStep = 170, kBoardScale = 0.9f, kOwnY = -300;
static constexpr Vec2 kBoard{0, 42};

// Starts with an empty list for each seat. Calling it in the middle of a hand would forget the
// cards there without hiding them.
void CardController::SetSeats(const std::vector<Seat*>& seats) {
  _seats = seats;
  _cards.assign(seats.size(), {});
}

CardController* CardController::Make(Object* parent, const Style& style) {
  auto* self = parent->AddChild("cards")->Add<CardController>();
  self->_style = style;
  self->_board = self->Owner();
  self->_board->SetOrder(Seat::kAboveMask);
  if (!style.hasBoard) return self;
  // The five places are centred on the third, from -340 to 340. DealCommunityCard uses the same
  // step and scale, so that cards land exactly on them.
  for (int i = 0; i < 5; ++i) {
    Object* place =
        Build::Picture(self->_board, "table/card-place", kBoard + Vec2{kBoardStep * (i - 2.0f), 0})->Owner();
    place->SetScale(kBoardScale);
  }
  return self;
}

float CardController::Row::Step(int count) const {
  constexpr float kCard = 184;  // with the gap to the next one
  // Four cards at scale 0.54 would like 99 each, but a room of 132 holds three steps of 44, so
  // they overlap. The inner max keeps a single card from dividing by zero.
  return std::min(kCard * scale, room / static_cast<float>(std::max(count - 1, 1)));
}

// ---- dealing

CardView* CardController::NewCard(Object* parent, int cardID, Vec2 from) {
  CardView* card = Utility::CreateCard(&_pool, parent, 1, true, _speed);
  card->SetID(cardID);
  // A card used before may still have the tilt of its last place. The start is given in world
  // coordinates, as the parent can be any seat.
  card->Owner()->SetRotation({});
  card->Owner()->SetWorldPosition(from);
  return card;
}

// Where few sit, or a tall screen keeps the upper seats away from the others, their cards are large.
const CardController::Row& CardController::OpenRow() const {
  static constexpr Row kRows[] = {{0.85f, 400}, {0.85f, 340}, {0.7f, 250}, {0.56f, 190}};
  const bool isTall = AtEdge::Shift({0, 1}).y > 150;
  // Two seats take the first row and three the second. A tall screen stops at the third row,
  // others go on to the fourth from five seats up. Fewer than two seats would make the unsigned
  // index wrap round.
  return kRows[std::min(_seats.size(), isTall ? size_t{4} : size_t{5}) - 2];
}

// The upper seats have room below, the others beside them.
Place CardController::MiddleOfOpen(const Seat& seat) const {
  const Row& row = OpenRow();
  // The room runs between the middles of the outer cards, so one card's width is added to get the
  // whole row. Its inner edge then lies 125 from the middle of the seat.
  if (!seat.IsUpper()) return {seat.Side() * (125 + (row.room + 176 * row.scale) / 2), 10, row.scale};
  return {_seats.size() > 4 ? seat.Side() * 70 : 0, -150 - 118 * row.scale, row.scale};
}

Place CardController::PlaceOf(int seat, int index, int count) const {
  // Counted from the middle of the row: four cards stand at -1.5, -0.5, 0.5 and 1.5 steps. The
  // count is how many will lie there, not how many do.
  const float fromMiddle = static_cast<float>(index) - static_cast<float>(count - 1) / 2;
  if (seat == 0) return {fromMiddle * _style.own.Step(count), kOwnY, _style.own.scale};
  const Seat* place = _seats[static_cast<size_t>(seat)];
  if (_style.isOpen) {
    const Place middle = MiddleOfOpen(*place);
    const float step = OpenRow().Step(count);
    return {middle.at.x + fromMiddle * step, middle.at.y, middle.scale};
  }
  const float i = static_cast<float>(index);
  // A closed hand is a fan: the first card is 66 out with a tilt of 4, the fourth 126 out, 9 lower
  // and with a tilt of 31.
  return {place->Side() * (66 + 20 * i), 50 - 3 * i, 0.42f, -place->Side() * (4 + 9 * i)};
}

void CardController::Arrange(int seat, int count, float seconds) {
  const Cards& cards = _cards[static_cast<size_t>(seat)];
  for (size_t i = 0; i < cards.size(); ++i) {
    const Place place = PlaceOf(seat, static_cast<int>(i), count);
    Tween::Move(cards[i]->Owner(), place.at, seconds);
  }
}

void CardController::DealCardToSeat(int seat, int cardID, int count, Vec2 from, bool willTurn) {
  Cards& cards = _cards[static_cast<size_t>(seat)];
  CardView* card = NewCard(_seats[static_cast<size_t>(seat)]->Cards(), cardID, from);
  card->Owner()->SetScale(0.42f);
  // Comes before the new card joins the list, so only those already there make room, in half the
  // time of its flight.
  Arrange(seat, count, kMove * _speed / 2);
  cards.push_back(card);
  const Place place = PlaceOf(seat, static_cast<int>(cards.size()) - 1, count);
  card->MoveToPos(place, kMove * _speed, [card, willTurn] {
    if (willTurn) card->AnimFlipCard();
  });
}

void CardController::DealCommunityCard(int cardID, Vec2 from) {
  CardView* card = NewCard(_board, cardID, from);
  card->Owner()->SetScale(0.42f);
  // The size is read before the card is added, so the first one gets -2 steps, the leftmost place.
  const float x = kBoardStep * (static_cast<float>(_communityCards.size()) - 2);
  _communityCards.push_back(card);
  card->MoveToPos({kBoard.x + x, kBoard.y, kBoardScale}, kMove * _speed, [card] { card->AnimFlipCard(); });
}

// ---- what is seen

void CardController::Turn(int seat, int index) {
  const Cards& cards = _cards[static_cast<size_t>(seat)];
  for (size_t i = 0; i < cards.size(); ++i) {
    if (index >= 0 && index != static_cast<int>(i)) continue;
    // Cards that lie open already only get an effect, and aren't flipped.
    if (cards[i]->IsCardBack())
      cards[i]->AnimFlipCard();
    else
      cards[i]->DoNormalEffect(true);
  }
}

void CardController::LieIn(const Row& row, int seat, float y) {
  const Cards& cards = _cards[static_cast<size_t>(seat)];
  const int count = static_cast<int>(cards.size());
  for (int i = 0; i < count; ++i) {
    const float x = (static_cast<float>(i) - static_cast<float>(count - 1) / 2) * row.Step(count);
    Object* card = cards[static_cast<size_t>(i)]->Owner();
    Tween::Move(card, {x, y}, 0.25f * _speed);
    Tween::Scale(card, row.scale, 0.25f * _speed);
    Tween::TurnShortest(card, {}, 0.25f * _speed);
  }
}

void CardController::Spread(int seat) {
  // The human's cards and those of open tables have rows of their own already.
  if (seat == 0 || _style.isOpen) return;
  _seats[static_cast<size_t>(seat)]->BringCardsForward(true);
  LieIn(_style.shown, seat, 32);
}

void CardController::SwapOwn() {
  Cards& cards = _cards.front();
  std::swap(cards[0], cards[1]);
  // The second card has to be drawn over the first again after the exchange. This needs at least
  // two cards in the hand.
  cards[1]->Owner()->SetAsLastSibling();
  Arrange(0, static_cast<int>(cards.size()), 0.3f * _speed);
}

void CardController::FoldCardAtSeat(int seat, Vec2 pot) {
  Cards& cards = _cards[static_cast<size_t>(seat)];
  float delay = 0;
  for (CardView* card : cards) {
    card->DoBlackoutEffect(true);
    if (seat == 0) continue;
    Tween::MoveWorld(card->Owner(), pot, 0.5f * _speed).Delay(delay).Then([card] { card->Owner()->SetActive(false); });
    // The fade starts 0.35 into the flight and takes 0.15, so it ends together with the move of
    // 0.5.
    Tween::Fade(card->Owner(), 0, 0.15f * _speed).Delay(delay + 0.35f * _speed);
    delay += 0.1f * _speed;
  }
  // Cards in flight leave the list, so later moves of the seat pass them by. The human's stay
  // listed, and Mark skips them as long as they're dark.
  if (seat != 0) cards.clear();
}

// ---- the cards that make a hand

CardController::Cards CardController::With(int seat) const {
  Cards cards = _cards[static_cast<size_t>(seat)];
  cards.insert(cards.end(), _communityCards.begin(), _communityCards.end());
  return cards;
}

static bool Has(const Ids& ids, const CardView* card) {
  return std::find(ids.begin(), ids.end(), card->ID()) != ids.end();
}

void CardController::Mark(const Ids& high, const Ids& low) {
  for (CardView* card : With(0)) {
    if (card->IsDark()) continue;
    // Each card is reset before it's marked, since the best cards change as the board grows. One
    // card can count for both hands and get both marks.
    card->DoNormalEffect();
    if (Has(high, card)) card->ShowHigh();
    if (Has(low, card)) card->ShowLow();
  }
}

Task CardController::ShowHighestCardPlayer(int seat, Ids ids) {
  // A copy, because the lists can be cleared while this task waits between cards. The ids come by
  // value for the same reason.
  const Cards cards = With(seat);
  for (CardView* card : cards) {
    card->DoBlackoutEffect(true);
    co_await Seconds(0.03f * _speed);
  }
  co_await Seconds(0.15f * _speed);
  for (CardView* card : cards) {
    if (!Has(ids, card)) continue;
    card->DoHightLightEffect(true);
    co_await Seconds(0.1f * _speed);
  }
}

void CardController::Grow(int seat, bool isGrown) {
  // The human's cards move between two rows; for the others the whole group is scaled, which
  // leaves the places within it alone.
  if (seat == 0) return LieIn(isGrown ? _style.winning : _style.own, seat, kOwnY);
  const float grown = _style.isOpen ? 1.05f : 1.12f;  // open cards have neighbours
  Tween::Scale(_seats[static_cast<size_t>(seat)]->Cards(), isGrown ? grown : 1, 0.25f * _speed);
}

// ---- the end

float CardController::MoveAllCardToPot(Vec2 deck) {
  const float gap = 0.05f * _speed;
  float delay = 0;
  Cards all;
  for (Cards& cards : _cards) all.insert(all.end(), cards.begin(), cards.end());
  all.insert(all.end(), _communityCards.begin(), _communityCards.end());
  for (CardView* card : all) {
    Object* object = card->Owner();
    Tween::Move(object, object->Position(), 0);  // whatever it was doing
    Tween::MoveWorld(object, deck, kMove * _speed).Delay(delay).Then([object] { object->SetActive(false); });
    Tween::Fade(object, 0, 0.1f * _speed).Delay(delay + 0.19f * _speed);
    delay += gap;
  }
  if (!all.empty())
    SoundManager::GetInstance()->PlaySoundEffectLoop(AudioName::CARD_DEAL, 0.1f, static_cast<int>(all.size()) / 2 + 1);
  for (Cards& cards : _cards) cards.clear();
  _communityCards.clear();
  // Ten cards at speed 1 give 0.79: the last starts at 0.45 and lands at 0.74, and one more gap
  // follows.
  return delay + kMove * _speed;
}

void CardController::Dismiss() {
  // Goes through the pool, not the lists, to reach folded cards that have left them. Their tweens
  // are killed first, or a late one could still move or hide a card dealt anew.
  for (CardView* card : _pool) {
    Tween::KillAll(card->Owner());
    card->Owner()->SetActive(false);
  }
  for (Cards& cards : _cards) cards.clear();
  _communityCards.clear();
  for (Seat* seat : _seats) {
    seat->BringCardsForward(false);
    seat->Cards()->SetScale(1);
  }
}

}  // namespace seats
