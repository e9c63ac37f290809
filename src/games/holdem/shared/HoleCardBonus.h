// A side bet on the first two cards: pairs, and an ace beside a king, queen or jack. Kavari offers it as its bonus bet,
// Ultimate Texas Hold'em as its hole-card bonus.
#pragma once

#include <string>

#include "table/rules/SideBetResult.h"

enum class HoleCardWinType {
  PlayerAA_DealerAA,
  AA,
  AkSuited,
  AqAjSuited,
  AkUnsuited,
  KKQQJJ,
  AqAjUnsuited,
  Pair221010,
  Loss,
};

using HoleCardResult = SideBetResultOf<HoleCardWinType>;

class HoleCardBonus {
 public:
  using Ids = std::vector<int>;

  // A dealer whose cards are still hidden has none.
  static HoleCardWinType WinType(const Ids& userCards, const Ids& dealerCards);
  static HoleCardResult Settle(const Ids& userCards, const Ids& dealerCards, const Decimal& bet);
  // To 1; 0 for a lost bet.
  static int Payout(HoleCardWinType winType);
  // What the table says. Nothing for a lost bet.
  static std::string Text(HoleCardWinType winType, const Ids& userCards);
};
