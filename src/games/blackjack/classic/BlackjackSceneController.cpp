#include "games/blackjack/classic/BlackjackSceneController.h"

#include "games/blackjack/shared/BlackjackStats.h"
#include "stats/records/StatController.h"

namespace blackjack::classic {

BlackjackStats& BlackjackSceneController::Statistics() const {
  return StatController::Record<BlackjackStats>();
}

}  // namespace blackjack::classic
