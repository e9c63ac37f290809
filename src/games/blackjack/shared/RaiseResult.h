// How a round of three cards against three is told: the ante and the raise are its main bets.
#pragma once

#include "games/blackjack/shared/rules/ThreeCardRules.h"
#include "table/scene/BaseGameScene.h"

namespace blackjack {

RoundResult RaiseResult(const ThreeCardResult& result, ChipSpot* ante, ChipSpot* play);

}  // namespace blackjack
