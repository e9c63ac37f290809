// Builds the table of five-card stud.
#include "games/seats/shared/LayoutSeats.h"
#include "games/seats/shared/SeatsStats.h"
#include "games/seats/stud/Stud5GameController.h"
#include "games/seats/stud/Stud5Rules.h"
#include "table/scene/GameTable.h"
#include "values/GameSetting.h"
#include "values/PlayerPrefKey.h"

namespace seats::stud {

static void LayoutStud5(Object* scene) {
  // Built at the first call, not along with the statics of the program: its constructor hands on
  // kComputers from another file, and the order in which files set up their statics isn't fixed.
  // Later calls share the same rules.
  static const Stud5Rules kRules;
  // The ante has to stay the first range, since the panel takes the first one for the stake. The
  // order of the two variants counts as well: ReadSetup compares the stored choice with 1, so
  // index 0 is Hong Kong and index 1 is Mexican.
  LayoutSeats(scene, scene->Add<Stud5GameController>(),
              {.rules = kRules,
               .felt = "burgundy",
               .heading = "FIVE CARD STUD",
               .turnFrame = "table/turn-frame-four",
               .cards = {.own = {0.96f, 330}, .winning = {1.1f, 420}, .isOpen = true, .hasBoard = false},
               .ranges = {{.name = "Ante",
                           .key = PlayerPrefKey::Stud5Stake,
                           .min = 1,
                           .max = GameSetting::STUD5_MAX_STAKE,
                           .byDefault = GameSetting::STUD5_DEFAULT_STAKE,
                           .isFree = true},
                          Players(PlayerPrefKey::Stud5PlayerCount, GameSetting::STUD5_DEFAULT_PLAYER),
                          {"Seconds for a turn", PlayerPrefKey::Stud5TimeDuration, 10,
                           GameSetting::STUD5_MAX_TURN_DURATION, GameSetting::STUD5_DEFAULT_TURN_DURATION}},
               .options = {{"Variant",
                            PlayerPrefKey::Stud5Variants,
                            {"One Down, Three Up, One Down - Hong Kong Poker", "One Down, Four Up - Mexican Stud"}}},
               .sideSeatsAt = 60,
               .hasLargeTable = false});
}

// LayoutStud5 is only handed over here as a pointer; nothing in this file calls it.
static const GameTable kTable("Stud5", LayoutStud5, GameTable::Counts<SeatsStats>);

}  // namespace seats::stud
