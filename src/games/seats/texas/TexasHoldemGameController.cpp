#include "games/seats/texas/TexasHoldemGameController.h"

#include "engine/base/Random.h"
#include "values/PlayerPrefKey.h"

namespace seats::texas {

SeatsSetup TexasHoldemGameController::ReadSetup() const {
  // The level says how far up the draw may go. Level 0 leaves it to chance alone.
  const int level = _setup->Value(PlayerPrefKey::TexasHoldemAiLevel);
  return {.playerCount = _setup->Value(PlayerPrefKey::TexasHoldemPlayerCount),
          .stake = _setup->Value(PlayerPrefKey::TexasHoldemStake),
          .maxRaise = _setup->Value(PlayerPrefKey::TexasHoldemMaxRaise),
          .aiLevel = level == 0 ? 0 : Random::Game().Range(0, 2 * level)};
}

float TexasHoldemGameController::TurnDuration() const {
  return static_cast<float>(_setup->Value(PlayerPrefKey::TexasHoldemTimeDuration));
}

}  // namespace seats::texas
