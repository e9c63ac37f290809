// A test of tables where the player's cards meet the dealer's: each ending of a round is told by its cards, its taps
// and what's left of 1000, reckoned by hand.
//
//   Play(SceneName::ThreeCardPoker, {{"won", 0, "Ks 9h 4c", "Qs 8h 2d", "", Fifty({"DEAL", "PLAY 50"}), 1100}});
#pragma once

#include "play/TableTest.h"
#include "values/GameCatalogue.h"

using Taps = std::vector<std::string>;

struct Ending {
  const char* what;
  int variant;
  const char *user, *dealer, *rest;  // cards; the last ones in the order in which they are drawn
  Taps taps;
  int money;
};

class DealerTableTest : public TableTest {
 protected:
  // "chip 25" twice and OK; then what follows.
  static Taps Fifty(const Taps& taps);
  void OpenVariant(const char* scene, int variant);
  // Stacks the cards, and taps. Some tables deal in turn.
  void Begin(const Ending& ending, bool isInTurn);

  void Play(const char* scene, const std::vector<Ending>& endings, bool isInTurn = false);
  // The player leaves, or the phone ends the game, before the decision.
  void Leave(const char* scene, const std::vector<Ending>& endings, bool isInTurn = false);
  // People go on tapping where the last of these buttons was: what that has staked after a while.
  Decimal StakedByTappingOn(const char* scene, int variant, Taps taps);
  // What a round adds to the records of a game: "W1 L0 D0 F0 R1" is a win and a round.
  std::string CountsOf(const char* scene, GameType game, const Ending& ending, bool isInTurn = false);
};
