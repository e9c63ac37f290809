// The rules of Casino War: the higher card wins even money. When both are equal the tie bet pays 10 to 1, and the
// player gives up for half of the ante or goes to war: a second stake and one more card each. Suits never matter.
#pragma once

#include "engine/base/Decimal.h"

namespace war {

constexpr int kDecks = 6;

struct WarStakes {
  Decimal ante{}, tie{};
  Decimal Total() const { return ante + tie; }
};

enum class WarEndGameType { TIE, USER_WIN, DEALER_WIN, TIE_AFTER_WAR, WIN_AFTER_WAR, SURRENDER };

struct WarResult {
  WarEndGameType type = WarEndGameType::TIE;
  Decimal win{};     // what the player is told
  Decimal credit{};  // what comes back, stakes included
};

struct WarRules {
  // 2 to 14, the ace high.
  static int GetPoint(int cardID);
  static WarResult TieBet(const Decimal& bet);
  // The end of a round. Cards of equal rank end it only after a war.
  static WarResult EndGame(int userCardID, int dealerCardID, const Decimal& ante, bool isInWar);
  static WarResult Surrender(const Decimal& ante);
};

}  // namespace war
