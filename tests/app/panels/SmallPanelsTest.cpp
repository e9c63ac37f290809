/*
 * Covers four small pieces of the table screen: the rules, the sign with the name of the game, the
 * guide to more games and the top bar. All run at the Kavari table, whose displayed name is Texas
 * Hold'em Bonus. The top bar gets its slot machine through static functions, which outlive a scene
 * and have to be reset.
 */
#include "app/Shell.h"
#include "app/panels/GameRuleIsolate.h"
#include "app/panels/MoreGameGuidePanel.h"
#include "app/panels/PlayingPanel.h"
#include "app/panels/TopBarController.h"
#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"

class SmallPanelsTest : public Shell {
 protected:
  SmallPanelsTest() { Start("Kavari"); }
  ~SmallPanelsTest() override { TopBarController::openSlotMachine = {}; }
};

TEST_F(SmallPanelsTest, TheRulesOfTheRunningGameOpenAndClose) {
  GameRuleIsolate::GetInstance()->ShowRule();
  player.Wait(1);
  EXPECT_TRUE(player.Sees("TEXAS HOLD'EM BONUS"));
  EXPECT_TRUE(player.Sees("your two and the five on the table"));
  player.Tap("icons/close");
  player.Wait(1);
  EXPECT_FALSE(player.Sees("TEXAS HOLD'EM BONUS"));
}

TEST_F(SmallPanelsTest, ANameGivenBeforeTheStartStays) {
  PlayingPanel::Make(World::Scene(), {});
  // The first sign takes its name from the running game when it starts. This one was named before
  // its start, which must not overwrite the name.
  PlayingPanel::Make(World::Scene(), {})->SetNewGameName("Oasis");
  player.Wait(0.1);
  EXPECT_TRUE(player.Sees("You're playing: \nTexas Hold'em Bonus"));
  EXPECT_TRUE(player.Sees("You're playing: \nOasis"));
}

TEST_F(SmallPanelsTest, TheGuideFliesToTheButtonAndIsNotDueAgain) {
  EXPECT_TRUE(user.CanShowMoreGameGuide());
  Utility::ShowMoreGameGuide();
  // Showing the guide already marks it as seen, before the player has answered.
  EXPECT_FALSE(user.CanShowMoreGameGuide());
  player.Wait(1);
  player.Tap("OK");
  player.Tap("OK");
  player.Wait(1);
  EXPECT_FALSE(player.Sees("tables are open"));
}

TEST_F(SmallPanelsTest, TheSlotMachineHasAButtonOnlyWhenItExists) {
  TopBarController::Make(World::Scene());
  player.Wait(0.1);
  EXPECT_FALSE(player.CanTap("icons/slot"));

  int opened = 0, tickets = 0;
  TopBarController::openSlotMachine = [&] { ++opened; };
  TopBarController::getTicketCount = [&] { return tickets; };
  // A second bar is needed, because the first was built while no slot machine existed.
  Object* bar = TopBarController::Make(World::Scene())->Owner();
  player.Wait(1);
  player.Tap("icons/slot");
  EXPECT_EQ(opened, 1);
  EXPECT_FALSE(bar->Find("ui/badge")->Active());
  tickets = 3;
  // No event tells of the tickets: the bar asks for the number again while time passes.
  player.Wait(1);
  EXPECT_TRUE(bar->Find("ui/badge")->Active());
  // The previous function refers to the local tickets and must not remain after the test.
  TopBarController::getTicketCount = [] { return 0; };
}
