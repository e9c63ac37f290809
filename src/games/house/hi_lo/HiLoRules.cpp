#include "games/house/hi_lo/HiLoRules.h"

#include <cmath>

namespace hi_lo {

bool HiLoRules::CanPlayWithCard(int cardID) {
  const int point = GetPointOfCard(cardID);
  return point >= kLowest && point <= kHighest;
}

float HiLoRules::GetPayOutHigh(int cardPoint) {
  static constexpr float kHigher[] = {1.1f, 1.15f, 1.2f, 1.3f, 1.5f, 1.7f, 2.1f, 2.6f, 3.5f, 5.3f, 10.7f};
  return cardPoint >= kLowest && cardPoint <= kHighest ? kHigher[cardPoint - kLowest] : 1.1f;
}

Decimal HiLoRules::Whole(float stake) {
  constexpr float kBeyondLong = 9.2e18f;
  if (stake >= kBeyondLong) return Decimal(stake);
  return static_cast<int64_t>(stake);
}

}  // namespace hi_lo
