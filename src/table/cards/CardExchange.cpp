#include "table/cards/CardExchange.h"

#include "app/sound/SoundManager.h"
#include "values/AudioName.h"

static constexpr float kTimeMove = 0.25f, kLift = 20;
static constexpr float kGrown = 1.08f, kTilt = -3;  // of a card in the hand

void CardExchange::Begin(Cards cards, std::vector<Place> places) {
  End();
  _cards = std::move(cards);
  _places = std::move(places);
  for (CardView* card : _cards) Touchable(card);
}

void CardExchange::End() {
  LetGo();
  Aim(kNone);  // a card in the hand goes home
  for (CardView* card : _cards) card->EndTouch();
}

void CardExchange::Touchable(CardView* card) {
  CardTouch* touch = card->BeginTouch();
  touch->movesCard = true;
  touch->tapped = [=, this] { Tapped(card); };
  touch->moved = [=, this](Vec2) {
    if (!std::exchange(_isDragged, true)) {
      LetGo();
      card->Owner()->SetAsLastSibling();
      const Place& home = _places[PlaceOf(card)];
      Tween::Scale(card->Owner(), home.scale * kGrown, 0.1f);
      Tween::Turn(card->Owner(), {0, 0, home.turn + kTilt}, 0.1f);
    }
    const size_t nearest = Nearest(card);
    Aim(nearest == PlaceOf(card) ? kNone : nearest);
  };
  touch->dropped = [=, this](Vec2) {
    if (!std::exchange(_isDragged, false)) return;
    const size_t aim = _aim;
    Aim(kNone);
    if (aim == kNone) return LieDown(PlaceOf(card));
    Exchange(PlaceOf(card), aim);
  };
}

size_t CardExchange::PlaceOf(const CardView* card) const {
  return static_cast<size_t>(std::ranges::find(_cards, card) - _cards.begin());
}

size_t CardExchange::Nearest(const CardView* card) const {
  const Vec3 at = card->Owner()->Position();
  const auto distance = [&](const Place& place) { return (place.at - Vec2{at.x, at.y}).Length(); };
  const auto nearest = std::ranges::min_element(_places, {}, distance);
  const bool isOver = distance(*nearest) < card->Owner()->Size().y * nearest->scale;
  return isOver ? static_cast<size_t>(nearest - _places.begin()) : PlaceOf(card);
}

// Golden is the card that would give way.
void CardExchange::Aim(size_t place) {
  if (place == _aim) return;
  if (_aim != kNone) Unlight(_cards[_aim]);
  _aim = place;
  if (_aim != kNone) Light(_cards[_aim]);
}

// One at a time.
void CardExchange::Light(CardView* card) {
  _wasDark = card->IsDark();
  card->DoHightLightEffect(true, false);
}

void CardExchange::Unlight(CardView* card) const {
  _wasDark ? card->DoBlackoutEffect(false) : card->DoNormalEffect();
}

void CardExchange::Tapped(CardView* card) {
  const size_t place = PlaceOf(card);
  const size_t lifted = std::exchange(_lifted, kNone);
  if (lifted == kNone) return Lift(place);
  Unlight(_cards[lifted]);
  if (lifted == place) return LieDown(place);
  Exchange(lifted, place);
}

void CardExchange::Lift(size_t place) {
  _lifted = place;
  Light(_cards[place]);
  Tween::MoveY(_cards[place]->Owner(), _places[place].at.y + kLift, 0.1f);
}

void CardExchange::LetGo() {
  if (_lifted == kNone) return;
  Unlight(_cards[_lifted]);
  LieDown(std::exchange(_lifted, kNone));
}

void CardExchange::LieDown(size_t place) {
  const CardView* card = _cards[place];
  const Place& home = _places[place];
  Tween::Move(card->Owner(), home.at, kTimeMove * _speed);
  Tween::Scale(card->Owner(), home.scale, kTimeMove * _speed);
  Tween::Turn(card->Owner(), {0, 0, home.turn}, kTimeMove * _speed);
}

void CardExchange::Exchange(size_t one, size_t other) {
  std::swap(_cards[one], _cards[other]);
  LieDown(one);
  LieDown(other);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_SLIDE);
  Run([](CardExchange* self) -> Task {
    co_await Seconds(kTimeMove * self->_speed);
    if (const auto call = self->exchanged) call();
  }(this));
}

Task CardExchange::Swap(size_t one, size_t other) {
  Exchange(one, other);
  co_await Seconds(kTimeMove * _speed);
}
