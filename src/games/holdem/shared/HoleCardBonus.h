// A side bet on the first two cards: pairs, and an ace beside a king, queen or jack. Kavari offers it as its bonus bet,
// Ultimate Texas Hold'em as its hole-card bonus.
#pragma once

#include <string>
#include <vector>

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

class HoleCardBonus {
 public:
  using Ids = std::vector<int>;

  static HoleCardWinType WinType(const Ids& userCards, const Ids& dealerCards);
  // To 1; 0 for a lost bet.
  static int Payout(HoleCardWinType winType);
  // What the table says. Nothing for a lost bet.
  static std::string Text(HoleCardWinType winType, const Ids& userCards);

  // The rows of its pay table, the best first.
  struct Row {
    const char* name;
    HoleCardWinType winType;
  };
  static const std::vector<Row>& Rows();
};
