#include "table/cards/CardExchange.h"

#include "app/sound/SoundManager.h"
#include "values/AudioName.h"
#include "values/Lists.h"

static constexpr float kTimeMove = 0.25f, kLift = 20;
static constexpr float kGrown = 1.08f, kTilt = -3;  // of a card in the hand

void CardExchange::Begin(Cards cards, std::vector<Place> places) {
  End();
  _cards = std::move(cards);
  _places = std::move(places);
  _isDark = std::ranges::all_of(_cards, &CardView::IsDark);
  for (CardView* card : _cards) Touchable(card);
}

void CardExchange::End() {
  LetGo();
  Aim(kNone);  // a card in the hand goes home
  for (CardView* card : _cards) card->EndTouch();
}

void CardExchange::SetDark(bool isDark) {
  if (std::exchange(_isDark, isDark) == isDark) return;
  for (size_t place = 0; place < _cards.size(); ++place) {
    if (place != _aim && place != _lifted) Unlight(_cards[place], true);
  }
}

void CardExchange::Touchable(CardView* card) {
  CardTouch* touch = card->BeginTouch();
  touch->movesCard = true;
  touch->tapped = [=, this] { Tapped(card); };
  touch->grabbed = [=, this](Vec2 point) {
    _grabbedAt = point;
    Tween::Move(card->Owner(), card->Owner()->Position(), 0);  // it may be caught in flight
  };
  touch->moved = [=, this](Vec2 point) {
    if (!_isDragged && (point - _grabbedAt).Length() <= Touch::kDragBegins) return;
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
    const size_t aim = _aim;
    Aim(kNone);
    if (!std::exchange(_isDragged, false) || aim == kNone) return LieDown(PlaceOf(card));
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
  if (_aim != kNone) _cards[_aim]->DoHightLightEffect(true, false);
}

void CardExchange::Unlight(CardView* card, bool doAnim) const {
  _isDark ? card->DoBlackoutEffect(doAnim) : card->DoNormalEffect(doAnim);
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
  _cards[place]->DoHightLightEffect(true, false);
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
  for (const size_t place : {one, other}) _cards[place]->Owner()->SetAsLastSibling();  // above those that lie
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

Task CardExchange::Shuffle() {
  _cards = Utility::ShuffleList(_cards);
  for (size_t place = 0; place < _cards.size(); ++place) LieDown(place);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_SLIDE);
  co_await Seconds(kTimeMove * _speed);
}
