// Builds the table of Omaha.
#include "games/seats/omaha/OmahaPokerGameController.h"
#include "games/seats/omaha/OmahaPokerRules.h"
#include "games/seats/omaha/OmahaStats.h"
#include "games/seats/shared/LayoutSeats.h"
#include "table/scene/GameTable.h"
#include "values/PlayerPrefKey.h"

namespace seats::omaha {

static void LayoutOmahaPoker(Object* scene) {
  // Static, so the rules outlive this call and the table can go on using them.
  static const OmahaPokerRules kRules;
  auto* table = scene->Add<OmahaPokerGameController>();
  Object* cloth = LayoutSeats(
      scene, table,
      {.rules = kRules,
       .felt = "blue",
       .heading = "OMAHA POKER",
       .turnFrame = "table/turn-frame-four",
       .cards = {.own = {0.96f, 342}, .winning = {1.15f, 410}, .shown = {0.54f, 132}},
       .ranges = {Blinds(PlayerPrefKey::OmahaPokerStake, 14), Players(PlayerPrefKey::OmahaPokerPlayerCount, 7),
                  TurnTime(PlayerPrefKey::OmahaPokerTimeDuration), Raises(PlayerPrefKey::OmahaPokerMaxRaise)},
       .options = {{"Pot limit", PlayerPrefKey::OmahaPotLimitMode},
                   {"Half the pot for the lowest hand", PlayerPrefKey::OmahaHighLowMode}}});
  // The controller uses this pointer unchecked when it shows or clears the own hand and when the
  // raise panel opens, so it has to be set before play starts.
  table->_highLowPanel = HighLowPanel::Make(cloth);
}

// Hands over the layout function as a value together with the table's name and its statistics, so
// nothing here calls it directly.
static const GameTable kTable("OmahaPoker", LayoutOmahaPoker, GameTable::Counts<OmahaStats>);

}  // namespace seats::omaha
