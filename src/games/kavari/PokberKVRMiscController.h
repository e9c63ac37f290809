// What the Kavari table says about its bonus bet.
#pragma once

#include "games/kavari/rules/KavariRules.h"

class PokberKVRMiscController {
 public:
  // Why it won. `listCard`: the player's own two cards.
  static std::string BonusText(PokerKVRBonusBetWinType winType, const std::vector<int>& listCard);
};
