#include "table/scene/SmallTable.h"

using BaseGameSceneTest = SmallTable;

TEST_F(BaseGameSceneTest, ASideBetIsToldCueByCue) {
  using enum SideBetCue::What;
  static constexpr SideBetCue kWon[] = {{WinPanel, 1}, {WinChips, 1}, {Home}, {Money}, {HideWinPanel}};
  static constexpr SideBetCue kLost[] = {{Text, 1}, {Away}, {HideText}};
  table->_userMoneyPanel->UpdateMoneyValue(100, false);
  table->_currentBetMoneyPanel->UpdateMoneyValue(15, false);
  const auto tell = [&](int win) {
    chips->pair.Add(5, 5);
    player.Wait(1);
    table->Run(table->AnimSideBet({.bet = 5,
                                   .win = win,
                                   .loseText = "No pair",
                                   .addChips = [this] { return chips->pair.AddChipWinSidebet(25, 5); },
                                   .moveChips = [this](bool isUser) { return chips->pair.MoveTo(isUser, true); },
                                   .won = kWon,
                                   .lost = kLost}));
    player.Wait(0.9);
  };
  tell(30);
  EXPECT_EQ(player.TextOf("WIN"), "30");
  EXPECT_EQ(Shown(), 1);
  player.Wait(1.2);
  EXPECT_EQ(Shown(), 6);
  player.Wait(3);
  EXPECT_EQ(Shown(), 0);
  EXPECT_EQ(player.TextOf("BANKROLL"), "130");

  tell(0);
  EXPECT_TRUE(player.Sees("No pair"));
  player.Wait(2);
  EXPECT_FALSE(player.Sees("No pair"));
  EXPECT_EQ(Shown(), 0);
  EXPECT_EQ(player.TextOf("BANKROLL"), "130");
  EXPECT_EQ(player.TextOf("BET"), "5");
}
