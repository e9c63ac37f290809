#include "games/blackjack/shared/HandPlaces.h"

#include <algorithm>

namespace blackjack {

static constexpr float kCardsY = -212, kCard = 178;  // the width of a card

// A long hand moves together to stay within its room.
static float Step(float step, float room, size_t cards) {
  return cards < 3 ? step : std::min(step, (room - kCard) / static_cast<float>(cards - 1));
}

float DealerStep(size_t cards) {
  return Step(110, 618, cards);
}

HandPlace PlaceOfHand(int pot, const std::vector<int>& pots, size_t cards) {
  if (pots.size() == 1) return {{0, kCardsY}, Step(110, 720, cards), {-430, kCardsY}, -1};
  if (pots.size() == 2) {
    const bool isLeft = pot == pots.front();
    const float side = isLeft ? -1 : 1;
    return {{260 * side, kCardsY}, Step(76, 480, cards), {570 * side, kCardsY}, isLeft ? -1 : 1};
  }
  const float width = pots.size() == 3 ? 520 : 462;
  const auto column = static_cast<float>(std::find(pots.begin(), pots.end(), pot) - pots.begin());
  const float x = (column - static_cast<float>(pots.size() - 1) / 2) * width;
  return {{x, kCardsY, 0.95f}, Step(68, width - 16, cards), {x, 85}, 0};
}

}  // namespace blackjack
