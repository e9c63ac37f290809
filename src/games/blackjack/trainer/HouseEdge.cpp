#include "games/blackjack/trainer/HouseEdge.h"

#include <cmath>
#include <cstdio>

namespace trainer {

static float OfDecks(int deck) {
  switch (deck) {
    case 1:
      return -0.48f;
    case 2:
      return -0.19f;
    case 4:
      return -0.06f;
    case 5:
      return -0.03f;
    case 8:
      return 0.02f;
    default:
      return 0;
  }
}

float CalculateHouseEdge(const HouseEdgeRules& rules) {
  static constexpr float kPayOut[] = {0.64f, 2.03f, 1.09f, 2.91f};
  static constexpr float kDouble[] = {0, -0.23f, 0.09f, 0.18f, 1.48f};
  static constexpr float kSplit[] = {0.57f, 0.10f, 0.01f, 0};

  float edge = kPayOut[rules.blackjackPayOutRule];
  if (!rules.table.hit17) edge -= 0.22f;
  edge += OfDecks(rules.table.deck);
  if (!rules.table.allowDouble) edge += 0.14f;
  if (rules.table.surrenderKind == 1) edge -= 0.08f;
  if (!rules.table.peekBlackjack) edge += 0.11f;
  edge += kDouble[rules.doubleRule];
  if (rules.splitTime > 0 && rules.canResplitAce) edge -= 0.08f;
  return edge + kSplit[rules.splitTime];
}

std::string HouseEdgeText(float edge) {
  char text[32];
  std::snprintf(text, sizeof text, "%g%%", std::nearbyint(edge * 1000) / 1000 + 0.0);
  return text;
}

}  // namespace trainer
