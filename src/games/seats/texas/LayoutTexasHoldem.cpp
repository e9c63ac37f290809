// Builds the table of Texas Hold'em.
#include "games/seats/shared/LayoutSeats.h"
#include "games/seats/shared/SeatsStats.h"
#include "games/seats/texas/TexasHoldemGameController.h"
#include "games/seats/texas/TexasHoldemRules.h"
#include "table/scene/GameTable.h"
#include "values/PlayerPrefKey.h"

namespace seats::texas {

// The level is the index, and it isn't checked. The range of "Opponents" below keeps it from 0 to
// 5; a higher maximum there needs another name here.
static std::string NameOfLevel(int level) {
  static constexpr const char* kNames[] = {"Random", "Very easy", "Easy", "Normal", "Hard", "Extreme"};
  return kNames[level];
}

static void LayoutTexasHoldem(Object* scene) {
  // Set up at the first call, when the statics of other files, such as the kComputers that the
  // rules pass on, are already there.
  static const TexasHoldemRules kRules;
  // The blinds come first because the panel reads the first range as the stake. "Opponents" starts
  // at 0, "Random", but a stored value outside 0 to 5 counts as 3, "Normal", and not as the
  // nearest level.
  LayoutSeats(scene, scene->Add<TexasHoldemGameController>(),
              {.rules = kRules,
               .felt = "green",
               .heading = "TEXAS HOLD'EM",
               .turnFrame = "table/turn-frame",
               .cards = {.own = {1.12f}, .winning = {1.2f}, .shown = {0.56f}},
               .ranges = {Blinds(PlayerPrefKey::TexasHoldemStake, 14),
                          Players(PlayerPrefKey::TexasHoldemPlayerCount, 7),
                          TurnTime(PlayerPrefKey::TexasHoldemTimeDuration),
                          Raises(PlayerPrefKey::TexasHoldemMaxRaise),
                          {.name = "Opponents",
                           .key = PlayerPrefKey::TexasHoldemAiLevel,
                           .min = 0,
                           .max = 5,
                           .byDefault = 0,
                           .text = NameOfLevel,
                           .unknown = 3}}});
}

static const GameTable kTable("TexasHoldem", LayoutTexasHoldem, GameTable::Counts<SeatsStats>);

}  // namespace seats::texas
