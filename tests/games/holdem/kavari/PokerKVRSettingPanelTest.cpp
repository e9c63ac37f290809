#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "table/settings/OpenTable.h"

using namespace kavari;

class PokerKVRSettingPanelTest : public OpenTable {};

TEST_F(PokerKVRSettingPanelTest, BothSideBetsAreOfferedUntilThePlayerSaysNo) {
  auto* panel = NewPanel<PokerKVRSettingPanel>();
  EXPECT_TRUE(panel->EnableBonusBet() && panel->EnableC5Bet() && panel->EnableSixCardBet());
  panel->Show();
  player.Wait(1);
  Tap({"SIDE BETS", "Bonus"});
  EXPECT_FALSE(panel->EnableBonusBet());
  const auto* again = NewPanel<PokerKVRSettingPanel>();
  EXPECT_FALSE(again->EnableBonusBet());
  EXPECT_TRUE(again->EnableC5Bet());
  EXPECT_FALSE(MyPlayerDataSaver::GetBool("KvrBonusBetOption", true));
}
