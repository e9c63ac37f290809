#include "table/cards/CardRow.h"

#include "table/cards/BaseCardController.h"

static constexpr float kTimeArrange = 0.1f;

CardRow::CardRow(BaseCardController* table, const Place& place, float step, Grows grows)
    : _table(table), _place(place), _step(step), _grows(grows) {
  _table->_rows.push_back(this);
}

CardRow::~CardRow() {
  std::erase(_table->_rows, this);
}

std::vector<int> CardRow::Ids() const {
  std::vector<int> ids;
  for (const CardView* card : cards) ids.push_back(card->ID());
  return ids;
}

Place CardRow::PlaceOf(size_t index, size_t count) const {
  Place place = _place;
  const float first = _grows == Grows::ToRight ? 0 : -_step * (static_cast<float>(count) - 1) / 2;
  place.at.x += first + _step * static_cast<float>(index);
  return place;
}

// ---- cards come

CardView* CardRow::DealOne(int id, size_t count) {
  CardView* card = _table->PrepareCard(id, &cards);
  _table->MoveCardToPos(card, PlaceOf(cards.size() - 1, count));
  return card;
}

Task CardRow::Deal(std::vector<int> ids, float interval) {
  const size_t count = cards.size() + ids.size();
  for (const int id : ids) {
    DealOne(id, count);
    co_await Seconds(_table->Gap(interval, ids.size()));
  }
}

Task CardRow::Add(int id, bool willFlip) {
  CardView* card = DealOne(id, std::max<size_t>(cards.size(), 1));  // a step to the right of the last one
  co_await Seconds(_table->TimeCardMove());
  Arrange(kTimeArrange * _table->Speed());
  co_await Seconds(kTimeArrange * _table->Speed());
  if (willFlip) card->AnimFlipCard();
}

// ---- cards turn

Task CardRow::Flip(float interval, size_t count) {
  for (CardView* card : Cards(cards.begin(), cards.begin() + static_cast<ptrdiff_t>(std::min(count, Size())))) {
    if (!card->IsCardBack()) continue;
    card->AnimFlipCard();
    co_await Seconds(_table->Gap(interval, cards.size()));
  }
}

// ---- cards move

void CardRow::Arrange(float seconds) {
  for (size_t i = 0; i < cards.size(); ++i) {
    const Place place = PlaceOf(i, cards.size());
    Tween::Move(cards[i]->Owner(), place.at, seconds);
    Tween::Scale(cards[i]->Owner(), place.scale, seconds);
  }
}

void CardRow::MoveTo(const Place& place, float step, float seconds) {
  _place = place;
  _step = step;
  Arrange(seconds);
}

void CardRow::Take(CardRow* from, size_t index, float seconds) {
  cards.push_back(from->cards.at(index));
  from->cards.erase(from->cards.begin() + static_cast<ptrdiff_t>(index));
  Arrange(seconds);
  from->Arrange(seconds);
}

Task CardRow::Split(CardRow* left, CardRow* right) {
  left->Take(this, 0, _table->TimeCardMove());
  right->Take(this, 0, _table->TimeCardMove());
  co_await Seconds(_table->TimeCardMove());
}

void CardRow::Dismiss() {
  for (CardView* card : cards) card->Dismiss();
  cards.clear();
}
