// The five rules of a blackjack table that change how it's played best. Together they name a strategy table and the
// statistics that belong to it.
#pragma once

#include <string>

namespace trainer {

struct TrainerRules {
  int deck = 4;  // 1, 2 or 4, which stands for all larger shoes
  bool hit17 = true;
  bool allowDouble = true;  // after a split
  int surrenderKind = 0;    // 0 none, 1 against any dealer card, 2 against 2 to 10
  bool peekBlackjack = true;

  bool operator==(const TrainerRules&) const = default;

  // "Deck4_Hit17_Double_NoSurrender_Peek"
  std::string Name() const;
  // The rules whose strategy holds for these: a shoe of five decks or more is played like one of four.
  TrainerRules ForStrategy() const;

  // The player's choice. A stored value that makes no sense counts as the usual one.
  static TrainerRules Load();
  void Save() const;
};

}  // namespace trainer
