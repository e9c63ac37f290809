// The cards on the table: everybody's own, behind, beside or over their seats, and the board in the middle.
#pragma once

#include "app/cards/CardView.h"
#include "games/seats/shared/Seat.h"

namespace seats {

class CardController : public BaseUiController {
 public:
  // Cards lie side by side, or closer where that's wider than their row's room: the way from its first to its last
  // card.
  struct Row {
    float scale, room = 1000;
    float Step(int count) const;
  };
  struct Style {
    Row own, winning;     // the human's cards grow when they win
    Row shown{};          // a computer's cards over its face, at the showdown
    bool isOpen = false;  // they lie beside the seat all the time, and most of them open
    bool hasBoard = true;
  };
  static CardController* Make(Object* parent, const Style& style);
  void SetSeats(const std::vector<Seat*>& seats);

  // Deals the seat's next card; it comes from `from` on the canvas. `count` cards will lie there.
  void DealCardToSeat(int seat, int cardID, int count, Vec2 from, bool willTurn);
  void DealCommunityCard(int cardID, Vec2 from);

  // Everybody sees a card from now on; -1 for all of the seat.
  void Turn(int seat, int index = -1);
  // A computer's cards come over its face.
  void Spread(int seat);
  // The human's cards change places.
  void SwapOwn();

  // A computer's cards fly into the pot, the human's stay, and are dark.
  void FoldCardAtSeat(int seat, Vec2 pot);

  // ---- the cards that make a hand
  // Marks the human's best cards while the hand is played.
  void Mark(const Ids& high, const Ids& low);
  // All go dark, then these light up one by one.
  Task ShowHighestCardPlayer(int seat, Ids cards);
  void Grow(int seat, bool isGrown);

  // Everything flies to the dealer's place; returns the seconds that it takes.
  float MoveAllCardToPot(Vec2 deck);
  void Dismiss();

  const std::vector<CardView*>& Own() const { return _cards.front(); }
  size_t CountOnBoard() const { return _communityCards.size(); }

 private:
  using Cards = std::vector<CardView*>;
  CardView* NewCard(Object* parent, int cardID, Vec2 from);
  const Row& OpenRow() const;
  Place MiddleOfOpen(const Seat& seat) const;
  Place PlaceOf(int seat, int index, int count) const;
  void Arrange(int seat, int count, float seconds);
  // All of a seat's cards move into this row.
  void LieIn(const Row& row, int seat, float y);
  // The cards that can make a seat's hand: its own, then the board's.
  Cards With(int seat) const;

  Style _style{};
  std::vector<Seat*> _seats;
  std::vector<Cards> _cards;  // by seat
  Cards _communityCards, _pool;
  Object* _board = nullptr;
};

}  // namespace seats
