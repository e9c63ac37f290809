// Cards that the player puts in order: drags one onto another, or taps first the one and then the other, and they
// change places.
//
//   _exchange->Begin(cards, places);
//   _exchange->exchanged = [this] { ShowHands(_exchange->Order()); };
#pragma once

#include "app/cards/CardView.h"

class CardExchange : public BaseUiController {
 public:
  using Cards = std::vector<CardView*>;

  // Card i lies at place i, or is on its way there. Until End the player may move them.
  void Begin(Cards cards, std::vector<Place> places);
  void End();

  // The card at each place.
  const Cards& Order() const { return _cards; }
  // All of them: their order doesn't count.
  void SetDark(bool isDark);
  // After each exchange, also one that the table made, once the cards have landed.
  std::function<void()> exchanged;

  // The table's own exchange of the cards at two places.
  Task Swap(size_t one, size_t other);
  // Lays all of them out anew, in any order.
  Task Shuffle();

 private:
  static constexpr size_t kNone = SIZE_MAX;

  void Touchable(CardView* card);
  size_t PlaceOf(const CardView* card) const;
  // The place over which a card hangs.
  size_t Nearest(const CardView* card) const;
  void Aim(size_t place);
  void Tapped(CardView* card);
  void Unlight(CardView* card, bool doAnim = false) const;
  void Lift(size_t place);
  void LetGo();  // the lifted one
  void LieDown(size_t place);
  void Exchange(size_t one, size_t other);

  Cards _cards;
  std::vector<Place> _places;
  size_t _aim = kNone;     // where the dragged card would go
  size_t _lifted = kNone;  // tapped, and waits for another one
  Vec2 _grabbedAt;
  bool _isDragged = false, _isDark = false;
};
