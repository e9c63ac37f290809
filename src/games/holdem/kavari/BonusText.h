// What the Kavari table says when its bonus bet has won.
#pragma once

#include "games/holdem/kavari/KavariRules.h"

namespace kavari {

// `listCard`: the player's own two cards. Nothing for a lost bet.
std::string BonusText(PokerKVRBonusBetWinType winType, const std::vector<int>& listCard);

}  // namespace kavari
