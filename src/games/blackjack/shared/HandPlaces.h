// Where a hand lies, which depends on how many there are: one in the middle, two beside each other, and more in columns
// that are read from top to bottom. In canvas units.
#pragma once

#include <vector>

#include "engine/base/Place.h"

namespace blackjack {

struct HandPlace {
  // The middle of its cards, and the distance between two.
  Place cards;
  float step;
  // Its bet. Doubles go on to this side: -1 the left, 1 the right, 0 both.
  Vec2 ring;
  int side;

  Vec2 Label() const { return {cards.at.x, kLabel}; }
  static constexpr float kLabel = -46;
};

// `pots` are all hands in the order of play, with this one among them; `cards` is how many it holds.
HandPlace PlaceOfHand(int pot, const std::vector<int>& pots, size_t cards);

// The distance between two cards of the dealer, whose row keeps clear of the bets beside it.
float DealerStep(size_t cards);

inline constexpr Vec2 kDealerLabel{0, 205};
// There it leaves room for messages above the columns.
inline constexpr Vec2 kOnDealersCards{0, 264};
// Side bets on the player's cards lie in a row above them.
inline constexpr float kRowOfBetsY = 106;
inline constexpr Vec2 kRowOfBets[] = {{-200, kRowOfBetsY}, {0, kRowOfBetsY}, {200, kRowOfBetsY}, {400, kRowOfBetsY}};

}  // namespace blackjack
