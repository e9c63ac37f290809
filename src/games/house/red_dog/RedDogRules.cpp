#include "games/house/red_dog/RedDogRules.h"

#include "cards/CardUtils.h"

namespace red_dog {

static int Rank(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

int RedDogRules::GetSpread(int card0, int card1) {
  return std::abs(Rank(card0) - Rank(card1)) - 1;
}

int RedDogRules::GetFactor(int spread) {
  static constexpr int kFactors[] = {5, 4, 2};  // from a spread of one
  return spread >= 1 && spread < kWidest ? kFactors[spread - 1] : 1;
}

RedDogResult RedDogRules::ThirdCard(int card0, int card1, int card2, const Decimal& ante, const Decimal& raise) {
  const auto [low, high] = std::minmax({Rank(card0), Rank(card1)});
  const int third = Rank(card2);
  if (low == high)
    return third == low ? RedDogResult{ante * kThreeOfKind, ante * (kThreeOfKind + 1), kThreeOfKind}
                        : RedDogResult{0, ante, 0};
  if (high - low == 1) return {0, ante, 0};
  if (third <= low || third >= high) return {};
  const int factor = GetFactor(high - low - 1);
  const Decimal stake = ante + raise;
  return {stake * factor, stake * (factor + 1), factor};
}

}  // namespace red_dog
