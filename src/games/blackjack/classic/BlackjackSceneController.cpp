#include "games/blackjack/classic/BlackjackSceneController.h"

#include "stats/records/StatController.h"

namespace blackjack::classic {

BlackjackStats& BlackjackSceneController::Statistics() const {
  return StatController::Blackjack();
}

}  // namespace blackjack::classic
