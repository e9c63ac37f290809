// The panel behind a table's button: statistics and rules of all games.
#include "play/TableTest.h"
#include "stats/records/StatController.h"

TEST_F(TableTest, TheStatisticsPanelOpensOnWhatWasOpenLast) {
  Open("");
  Tap({"icons/rules", "STATS"});  // another test may have left the rules open
  player->Wait(2);
  EXPECT_TRUE(player->Sees("Biggest win"));
  Tap({"RULES", "icons/close"});
  player->Wait(1);
  Tap({"icons/rules"});
  player->Wait(2);
  EXPECT_TRUE(player->Sees("The goal"));
  EXPECT_TRUE(player->CanTap("LEARN TO PLAY"));
  Tap({"STATS"});
}

TEST_F(TableTest, TheNewestGameIsAnnouncedUntilItWasPlayed) {
  Open("");
  Tap({"icons/rules", "All games", "NEW GAME"});
  player->Wait(2);
  EXPECT_TRUE(player->Sees(GameCatalogue::Of(GameCatalogue::kNewest).name));
  StatController::Record(GameCatalogue::kNewest).ReportRound(1);
  Tap({"icons/close"});
  player->Wait(1);
  Tap({"icons/rules", "All games"});
  EXPECT_FALSE(player->CanTap("NEW GAME"));
}
