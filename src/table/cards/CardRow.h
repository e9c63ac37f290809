// One hand on the table: a row of cards that grows. A new card flies to its end, the row centres itself again, and the
// card turns. A card that is dealt anew elsewhere is no longer part of it.
//
//   class MyCards : public BaseCardController {
//     CardRow _dealer{this, {0, 338, 0.62f}, 120}, _player{this, {0, -318, 1.12f}, 208};
//   };
//   co_await _player.Deal({id0, id1});   // face down, each at its place
//   co_await _player.Flip();
//   co_await _player.Add(id2);           // one more, face up
//   co_await _player.Split(&_left, &_right);
#pragma once

#include "app/cards/CardView.h"

class BaseCardController;

class CardRow {
 public:
  using Cards = std::vector<CardView*>;
  enum class Grows {
    FromMiddle,  // around its place
    ToRight      // from its place on, where the first card stays
  };

  // `step` is the distance between two cards.
  CardRow(BaseCardController* table, const Place& place, float step, Grows grows = Grows::FromMiddle);
  ~CardRow();
  CardRow(const CardRow&) = delete;
  CardRow& operator=(const CardRow&) = delete;

  Cards cards;  // in the order of the deal
  size_t Size() const { return cards.size(); }
  std::vector<int> Ids() const;
  // Where a card lies when the row has `count`.
  Place PlaceOf(size_t index, size_t count) const;

  // ---- cards come
  // The next one, face down, at once to its place among `count` cards. For deals that go round the table.
  CardView* DealOne(int id, size_t count);
  // All of them so; `interval` seconds follow each.
  Task Deal(std::vector<int> ids, float interval = 0.175f);
  // One more: others make room. It ends when the card has landed and begins to turn.
  Task Add(int id, bool willFlip = true);

  // ---- cards turn
  // Those that lie face down among the first `count`, one after the other.
  Task Flip(float interval = 0.2f, size_t count = SIZE_MAX);

  // ---- cards move
  // Every card to its place, as after a change of the row.
  void Arrange(float seconds);
  // The row itself moves.
  void MoveTo(const Place& place, float step, float seconds);
  // A card of another row joins this one.
  void Take(CardRow* from, size_t index, float seconds);
  // The first card to one row, the second one to the other.
  Task Split(CardRow* left, CardRow* right);
  // The cards fade away and are free.
  void Dismiss();

 private:
  BaseCardController* const _table;
  Place _place;
  float _step;
  const Grows _grows;
};
