#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"
#include "table/settings/OpenTable.h"

using namespace ultimate;

using UltimateTexasHoldemSettingPanelTest = OpenTable;

TEST_F(UltimateTexasHoldemSettingPanelTest, TheSixCardBetHasTwoPayTables) {
  Open(GameType::ULTIMATE_TEXAS_HOLDEM);
  MyPlayerDataSaver::SetInt(PokerPayTables::GetSixCardKey(), 3);
  auto* panel = NewPanel<UltimateTexasHoldemSettingPanel>();
  EXPECT_EQ(panel->CurrentSixCardPayTable(), 0);
  panel->Show();
  player.Wait(1);
  Tap({"SIDE BETS"});
  panel->ScrollToBottom();
  player.Wait(1);
  EXPECT_TRUE(player.CanTap("Six Card pays 2"));
  EXPECT_FALSE(player.CanTap("Six Card pays 3"));
}
