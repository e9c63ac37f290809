#include "games/flush/rummy/ThreeCardRummyHandRanker.h"

#include "cards/CardUtils.h"

namespace flush {

int ThreeCardRummyHandRanker::GetPointOfCard(int card) {
  return std::min(CardUtils::GetCardRankNumber(card, false, false), 10);
}

// The ace is low: queen, king and ace are no run of three.
static bool IsRunOfThree(const std::vector<int>& cards) {
  const auto runs = CardUtils::FindListStraight(cards, false, true);
  return runs.size() == 1 && runs.front().size() == 3;
}

int ThreeCardRummyHandRanker::CalculateHandRank(const std::vector<int>& cards) {
  std::vector<int> sorted = cards;
  std::ranges::sort(sorted);
  const auto pointWithout = [&](int one, int other) {
    int points = 0;
    for (const int card : cards) points += card == one || card == other ? 0 : GetPointOfCard(card);
    return points;
  };
  if (CardUtils::IsSameRank(cards) || IsRunOfThree(cards)) return 0;
  for (const size_t i : {0u, 1u}) {
    if (sorted[i] / 4 == sorted[i + 1] / 4) return pointWithout(sorted[i], sorted[i + 1]);
  }
  const std::vector<std::vector<int>> runs = CardUtils::FindListStraight(cards, true);
  if (runs.empty()) return pointWithout(-1, -1);
  // Queen, king and ace of one suit: the ace is left over.
  if (runs.front().size() == 3) return GetPointOfCard(runs.front().back());
  return pointWithout(runs.front().front(), runs.front().back());
}

}  // namespace flush
